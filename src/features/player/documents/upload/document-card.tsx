import type { ComponentChildren } from "preact";
import { useEffect, useMemo } from "preact/hooks";
import { LumoraLocale } from "#/texts";
import { IconButton, type PickedDocument, SvgIcon } from "#/ui";
import css from "./document-card.module.css";

interface FrameProps {
  /** In pixels. */
  height?: number;
  /** Shows a bin in the corner. */
  onDelete?: () => unknown;
  children: ComponentChildren;
}

/** The dashed place of a document. */
export function DocumentFrame({ height = 220, onDelete, children }: FrameProps) {
  return (
    <div class={css.frame} style={{ height: `${height}px` }}>
      {children}
      {onDelete && (
        <IconButton
          icon="icons/delete"
          size={20}
          label={LumoraLocale.current.documentUploadScreenRemoveFile}
          class={css.bin}
          onPressed={onDelete}
        />
      )}
    </div>
  );
}

/** Fills an empty frame. */
export function DocumentInvitation(props: { label: string; testId?: string; onPressed: () => unknown }) {
  return (
    <button type="button" class={css.invitation} data-testid={props.testId} onClick={() => props.onPressed()}>
      <SvgIcon name="icons/upload" size={36} />
      {props.label}
    </button>
  );
}

/** A picture as a thumbnail, or with `fillsFrame` as large as it fits; a PDF by its name. */
export function DocumentPreview({ document, fillsFrame }: { document: PickedDocument; fillsFrame?: boolean }) {
  const { file, orientation } = document;
  const address = useMemo(() => URL.createObjectURL(file), [file]);
  useEffect(() => () => URL.revokeObjectURL(address), [address]);
  if (orientation) return <img class={fillsFrame ? css.filling : css.thumbnail} src={address} alt={file.name} />;
  return (
    <p class={css.pdf}>
      <SvgIcon name="assets/png/pdf_icon.png" size={72} />
      {file.name}
    </p>
  );
}

export function LegibilityWarning() {
  return (
    <p class={css.warning}>
      <SvgIcon name="icons/warning" size={20} />
      {LumoraLocale.current.uploadDocumentsScreenWarningText}
    </p>
  );
}
