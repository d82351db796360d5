import { Brand } from "#/config";
import { allowCharacters } from "#/ui";

export const newPasswordFilter = () => [allowCharacters(/[A-Za-z0-9!@#$%]/)];

/** Corbello and Tindral have passwords from before today's rule, with anything but blanks in them. */
export const knownPasswordFilter = () =>
  Brand.fromEnvironment().is("CRB", "TNL") ? [allowCharacters(/[^ ]/)] : newPasswordFilter();
