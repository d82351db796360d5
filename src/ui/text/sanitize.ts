import DOMPurify from "dompurify";

/** Leaves text, pictures, tables and links: nothing that runs, asks for input or styles the page around it. */
export function sanitize(html: string) {
  return DOMPurify.sanitize(html, {
    USE_PROFILES: { html: true },
    FORBID_TAGS: ["style", "form", "input", "textarea", "select", "dialog", "map", "area"],
    FORBID_ATTR: ["popover", "popovertarget"],
    ALLOW_DATA_ATTR: false,
    RETURN_DOM_FRAGMENT: true,
  });
}
