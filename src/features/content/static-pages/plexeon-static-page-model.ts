import { instanceOf } from "#/core";
import { AppLanguageModel } from "#/texts";
import { PlexeonRestApiDataProvider } from "../client/plexeon-rest-api-data-provider";
import { StaticPageEnum } from "./plexeon-static-page";

export class PlexeonStaticPageModel {
  static get instance() {
    return instanceOf(this);
  }

  /** The page's HTML, by default in the app's language; empty when there is none. Fails when it could not be loaded. */
  async fetchStaticPageContent(page: StaticPageEnum, { languageCode = "" } = {}) {
    const language = languageCode || AppLanguageModel.instance.appLocale.peek().name;
    const answer = await PlexeonRestApiDataProvider.instance.getStaticPage(StaticPageEnum.pageName(page));
    if (!answer) throw new Error("A page could not be loaded");
    return answer.content[language] ?? "";
  }
}
