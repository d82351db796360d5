/** A whole ticket code, as it is typed. */
export const ticketCodeValidator = /^[A-Z0-9]{9}$/;

/** Finds the code of a prematch ticket inside a longer camera reading. */
export const prematchTicketCodeExtractor = /X6\w{7}/;
