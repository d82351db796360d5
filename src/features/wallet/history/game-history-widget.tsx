import { useMemo, useState } from "preact/hooks";
import { byBrand } from "#/config";
import { LumoraLocale } from "#/texts";
import { CustomDropdownWidget } from "#/ui";
import { showSportTicketDetails } from "../sport-ticket/sport-ticket-details";
import { type BetHistoryItem, type GameHistoryItem, GameHistoryProductType } from "./game-history";
import { HistoryList, HistoryPage, PeriodDropdown } from "./history-list";
import { HistoryPager } from "./history-pager";
import { betStatusOf, displayAmount, displayDate } from "./history-texts";
import css from "./history.module.css";
import { TransactionHistoryCard } from "./transaction-history-card";
import { TransactionHistoryModel } from "./transaction-history-model";

function productItems() {
  const texts = LumoraLocale.current;
  const items: { label: string; value: GameHistoryProductType }[] = [
    { label: texts.gameHistoryTypeCasino, value: "casino" },
    { label: texts.gameHistoryTypeCasinoLive, value: "casinoLive" },
    { label: texts.gameHistoryTypeSport, value: "sportsbook" },
    { label: texts.gameHistoryTypeLottery, value: "lottery" },
    { label: texts.gameHistoryTypeVirtual, value: "virtuals" },
  ];
  return items.slice(0, byBrand({ KSV: 2, TNL: 4, other: items.length }));
}

function outcomeRows(time: string, stake: number, won: number) {
  const texts = LumoraLocale.current;
  return [
    { label: texts.gameHistoryCardEndDate, value: displayDate(time) },
    { label: texts.gameHistoryCardBet, value: displayAmount(stake), look: "amount" },
    { label: texts.gameHistoryCardWin, value: displayAmount(won), look: "amount" },
  ] as const;
}

function RoundCard({ item }: { item: GameHistoryItem }) {
  const texts = LumoraLocale.current;
  return (
    <TransactionHistoryCard
      rows={[
        { label: texts.gameHistoryCardID, value: item.id },
        { label: texts.gameHistoryCardGame, value: item.name },
        ...outcomeRows(item.stop, item.stake, item.won),
      ]}
    />
  );
}

function BetCard({ item, onAction }: { item: BetHistoryItem; onAction?: () => unknown }) {
  const texts = LumoraLocale.current;
  return (
    <TransactionHistoryCard
      rows={[
        { label: texts.gameHistoryCardID, value: item.betSlipDescription, onAction },
        ...outcomeRows(item.placedTime, item.generalStake, item.winAmount),
        { label: texts.betHistoryStatusText, ...betStatusOf(item.status) },
      ]}
    />
  );
}

function SportBetCard({ item }: { item: BetHistoryItem }) {
  const id = item.externalTicketId;
  return <BetCard item={item} onAction={id ? () => showSportTicketDetails(id) : undefined} />;
}

/** The game rounds or bet slips of one product. */
export function GameHistoryWidget() {
  const texts = LumoraLocale.current;
  const model = TransactionHistoryModel.instance;
  const [productType, setProductType] = useState<GameHistoryProductType>("casino");
  const [days, setDays] = useState(7);
  const showsBets = GameHistoryProductType[productType].historyType === "betHistory";
  const pager = useMemo(
    () =>
      new HistoryPager(days, (page) => model[showsBets ? "getBetHistory" : "getGameHistory"]({ ...page, productType })),
    [model, days, productType, showsBets],
  );
  const products = productItems();
  const list = { pager, subject: texts.gameText };

  return (
    <HistoryPage icon="icons/dice" title={texts.myAccountScreenGameHistoryButtonText}>
      <div class={css.controls}>
        <CustomDropdownWidget
          items={products}
          hintText={texts.playHistoryCardType}
          initialValue={products[0]}
          testId="gameHistoryTypeDropdown"
          onChanged={({ value }) => setProductType(value)}
        />
        <PeriodDropdown days={days} onChanged={setDays} testId="gameHistoryPeriodDropdown" />
      </div>
      {showsBets ? (
        <HistoryList
          {...list}
          items={model.betHistory.items.value}
          Card={productType === "sportsbook" ? SportBetCard : BetCard}
        />
      ) : (
        <HistoryList {...list} items={model.gameHistory.items.value} Card={RoundCard} />
      )}
    </HistoryPage>
  );
}
