import DOMPurify from "dompurify";

/** Leaves text, pictures, tables and links: nothing that runs, asks for input or styles the page around it. */
export function sanitize(html: string) {
  return DOMPurify.sanitize(html, {
    USE_PROFILES: { html: true },
    FORBID_TAGS: ["style", "form", "input", "textarea", "select", "dialog", "map", "area"],
    // Each of these would let a tap work a control of the page, by its id.
    FORBID_ATTR: ["for", "form", "command", "commandfor", "popover", "popovertarget"],
    ALLOW_DATA_ATTR: false,
    RETURN_DOM_FRAGMENT: true,
  });
}
