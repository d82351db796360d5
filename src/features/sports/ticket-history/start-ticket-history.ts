import { TicketScreenCubit } from "./ticket-screen-cubit";

/** Listens for cash-out offers from the login on, so that they are there when the history opens. */
export default function startTicketHistory() {
  TicketScreenCubit.instance.followPlayer();
}
