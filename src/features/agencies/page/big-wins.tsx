import { PlexeonModel, type PlexeonTolvariInfo } from "#/features/content";
import { parseAddress } from "#/platform";
import { AppLanguageModel, LumoraLocale } from "#/texts";
import { CarouselSliderWidget, RemoteImage } from "#/ui";
import css from "./agency-screen.module.css";

/** The latest big wins in the agencies. */
export function BigWins() {
  const wins = PlexeonModel.instance.tolvariInfos.value;
  if (wins.length === 0) return null;
  return (
    <section class={css.wins}>
      <h2>{LumoraLocale.current.agencyScreenInfoLatestTolvaris}</h2>
      <CarouselSliderWidget items={wins} itemBuilder={(win) => <BigWin win={win} />} />
    </section>
  );
}

function BigWin({ win }: { win: PlexeonTolvariInfo }) {
  return (
    <div class={css.win}>
      {parseAddress(win.image) && <RemoteImage src={win.image} class={css.winPicture} fallback={<span />} />}
      <p>
        {AppLanguageModel.instance.appLocale.value.name === "ro" ? win.addressRo : win.addressEn}
        <strong>{win.sum}</strong>
      </p>
    </div>
  );
}
