import { minimalPassword } from "./validators";

/** From the highest level down: how many of each kind of character it asks for. */
const levels = [
  { multiplier: 1.5, length: 12, digits: 2, capitals: 2, specials: 2 },
  { multiplier: 1.4, length: 10, digits: 2, capitals: 2, specials: 1 },
  { multiplier: 1.3, length: 8, digits: 2, capitals: 2, specials: 1 },
  { multiplier: 1.2, length: 8, digits: 1, capitals: 1, specials: 1 },
];

function multiplierOf(password: string) {
  if (!minimalPassword.test(password)) return 0.1;
  const count = (kind: RegExp) => password.match(kind)?.length ?? 0;
  const [digits, capitals, specials] = [count(/\d/g), count(/[A-Z]/g), count(/[!@#$%]/g)];
  const level = levels.find(
    (it) => password.length >= it.length && digits >= it.digits && capitals >= it.capitals && specials >= it.specials,
  );
  return level?.multiplier ?? 1;
}

/** From 0 to 1, on a logistic curve over the weighted length. */
export function estimateStrength(password: string) {
  if (password === "") return 0;
  return 1 / (1 + Math.exp(3 - (password.length * multiplierOf(password)) / 3));
}

/** How many of the five bars are filled. */
export function filledBars(strength: number) {
  return strength === 0 ? 0 : 1 + [0.2, 0.4, 0.6, 0.8].filter((step) => strength >= step).length;
}
