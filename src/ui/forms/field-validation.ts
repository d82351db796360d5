import { signal } from "@preact/signals";

/** Answers the error text, "" when the text is valid. */
export type Validator = (text: string) => string | Promise<string>;

export interface ValidationOptions {
  validator?: Validator;
  /**
   * Reports each validation, and the keyboard's action key with both flags set.
   * `text` is the text that the validator saw: without a validator it is empty, so read the `controller`.
   */
  onChanged?: (message: string, text: string, submitted: boolean, unfocus: boolean) => unknown;
  /** Waits for a pause of 300 ms before validating. */
  debounce?: boolean;
}

/** When a field validates, and what it reports. */
export class FieldValidation {
  readonly message = signal("");
  options: ValidationOptions = {};
  #lastText = "";
  #isSubmitted = false;
  /** Set from a change until its verdict; a verdict that belongs to another timer is outdated. */
  #pending?: ReturnType<typeof setTimeout>;

  change(text: string) {
    this.cancel();
    const timer = setTimeout(() => void this.#validate(text, timer), this.options.debounce ? 300 : 0);
    this.#pending = timer;
  }

  submit() {
    if (this.#pending === undefined) this.options.onChanged?.(this.message.peek(), this.#lastText, true, true);
    else this.#isSubmitted = true;
  }

  cancel() {
    clearTimeout(this.#pending);
    this.#pending = undefined;
  }

  async #validate(text: string, timer: unknown) {
    const { validator } = this.options;
    try {
      const message = (await validator?.(text)) ?? "";
      if (this.#pending !== timer) return;
      if (validator) this.#lastText = text;
      this.message.value = message;
      this.options.onChanged?.(message, this.#lastText, this.#isSubmitted, this.#isSubmitted);
    } finally {
      if (this.#pending === timer) {
        this.#pending = undefined;
        this.#isSubmitted = false;
      }
    }
  }
}
