import type { ComponentChildren } from "preact";
import { useState } from "preact/hooks";
import { classes } from "../classes";
import { SvgIcon } from "../pictures/svg-icon";
import { panelTheme } from "../theme/panel-theme";
import { ListRow } from "./cards";
import css from "./configurable-expansion-tile.module.css";

interface Props {
  title: string;
  iconName?: string;
  children: ComponentChildren;
  initiallyExpanded?: boolean;
  onExpansionChanged?: (isExpanded: boolean) => unknown;
  class?: string;
  testId?: string;
}

export function ConfigurableExpansionTile({ title, iconName, initiallyExpanded = false, ...props }: Props) {
  const [isExpanded, setExpanded] = useState(initiallyExpanded);
  return (
    <div class={classes(css.tile, isExpanded && css.expanded, props.class)} data-theme={panelTheme}>
      <ListRow
        class={css.header}
        testId={props.testId}
        leading={iconName}
        title={<span data-testid="widgetTitleText">{title}</span>}
        trailing={<SvgIcon name="ui/chevron_down" size={16} class={css.arrow} />}
        isExpanded={isExpanded}
        onTap={() => {
          setExpanded(!isExpanded);
          props.onExpansionChanged?.(!isExpanded);
        }}
      />
      <div class={css.fold}>
        <div class={css.content}>{props.children}</div>
      </div>
    </div>
  );
}
