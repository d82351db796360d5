// `crypto.randomUUID` exists in secure contexts only.
export { v4 as uuid } from "uuid";
