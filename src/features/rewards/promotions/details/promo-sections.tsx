import { useLayoutEffect, useRef, useState } from "preact/hooks";
import type { Accordion, Step } from "#/features/content";
import { parseAddress } from "#/platform";
import { Html, ListRow, ListViewWithSeparator, SvgIcon } from "#/ui";
import { RetryImage } from "../page/retry-image";
import css from "./promo-details-screen.module.css";

/** A server's icon is first fetched unseen, as any picture is, so that its slot stays empty until a try succeeds. */
function RowIcon({ icon }: { icon: string }) {
  const isNetwork = parseAddress(icon) !== undefined;
  const [hasCome, setCome] = useState(!isNetwork);
  if (hasCome) return <SvgIcon name={icon} isNetwork={isNetwork} size={28} color="var(--accent)" />;
  return (
    <span class={css.awaitedIcon} onLoadCapture={() => setCome(true)}>
      <RetryImage src={icon} eager />
    </span>
  );
}

/** A promo's facts or steps. */
export function IconRows({ rows }: { rows: readonly Step[] }) {
  if (rows.length === 0) return null;
  return (
    <ListViewWithSeparator>
      {rows.map(({ icon, text }, at) => (
        <p key={at} class={css.row}>
          {icon.trim() && <RowIcon key={icon} icon={icon.trim()} />}
          {text}
        </p>
      ))}
    </ListViewWithSeparator>
  );
}

/** At most one entry is open. */
export function AccordionWidget({ entries }: { entries: readonly Accordion[] }) {
  const [open, setOpen] = useState(-1);
  const opened = useRef<HTMLDivElement>(null);
  // A long answer that closes above the tapped question would take it out of sight.
  useLayoutEffect(() => opened.current?.firstElementChild?.scrollIntoView({ block: "nearest" }), [open]);
  if (entries.length === 0) return null;
  return (
    <ListViewWithSeparator>
      {entries.map(({ title, subtitle, description }, at) => (
        <div key={at} ref={at === open ? opened : undefined}>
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
