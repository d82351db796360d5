import { useState } from "preact/hooks";
import type { Accordion, Step } from "#/features/content";
import { parseAddress } from "#/platform";
import { Html, ListRow, ListViewWithSeparator, SvgIcon } from "#/ui";
import css from "./promo-details-screen.module.css";

/** A promo's facts or steps. */
export function IconRows({ rows }: { rows: readonly Step[] }) {
  if (rows.length === 0) return null;
  return (
    <ListViewWithSeparator>
      {rows.map(({ icon, text }, at) => (
        <p key={at} class={css.row}>
          {icon.trim() && (
            <SvgIcon name={icon.trim()} isNetwork={!!parseAddress(icon)} size={28} color="var(--accent)" />
          )}
          {text}
        </p>
      ))}
    </ListViewWithSeparator>
  );
}

/** At most one entry is open. */
export function AccordionWidget({ entries }: { entries: readonly Accordion[] }) {
  const [open, setOpen] = useState(-1);
  if (entries.length === 0) return null;
  return (
    <ListViewWithSeparator>
      {entries.map(({ title, subtitle, description }, at) => (
        <div key={at}>
          <ListRow
            title={title}
            subtitle={subtitle}
            isExpanded={at === open}
            trailing={<SvgIcon name={at === open ? "ui/minus" : "ui/plus"} size={20} />}
            onTap={() => setOpen(at === open ? -1 : at)}
          />
          {at === open && <Html html={description} class={css.answer} />}
        </div>
      ))}
    </ListViewWithSeparator>
  );
}
