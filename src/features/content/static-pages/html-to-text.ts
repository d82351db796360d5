/** The text of editors' HTML. A parsed document is inert: it runs and fetches nothing. */
export const htmlToText = (html: string) => new DOMParser().parseFromString(html, "text/html").body.textContent;
