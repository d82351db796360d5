import { Brand } from "#/config";

/** Corbello and Tindral share their shops. For cash, paid in or out, they share them with Marleth too. */
export function brandsForAgencyList({ isForCash }: { isForCash: boolean }): readonly Brand[] {
  const brand = Brand.fromEnvironment();
  if (isForCash && brand.is("CRB", "TNL", "MRL")) return [Brand.corbello, Brand.tindral, Brand.marleth];
  return brand.is("CRB", "TNL") ? [Brand.corbello, Brand.tindral] : [brand];
}
