import type { Signal } from "@preact/signals";
import type { ComponentChildren, RefObject } from "preact";
import { useEffect, useId, useLayoutEffect, useRef, useState } from "preact/hooks";
import { UtilsLocale } from "#/texts";
import { classes, formatEdit, IconButton, type InputFormatter, SvgIcon, uncorrected } from "#/ui";
import css from "./custom-input-field.module.css";
import { TypingPause } from "./typing-pause";

interface Props {
  /** The field's text. Writing to it reports nothing. */
  controller: Signal<string>;
  /** Half a second after the last key; at once when the field is submitted, left or removed. */
  onChanged?: (text: string) => unknown;
  onSubmitted?: (text: string) => unknown;
  onFocusChange?: (hasFocus: boolean) => unknown;
  /** Makes it an amount field: a tap puts "0,00" into it and reports that here. */
  onAmountReset?: (text: string) => unknown;
  /** Answers the error text, or nothing. */
  validator?: (text: string) => string | undefined;
  inputFormatters?: readonly InputFormatter[];
  focusNode?: RefObject<HTMLInputElement | null>;
  requestFocus?: boolean;
  enabled?: boolean;
  /** Stands before the text. */
  labelText?: string;
  hintText?: string;
  suffixText?: string;
  prefixIcon?: ComponentChildren;
  /** Where a warning sign shows while the validator finds an error. */
  warning?: "prefix" | "suffix";
  showBorder?: boolean;
  showErrorLine?: boolean;
  clearButton?: boolean;
  keyboardType?: "text" | "numeric" | "decimal" | "search";
  /** Turns what is typed into capitals. */
  isCapitalized?: boolean;
  class?: string;
  testId?: string;
}

const zeroAmount = "0,00";
const CapitalizeTextInputFormatter: InputFormatter = { formatEditUpdate: (_old, typed) => typed.toUpperCase() };

/** The field of the search, the stakes and the ticket code. */
export function CustomInputField({ controller, enabled = true, showBorder = true, requestFocus, ...props }: Props) {
  const [ownInput, box] = [useRef<HTMLInputElement>(null), useRef<HTMLDivElement>(null)];
  const [id, errorId] = [useId(), useId()];
  const { focusNode: input = ownInput, inputFormatters = [], onAmountReset } = props;
  const [pause] = useState(() => new TypingPause());
  pause.onChanged = props.onChanged;

  useLayoutEffect(() => {
    // On some phones a tap on a button leaves the focus where it is, and the button would act on the old text.
    const leave = ({ target }: Event) => box.current?.contains(target as Node) || input.current?.blur();
    document.addEventListener("click", leave, true);
    return () => {
      document.removeEventListener("click", leave, true);
      pause.deliver();
    };
  }, [box, input, pause]);
  useEffect(() => {
    if (requestFocus) input.current?.focus({ preventScroll: true });
  }, [input, requestFocus]);

  function type(element: HTMLInputElement) {
    const formatters = props.isCapitalized ? [CapitalizeTextInputFormatter, ...inputFormatters] : inputFormatters;
    controller.value = formatEdit(element, controller.peek(), formatters);
    if (onAmountReset) element.setSelectionRange(element.value.length, element.value.length);
    pause.change(controller.peek());
  }
  function resetAmount(element: HTMLInputElement) {
    if (!onAmountReset) return;
    pause.drop();
    controller.value = element.value = zeroAmount;
    element.setSelectionRange(zeroAmount.length, zeroAmount.length);
    onAmountReset(zeroAmount);
  }
  function clear() {
    pause.drop();
    controller.value = "";
    props.onChanged?.("");
    input.current?.focus();
  }
  function submit() {
    input.current?.blur();
    props.onSubmitted?.(controller.peek());
  }

  const text = controller.value;
  const error = props.validator?.(text);
  const hasError = error !== undefined;
  const warningAt = (side: Props["warning"]) =>
    hasError && props.warning === side && <SvgIcon name="ui/warning" size={20} class={css.warning} />;
  return (
    <div ref={box} class={props.class}>
      <div class={classes(css.field, showBorder && css.bordered, onAmountReset && css.amount)}>
        {props.prefixIcon ?? warningAt("prefix")}
        {props.labelText && <label for={id}>{props.labelText}</label>}
        <input
          ref={input}
          id={id}
          value={text}
          placeholder={props.hintText}
          disabled={!enabled}
          inputMode={props.keyboardType}
          enterKeyHint={props.keyboardType === "search" ? "search" : "done"}
          autocomplete="off"
          autocapitalize={props.isCapitalized ? "characters" : "none"}
          {...uncorrected}
          aria-label={props.labelText ? undefined : props.hintText}
          aria-invalid={hasError}
          aria-describedby={hasError && props.showErrorLine ? errorId : undefined}
          data-testid={props.testId}
          onInput={(event) => type(event.currentTarget)}
          onClick={(event) => resetAmount(event.currentTarget)}
          onKeyDown={(event) => event.key === "Enter" && submit()}
          onFocus={() => props.onFocusChange?.(true)}
          onBlur={() => {
            pause.deliver();
            props.onFocusChange?.(false);
          }}
        />
        {props.suffixText}
        {props.clearButton && text !== "" ? (
          <IconButton
            icon="ui/cancel"
            size={20}
            label={UtilsLocale.current.clear}
            class={css.clear}
            onPressed={clear}
          />
        ) : (
          warningAt("suffix")
        )}
      </div>
      {props.showErrorLine && (
        <p id={errorId} class={css.errorLine} aria-live="polite">
          {error}
        </p>
      )}
    </div>
  );
}
