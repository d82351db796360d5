import type { ComponentChildren, Ref } from "preact";
import { useBack, useLayer, useLayerTitleId } from "#/navigation";
import { UtilsLocale } from "#/texts";
import { IconButton } from "../buttons/buttons";
import { classes } from "../classes";
import { panelTheme } from "../theme/panel-theme";
import css from "./lumora-app-bar.module.css";
import { usePageName } from "./use-page-name";

export interface LumoraAppBarProps {
  /** The start of the test keys of the frame's parts. */
  screenName: string;
  title: string;
  /** The body: a column that scrolls. A child with `flex: 1` fills it. */
  children: ComponentChildren;
  /** Stays under the bar (tabs, a search field). */
  header?: ComponentChildren;
  /** Stays under the body (the main button). */
  footer?: ComponentChildren;
  /** Replaces the back button. */
  leading?: ComponentChildren;
  /** Replaces the close button. */
  actions?: ComponentChildren;
  titlePrefix?: ComponentChildren;
  hideBackButton?: boolean;
  hideCloseButton?: boolean;
  /** Replaces closing for both buttons. After the system's back button, an answer of true closes the screen. */
  onWillPop?: () => unknown;
  onClose?: () => unknown;
  /** Whether the system's back button goes through `onWillPop`. */
  interceptBack?: boolean;
  centerTitle?: boolean;
  backgroundColor?: string;
  /** Of the title and the icons. */
  titleColor?: string;
  showBottomLine?: boolean;
  bottomLineColor?: string;
  /** Whether the screen has the ground and the theme of the side menu. */
  isLikeMenu?: boolean;
  bodyClass?: string;
  /** On a wide screen the body keeps to a column in the middle. */
  isNarrow?: boolean;
  bodyRef?: Ref<HTMLDivElement>;
}

/** The frame of a secondary screen: a bar with title, back and close, over a scrolling body. */
export function LumoraAppBar({ onWillPop, interceptBack = true, centerTitle = true, ...props }: LumoraAppBarProps) {
  const { close } = useLayer();
  const titleId = useLayerTitleId();
  const key = (part: string) => `${props.screenName}+Screen${part}`;
  const goBack = onWillPop ?? (() => close());
  const hasActions = Array.isArray(props.actions) ? props.actions.length > 0 : Boolean(props.actions);

  usePageName(props.title);
  useBack(() => {
    if (!interceptBack || !onWillPop) return false;
    void Promise.resolve(onWillPop()).then((mayClose) => mayClose === true && close());
    return true;
  });

  return (
    <div
      class={classes(css.screen, props.isLikeMenu && css.likeMenu)}
      data-theme={props.isLikeMenu ? panelTheme : undefined}
      data-testid={key("Scaffold")}
    >
      <header
        class={classes(css.bar, centerTitle && css.centered, props.showBottomLine && css.lined)}
        style={{ background: props.backgroundColor, color: props.titleColor, "--line": props.bottomLineColor }}
        data-testid={key("AppBar")}
      >
        <div class={css.side}>
          {props.leading ??
            (!props.hideBackButton && (
              <IconButton
                icon="ui/back"
                size={20}
                label={UtilsLocale.current.back}
                testId={key("AppBarBackButton")}
                onPressed={goBack}
              />
            ))}
        </div>
        <div class={css.title}>
          {props.titlePrefix}
          <h1 id={titleId} data-testid={key("AppBarTitleText")}>
            {props.title}
          </h1>
        </div>
        <div class={css.side}>
          {hasActions
            ? props.actions
            : !props.hideCloseButton && (
                <IconButton
                  icon="ui/close"
                  label={UtilsLocale.current.close}
                  testId={key("AppBarCloseButton")}
                  onPressed={props.onClose ?? goBack}
                />
              )}
        </div>
      </header>
      {props.header}
      {/* oxlint-disable-next-line jsx-a11y/no-noninteractive-tabindex -- the keyboard must scroll a page of plain text */}
      <div ref={props.bodyRef} tabIndex={0} class={classes(css.body, props.isNarrow && css.narrow, props.bodyClass)}>
        {props.children}
      </div>
      {props.footer}
    </div>
  );
}
