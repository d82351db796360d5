/** The app's style sheet has come: it sets the tokens. */
export const isStyled = () => getComputedStyle(document.documentElement).getPropertyValue("--touch") !== "";

/** Waits for ever if the sheet is lost. Safari runs the app's script before the sheet has come. */
export const untilStyled = () =>
  new Promise<void>((done) => {
    const look = () => isStyled() && done();
    look();
    document.querySelector("link[rel=stylesheet]")?.addEventListener("load", look);
  });
