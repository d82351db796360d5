// All that a domain, service or page file needs of the sandbox's machinery.
export { type BrandCode, brands } from "./brands";
export { type Call, type Upload } from "./call";
export { days, hours, minutes, seconds } from "./clock";
export { command, controlNote, stateReport } from "./commands";
export { eventStream } from "./event-stream";
export { feed, type Link, linksOf } from "./feeds";
export { html, htmlPage, Markup, svg } from "./markup";
export { Random } from "./random";
export { field, refuse, Reply } from "./reply";
export { gate, pages, service } from "./routes";
export { news, onOpen, type World, worldState } from "./world";
