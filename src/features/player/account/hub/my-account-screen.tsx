import { PendingWithdrawalBullet } from "#/features/wallet";
import { NavigatorService, openRoute, openRouteNamed, type RouteName } from "#/navigation";
import { LumoraLocale } from "#/texts";
import { ConfigurableExpansionTile, ListViewWithSeparator, LumoraAppBar } from "#/ui";
import css from "./hub.module.css";
import { SettingsItemWidget } from "./settings-item-widget";
import { useScrollToItem } from "./use-scroll-to-item";
import { takesPartInVip, UserInfoHeaderWidget } from "./user-info-header-widget";
import { VerificationTasks } from "./verification-tasks";

const open = (route: RouteName, args?: object) => () => openRouteNamed(route, args);

function openWithdrawalSheet() {
  NavigatorService.instance.showHome();
  setTimeout(() => void openRoute("withdrawalSheetRoute"), 200);
}

export default function MyAccountScreen() {
  const { scroller, notePointer, scrollToItem } = useScrollToItem();
  const texts = LumoraLocale.current;
  return (
    <LumoraAppBar
      screenName="myAccountScreen"
      title={texts.myAccountScreenAppBarTitleText}
      isLikeMenu
      bodyRef={scroller}
      bodyClass={css.body}
    >
      <div class={css.list} onPointerDown={notePointer}>
        <UserInfoHeaderWidget subtitle={texts.registerScreenPersonalInformations} onTap={open("personalInfoRoute")} />
        <VerificationTasks />
        {takesPartInVip() && (
          <Entry icon="icons/vip" title={texts.vipDrawerText} route="vipRoute" testId="myAccountScreenVIPButton" />
        )}
        <Entry icon="icons/documents" title={texts.myAccountMyDocuments} route="myDocumentsRoute" />
        <ListViewWithSeparator>
          <SettingsItemWidget
            icon="icons/deposit"
            title={texts.myAccountScreenDepositButtonText}
            onTap={open("depositRoute")}
          />
          <SettingsItemWidget
            icon="icons/withdrawal"
            title={texts.myAccountScreenWithdrawalButtonText}
            onTap={openWithdrawalSheet}
          />
          <SettingsItemWidget
            icon="icons/pending_withdrawal"
            title={texts.myAccountScreenPendingWithdrawalButtonText}
            trailing={<PendingWithdrawalBullet hasLeadingGap />}
            onTap={open("pendingWithdrawalsRoute")}
          />
        </ListViewWithSeparator>
        <Entry icon="icons/cash" title={texts.myAccountBalanceDetails} route="balanceDetailsRoute" />
        <TabsTile
          icon="icons/bonus"
          title={texts.myAccountScreenBonusesButtonText}
          route="bonusHistoryRoute"
          tabs={[
            texts.myAccountScreenBonusCodeButtonText,
            texts.activeBonusHistoryScreenTitle,
            texts.closedBonusHistoryScreenTitle,
          ]}
          testId="bonusExpansionTile"
          tabTestIds={[
            "myAccountScreenBonusCodeButton",
            "myAccountScreenActiveBonusesButton",
            "myAccountScreenClosedBonusesButton",
          ]}
          onExpansionChanged={scrollToItem}
        />
        <TabsTile
          icon="icons/history"
          title={texts.myAccountHistory}
          route="transactionHistoryInfoRoute"
          tabs={[
            texts.transactionHistoryDepositTitle,
            texts.transactionHistoryWithdrawalTitle,
            texts.myAccountScreenGameHistoryButtonText,
          ]}
          onExpansionChanged={scrollToItem}
        />
        <TabsTile
          icon="icons/responsible_gaming"
          title={texts.mainScreenDrawerResponsibleGamingText}
          route="limitsRoute"
          tabs={[
            texts.myAccountScreenAccountLimitsButtonText,
            texts.takeABreakScreenDialogPauseTitleText,
            texts.bottomMenuAutoExclusionDropdownText,
          ]}
          onExpansionChanged={scrollToItem}
        />
        <Entry icon="icons/account_validation" title={texts.closeAccount} route="closeAccountRoute" />
        <TabsTile
          icon="icons/settings"
          title={texts.mainScreenDrawerSettingsText}
          route="settingsRoute"
          tabs={[
            texts.myAccountScreenChangePasswordButtonText,
            texts.privacySettingsScreenChangeMarketingAgreements,
            texts.settingsScreenApplicationScreen,
          ]}
          onExpansionChanged={scrollToItem}
        />
      </div>
    </LumoraAppBar>
  );
}

interface EntryProps {
  icon: string;
  title: string;
  route: RouteName;
  testId?: string;
}

/** A row that is a card of its own. */
function Entry({ route, ...row }: EntryProps) {
  return (
    <ListViewWithSeparator>
      <SettingsItemWidget {...row} onTap={open(route)} />
    </ListViewWithSeparator>
  );
}

interface TabsTileProps extends EntryProps {
  tabs: string[];
  tabTestIds?: string[];
  onExpansionChanged: (isExpanded: boolean) => void;
}

/** Unfolds to one row for each tab of a screen. */
function TabsTile({ icon, route, tabs, tabTestIds, ...tile }: TabsTileProps) {
  return (
    <ConfigurableExpansionTile {...tile} iconName={icon}>
      <ListViewWithSeparator>
        {tabs.map((title, tab) => (
          <SettingsItemWidget key={tab} title={title} testId={tabTestIds?.[tab]} onTap={open(route, { tab })} />
        ))}
      </ListViewWithSeparator>
    </ConfigurableExpansionTile>
  );
}
