/*
 * Shows the sportsbook's own controls: chip rows, a favourite mark, bet buttons, input fields and
 * an information row. Four signals hold what can be changed, and they are read during rendering,
 * so a tap shows at once. The bet buttons are generated as combinations of states rather than
 * written out.
 */
import { useSignal } from "@preact/signals";
import { CustomAmountInputFormatter } from "#/core";
import * as kit from "#/features/sports/kit";
import { SvgIcon } from "#/ui";
import css from "./gallery.module.css";

export function SportSamples() {
  // The stake is text with a decimal comma, not a number. Its validator compares that text, so
  // "0,00" brings up the message and "25,00" passes.
  const [chip, stake, search, isFavorite] = [useSignal(0), useSignal("25,00"), useSignal(""), useSignal(true)];
  // Both chip rows share this index, so a tap in one moves the other. That works because both have
  // three labels.
  const chips = { selectedIndex: chip.value, onSelected: (index: number) => (chip.value = index) };
  // Three price changes times two selection states make six buttons, with keys such as
  // "increasetrue". The const assertion keeps the literal types that oddChange is given; plain
  // strings would be too wide.
  const prices = (["none", "increase", "decrease"] as const).flatMap((change) =>
    [false, true].map((selected) => (
      <kit.Button key={`${change}${selected}`} oddChange={change} selected={selected}>
        <span>Peste 2.5 goluri în prima repriză</span>
        <b>1.85</b>
      </kit.Button>
    )),
  );
  // Needs a key because it joins the six others in an array, which makes seven cells for the grid.
  const locked = (
    <kit.Button key="locked" locked>
      <span>Blocată</span>
      <SvgIcon name="ui/lock" size={20} />
    </kit.Button>
  );
  return (
    <div class={css.sport}>
      <kit.ChipListWidget {...chips} isDayBar labels={["Astăzi", "Mâine", "lun., 14 sept."]} />
      <kit.ChipListWidget {...chips} labels={["Următoare", "+3H", "+6H"]} />
      <div class={css.line}>
        <kit.ListViewTitleHeaderWidget title="Liga Carpaților" />
        <kit.FavoriteWidget isFavorite={isFavorite.value} onTap={() => (isFavorite.value = !isFavorite.value)} />
      </div>
      <kit.CardFrameWidget>{kit.buildBetButtonGrid([...prices, locked], 2)}</kit.CardFrameWidget>
      <kit.CardFrameWidget>
        <kit.CustomInputField controller={search} hintText="Caută" clearButton showErrorLine />
        <kit.CustomInputField
          controller={stake}
          labelText="Miză"
          suffixText="LEI"
          warning="prefix"
          inputFormatters={[CustomAmountInputFormatter]}
          validator={(text) => (text === "0,00" ? "Miza minimă este de 1 leu." : undefined)}
          onAmountReset={kit.SnackBarBuilder.showSnackBar}
          onChanged={kit.SnackBarBuilder.showSnackBar}
          showErrorLine
        />
        <kit.InformationPairContainer
          leftText="Taxă"
          rightText="1.25"
          secondRightText="LEI"
          expandedContent="5 % din miză"
        />
        <kit.SimpleButton>Plasează pariul</kit.SimpleButton>
      </kit.CardFrameWidget>
    </div>
  );
}
