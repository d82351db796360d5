import { useLayer } from "#/navigation";
import { UtilsLocale } from "#/texts";
import { IconButton, SvgIcon, useAnnouncement } from "#/ui";
import css from "./details.module.css";

export function EventDetailsAppBar({ title, onTitleTap }: { title?: string; onTitleTap?: () => unknown }) {
  const { close } = useLayer();
  useAnnouncement(title ?? "");
  return (
    <header class={css.bar}>
      <IconButton icon="ui/arrow_left" label={UtilsLocale.current.back} onPressed={() => close()} />
      {title && (
        <h1>
          <button type="button" aria-haspopup="dialog" onClick={() => onTitleTap?.()}>
            <span>{title}</span>
            <SvgIcon name="down" size={16} />
          </button>
        </h1>
      )}
    </header>
  );
}
