export const brands = {
  CRB: { code: "CRB", name: "Corbello", id: 2, portalId: "3" },
  TNL: { code: "TNL", name: "Tindral", id: 3, portalId: "7" },
  MRL: { code: "MRL", name: "Marleth", id: 4, portalId: "11" },
  PLV: { code: "PLV", name: "Pelvora", id: 5, portalId: "15" },
  KSV: { code: "KSV", name: "Cassivo", id: 6, portalId: "19" },
  OMBT: { code: "OMBT", name: "Ombrett", id: 7, portalId: "23" },
} as const;

export type BrandCode = keyof typeof brands;
export type Brand = (typeof brands)[BrandCode];

/** The brand that the cookie `brand` names, or else the one that the process was started for. */
export const brandOf = (cookie: string | undefined): Brand =>
  Object.values(brands).find(({ code }) => code === (cookie ?? process.env.BRAND)) ?? brands.MRL;

/** A gateway passes no cookie, but a brand's own services have its name in their hosts. */
export function brandInHost(address: string) {
  const host = /^\/services\/([^/]+)/.exec(address)?.[1] ?? "";
  return Object.values(brands).find(({ name }) => host.includes(`.${name.toLowerCase()}`))?.code;
}
