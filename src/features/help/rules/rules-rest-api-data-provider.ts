import { Brand, settings } from "#/config";
import {
  BaseRestApiDataProvider,
  BaseRestApiRequestHandler,
  encodedPath,
  instanceOf,
  type Json,
  parseJsonToRecords,
  parseJsonToString,
} from "#/core";

export interface RulesResponse {
  readonly name: string;
  /** "file" or "directory". */
  readonly type: string;
}

const RulesResponse = {
  fromJson: (json: Json): RulesResponse => ({
    name: parseJsonToString(json, "name"),
    type: parseJsonToString(json, "type"),
  }),
};

const pathOf = (names: readonly string[]) => names.map((name) => encodedPath`/${name}`).join("");
const brandFolder = () => (Brand.fromEnvironment().is("MRL") ? "/mrl/ro" : "/ro");

/** The address of the file that these names lead to, from the top folder down. */
export const rulesFileAddress = (names: readonly string[]) =>
  `https://${settings.rulesHost}${brandFolder()}${pathOf(names)}`;

class RulesRestApiRequestHandler extends BaseRestApiRequestHandler {
  get host() {
    return settings.rulesHost;
  }

  async list(path: string) {
    return parseJsonToRecords(await this.sendRequest("get", path), "items", RulesResponse.fromJson);
  }

  async getFileNames(folder = "/ro"): Promise<string[]> {
    const addresses: string[] = [];
    for (const { name, type } of await this.list(folder)) {
      const path = folder + pathOf([name]);
      if (!name || !type) continue;
      addresses.push(...(type === "file" ? [`https://${this.host}${path}`] : await this.getFileNames(path)));
    }
    return addresses;
  }
}

/** Reads the rules' file server. A failure gives an empty list, silently. */
export class RulesRestApiDataProvider extends BaseRestApiDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  readonly #api = new RulesRestApiRequestHandler();

  /** The entries of a folder. Below the top, the server is asked with two slashes: /ro//Sport. */
  getFileOrDirectory(names: readonly string[]) {
    const list = () => this.#api.list(`${brandFolder()}/${pathOf(names)}`);
    return this.handleCall(list, { ignoreErrors: true, defaultValue: [] });
  }

  /** The address of every file, in the tree that the brands share. */
  getFileNames() {
    return this.handleCall(() => this.#api.getFileNames(), { ignoreErrors: true, defaultValue: [] });
  }
}
