import { feedSlips } from "./feed-slips";
import { showTicketNews } from "./result/show-ticket-news";

export default function startBetslip() {
  feedSlips();
  showTicketNews();
}
