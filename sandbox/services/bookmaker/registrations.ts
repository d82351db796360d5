import { feed, field, type Link } from "../../core";
import { isCompany } from "../../domain/offer";

/** Who is on a connection of the calculator or of the verdicts' feed. */
export const registrations = new WeakMap<Link, { routingKey: string; punterUuid: string }>();

export const registeredFeed = (label: string, connect?: (link: Link) => void) =>
  feed(label, "/socket.io", (link) => {
    if (!isCompany(link.caller.query.companyUuid)) return link.close();
    link.on("registration", (sent) => {
      const data = field(sent, "data", "object");
      registrations.set(link, {
        routingKey: field(data, "routingKey", "string"),
        punterUuid: field(sent, "type", "string") === "Punter" ? field(data, "punterUuid", "string") : "",
      });
    });
    connect?.(link);
  });

/** A feed of the older protocol, which a newer client cannot speak. */
export const olderFeed = (label: string, enginePath: string, connect: (link: Link) => void) =>
  feed(label, enginePath, (link) => {
    const { EIO, companyUuid } = link.caller.query;
    if (EIO === "3" && isCompany(companyUuid)) connect(link);
    else link.close();
  });
