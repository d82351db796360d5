import { useSignal } from "@preact/signals";
import type { ComponentChildren } from "preact";
import { useRef } from "preact/hooks";
import { CenteredSpinner, classes, FieldMessage, InputField, type InputFieldProps } from "#/ui";
import css from "./login.module.css";

/** A field with its message beneath it. */
export function CheckedField(props: InputFieldProps) {
  const message = useSignal("");
  const onChanged: InputFieldProps["onChanged"] = (...report) => {
    message.value = report[0];
    props.onChanged?.(...report);
  };
  return (
    <div>
      <FieldMessage message={message.value}>
        <InputField {...props} onChanged={onChanged} />
      </FieldMessage>
    </div>
  );
}

interface FormProps {
  /** Runs once at a time: a second press while it works does nothing. */
  onSubmit: () => Promise<unknown>;
  /** Shows a spinner in the form's place. The fields stay mounted, for what was typed and for password managers. */
  isWaiting?: boolean;
  class?: string;
  children: ComponentChildren;
}

/** The keyboard's action key leads from field to field, and submits from the last. */
export function Form({ onSubmit, isWaiting = false, children, ...props }: FormProps) {
  const isRunning = useRef(false);

  function submit(event: Event) {
    event.preventDefault();
    if (isRunning.current) return;
    isRunning.current = true;
    (document.activeElement as HTMLElement | null)?.blur();
    void onSubmit().finally(() => (isRunning.current = false));
  }

  function goToNextField(event: KeyboardEvent) {
    const fields = [...(event.currentTarget as HTMLFormElement).querySelectorAll<HTMLElement>("input:not([hidden])")];
    const at = fields.indexOf(event.target as HTMLElement);
    if (event.key !== "Enter" || at < 0 || at === fields.length - 1) return;
    event.preventDefault();
    fields[at + 1]!.focus();
  }

  return (
    <>
      {isWaiting && <CenteredSpinner />}
      {/* oxlint-disable-next-line jsx-a11y/no-noninteractive-element-interactions -- it hears its fields' keys */}
      <form class={classes(css.form, props.class)} hidden={isWaiting} onSubmit={submit} onKeyDown={goToNextField}>
        {children}
      </form>
    </>
  );
}
