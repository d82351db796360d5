import type { ComponentChildren } from "preact";
import { useLayerTextId } from "#/navigation";
import { AnimatedPicture, DialogBuilder } from "#/ui";
import css from "./phone.module.css";

export function PhoneDialog(props: { title: string; message: string; children: ComponentChildren }) {
  const textId = useLayerTextId();
  return (
    <DialogBuilder class={css.dialog}>
      <AnimatedPicture name="30_phone_approved" class={css.picture} />
      <h2 class={css.title}>{props.title}</h2>
      <p id={textId} class={css.message}>
        {props.message}
      </p>
      {props.children}
    </DialogBuilder>
  );
}
