import { useState } from "preact/hooks";
import { Brand } from "#/config";
import { UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import {
  CenteredSpinner,
  classes,
  ConfigurableExpansionTile,
  DarkLightModeSwitch,
  showCustomDialog,
  SvgIcon,
} from "#/ui";
import { closeDrawer } from "./close-drawer";
import { DrawerFooter } from "./drawer-footer";
import { DrawerHeader } from "./drawer-header";
import { type DrawerTile, drawerTiles, offeredSoFar } from "./drawer-tiles";
import css from "./main-drawer.module.css";

export default function MainDrawer() {
  const texts = LumoraLocale.current;
  const brand = Brand.fromEnvironment();
  const user = UserModel.instance;
  const [offered] = useState(offeredSoFar);
  if (user.isBusy.value) return <CenteredSpinner />;

  const tiles = drawerTiles(offered);
  // Not the same brands as those that borrow Corbello's colours.
  const namesCorbello = brand.is("TNL", "OMBT");
  return (
    <div class={css.drawer}>
      <DrawerHeader />
      <Group tiles={tiles.productItems} class={css.products} />
      <Group tiles={[tiles.promotions]} />
      {namesCorbello && (
        <p class={css.poweredBy}>
          {texts.poweredByText}
          <SvgIcon name="CRB_logo_text" size={16} width={99} label={Brand.corbello.displayName} />
        </p>
      )}
      <Group tiles={tiles.mainNavItems} class={classes(namesCorbello && css.sisterSport)} />
      {tiles.serviceItems.map((tile) => (
        <Group key={tile.title} tiles={[tile]} />
      ))}
      {user.visitor.value === "player" && (
        <div class={css.group}>
          <Row icon="logout" title={texts.mainScreenDrawerLogoutText} onTap={askToLogOut} />
        </div>
      )}
      {!brand.is("PLV") && (
        <ConfigurableExpansionTile
          class={css.appearance}
          iconName="settings"
          title={texts.mainDrawerThemeDisplayModeText}
        >
          <DarkLightModeSwitch />
        </ConfigurableExpansionTile>
      )}
      <div class={css.links}>
        {brand.is("CRB") && <Sponsors />}
        {tiles.appNavItems.map((tile) => (
          <Row key={tile.title} {...leavingTheDrawer(tile)} />
        ))}
      </div>
      <DrawerFooter />
    </div>
  );
}

const leavingTheDrawer = (tile: DrawerTile): DrawerTile => ({
  ...tile,
  onTap() {
    closeDrawer();
    tile.onTap();
  },
});

function Group({ tiles, class: extra }: { tiles: DrawerTile[]; class?: string }) {
  if (!tiles.length) return null;
  return (
    <div class={classes(css.group, extra)}>
      {tiles.map((tile) => (
        <Row key={tile.title} {...leavingTheDrawer(tile)} />
      ))}
    </div>
  );
}

function Row({ icon, title, itemNumber = 0, onTap }: DrawerTile) {
  return (
    <button type="button" class={css.row} onClick={onTap}>
      {icon && <SvgIcon name={icon} />}
      {title}
      {itemNumber > 0 && <span class={css.badge}>{itemNumber}</span>}
    </button>
  );
}

function Sponsors() {
  return (
    <>
      <p class={css.row}>{LumoraLocale.current.mainDrawerSponsorsText}</p>
      <div class={css.sponsors}>
        {["Steaua", "Voluntari", "Rodrift"].map((name) => (
          <SvgIcon key={name} name={`sponsors/${name}`} size={40} label={name} />
        ))}
      </div>
    </>
  );
}

async function askToLogOut() {
  const texts = LumoraLocale.current;
  const isSure = await showCustomDialog("logoutDialogButtonKey", texts.logoutDialogMessage, "confirmation", {
    title: texts.logoutDialogTitle,
    continueButtonText: texts.logoutDialogQuitButtonText,
    cancelButtonText: texts.logoutDialogCancelButtonText,
    animation: "10_door_exit",
  });
  if (isSure !== undefined) closeDrawer();
  if (isSure) await UserModel.instance.logout();
}
