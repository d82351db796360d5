let gateway = "/services";

/** Sets where every remote service is reached: a reverse proxy or the sandbox. Empty: the services themselves. */
export function setGateway(address: string) {
  gateway = address;
}

const gatewayUrl = () => (gateway ? new URL(gateway, location.origin) : undefined);

/** "https://kyc.marleth.example/api" → "<origin>/services/kyc.marleth.example/api" */
export function viaGateway(address: string) {
  const base = gatewayUrl();
  return base ? address.replace(/^https:\/\//, `${base.href}/`) : address;
}

/**
 * The one way out for a call to a service. Services promise no cache header, and without one the browser keeps a
 * player's data on disk and answers with it after its back button.
 */
export const callService = (address: string, request?: Omit<RequestInit, "cache">) =>
  fetch(viaGateway(address), { ...request, cache: "no-store" });

/** Where to open the feed at "wss://host[/namespace]": the host goes into the engine path, the namespace stays. */
export function feedEndpoint(address: string, enginePath: string) {
  const { host, pathname, search } = new URL(address);
  const base = gatewayUrl();
  return {
    url: `${base?.origin ?? `wss://${host}`}${pathname === "/" ? "" : pathname}${search}`,
    path: base ? `${base.pathname}/${host}${enginePath}` : enginePath,
  };
}
