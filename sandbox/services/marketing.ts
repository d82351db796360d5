// Those whom the app tells about its players. Whatever they accept is in the outbox.
import { type Call, field, gate, Reply, service } from "../core";
import { sendOut } from "../domain/outbox";

/** Refuses a call without the named texts, and keeps the rest as it came. */
const collect =
  (kind: string, required: string[], from: "body" | "query" = "body") =>
  (call: Call) => {
    for (const key of required) field(call[from], key, "string");
    sendOut(call.world, kind, call[from] as Record<string, unknown>);
  };

// The gateway answers this one itself.
service("public-ip", "", {
  "GET /v4": () => new Reply({ body: "203.0.113.7", headers: { "content-type": "text/plain" } }),
});

service("affiliates", "/sdk", {
  "POST /eventtracking.ashx": collect("affiliate", ["EventID", "clientdb", "IPAddress", "DeviceID"], "query"),
});

service("app-events", "", { "POST /logEvent": collect("app-event", ["eventName", "platform"]) });

gate("crm", ({ headers }) => {
  if (!/^\w{32}$/.test(String(headers["x-api-key"])))
    throw new Reply({ status: 401, body: { message: "Unauthorized" } });
});

service("crm", "/integration-api/api/v1/integration/user/device", {
  "POST /link": collect("crm-link", ["user_id", "origin", "timestamp"]),
  "POST /unlink": collect("crm-unlink", ["user_id", "origin", "timestamp"]),
});

service("marketing-campaigns", "/backend/api/v1/marketing-assistant", {
  "POST /incomplete-registration": collect("registration-started", ["username", "email", "phone", "date", "brand"]),
  "PATCH /incomplete-registration": collect("registration-finished", ["username", "email"]),
  "POST /unsubscribe": (call) => {
    field(call.body, "reason", "object");
    collect("unsubscribe", ["username", "email", "brand"])(call);
    return { ...(call.body as object), id: call.world.random.uuid(), createdAt: new Date(call.world.now) };
  },
});
