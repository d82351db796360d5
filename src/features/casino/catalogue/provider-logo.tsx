/*
 * Draws a studio's logo: a named icon for one studio, recognised by its catalogue id, otherwise
 * the remote picture with the name as fallback.
 */
import { RemoteImage, SvgIcon } from "#/ui";
import type { GameProviderItem } from "./game-item";
import { GameProvider } from "./game-provider";

/** Fills the box that it stands in. */
export function ProviderLogo({ provider: { id, name, imageUrl } }: { provider: GameProviderItem }) {
  if (GameProvider.getProviderEnumById(id) === "ctgaming") return <SvgIcon name="providers/ctgaming" label={name} />;
  return <RemoteImage src={imageUrl} alt={name} fit="contain" fallback={<b class="strong">{name}</b>} />;
}
