/*
 * Serves a player's messages, which are either inbox entries or popups told apart by isPopup. The
 * routes read through filters over one list per player, while marking as read and deleting work on
 * that list itself, so a change shows in the next request. toWire turns a message into what the
 * client expects.
 */
import { type Call, field, refuse, service } from "../../core";
import { type Message, messagesOf } from "../../domain/messages";
import { playerOf } from "../../domain/sessions";

const toWire = (message: Message) => ({
  id: message.id,
  title: message.title,
  contents: message.contents,
  createdDate: new Date(message.createdAt).toISOString(),
  messageType: message.isPopup ? "Popup" : "Inbox",
  messageSubtype: message.subtype,
  messageGroup: "1",
  state: message.isRead ? "Read" : "Unread",
  actions: message.actions,
});

const own = (call: Call) => messagesOf(call.world, playerOf(call));
const inbox = (call: Call) => own(call).filter(({ isPopup }) => !isPopup);
/**
 * A popup keeps coming back here until the client marks it as read; fetching it changes nothing.
 */
const waitingPopups = (call: Call) => own(call).filter(({ isPopup, isRead }) => isPopup && !isRead);

/**
 * Looks through inbox messages and popups alike, but within the caller's own list, so another
 * player's message id gives a 404.
 */
function named(call: Call<"id">) {
  const message = own(call).find(({ id }) => String(id) === call.params.id);
  if (!message) throw refuse("MessageNotFound", 404);
  return message;
}

service("pgapi", "/api/portal/v1", {
  "GET /messages": (call) => {
    const size = Number(field(call.query, "PageSize", "string"));
    // Pages count from 1: size 10 and page 2 give an end of 20, hence the slice from 10 up to 20.
    const end = size * Number(field(call.query, "PageNumber", "string"));
    const messages = inbox(call);
    // recordCount covers the whole inbox, not the page, so the client can work out how many pages
    // there are.
    return { messages: messages.slice(end - size, end).map(toWire), recordCount: messages.length };
  },

  "GET /message/unread-count": (call) => ({
    unreadCount: inbox(call).filter(({ isRead }) => !isRead).length,
    unreadPopupCount: waitingPopups(call).length,
  }),

  "GET /message/popups": (call) => {
    const skipsDynamic = field(call.query, "SkipDynamic", "string") === "true";
    const popups = waitingPopups(call).filter(({ isDynamic }) => !(isDynamic && skipsDynamic));
    return { messages: popups.map(toWire) };
  },

  "PUT /message/:id": (call) => {
    if (field(call.query, "Type", "string") !== "Read") throw refuse("InvalidMessageState");
    named(call).isRead = true;
  },

  "DELETE /message/:id": (call) => void own(call).splice(own(call).indexOf(named(call)), 1),
});
