import { Brand, settings } from "#/config";
import {
  BaseRestApiDataProvider,
  BaseRestApiRequestHandler,
  encodedPath,
  instanceOf,
  type Json,
  parseJsonToRecords,
  parseJsonToString,
  UnknownRestApiException,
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

  /** Many file servers want a slash behind a folder. They say so by a redirect, which would lead past the gateway. */
  async list(folder: string): Promise<RulesResponse[]> {
    try {
      return parseJsonToRecords(await this.sendRequest("get", folder), "items", RulesResponse.fromJson);
    } catch (failure) {
      if (!(failure instanceof UnknownRestApiException) || folder.endsWith("/")) throw failure;
      return this.list(`${folder}/`);
    }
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

/** Reads the rules' file server. Its failures are silent. */
export class RulesRestApiDataProvider extends BaseRestApiDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  readonly #api = new RulesRestApiRequestHandler();

  /** The entries of a folder, if it could be read. Below the top, the server is asked with two slashes: /ro//Sport. */
  getFileOrDirectory(names: readonly string[]) {
    const list = () => this.#api.list(`${brandFolder()}/${pathOf(names)}`);
    return this.handleCall(list, { ignoreErrors: true });
  }

  /** The address of every file, in the tree that the brands share. */
  getFileNames() {
    return this.handleCall(() => this.#api.getFileNames(), { ignoreErrors: true });
  }
}
