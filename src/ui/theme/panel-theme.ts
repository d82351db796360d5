/** Of a panel or a card of rows, as its `data-theme`: Pelvora's are navy on a light phone too. */
export const panelTheme = BRAND === "PLV" ? "dark" : undefined;
