import { type Signal, signal } from "@preact/signals";
import { instanceOf } from "#/core";
import { openExternally, viaGateway } from "#/platform";
import { rulesFileAddress, type RulesResponse, RulesRestApiDataProvider } from "./rules-rest-api-data-provider";

export interface RulesFileStructureElement {
  /** The listed names from the top folder down to this element. */
  readonly path: readonly string[];
  readonly nodeName: string;
  readonly displayName: string;
  /** Without any, the element is shown as a file. */
  readonly offsprings: readonly RulesFileStructureElement[];
  readonly expanded: Signal<boolean>;
}

export const allCategories = "All";

/** Folders are put in order by a prefix: "01___Sport". */
const cleanName = (name: string) => name.split("___").at(-1)!;

export class RulesModel {
  static get instance() {
    return instanceOf(this);
  }

  readonly #api = RulesRestApiDataProvider.instance;
  readonly #topElements = signal<readonly RulesFileStructureElement[]>([]);
  #hasFiles = false;

  /** The top folders' names, then "All". */
  readonly categories = signal<readonly string[]>([]);

  /** Loads the tree, unless an earlier load has found a file. */
  async getRules() {
    if (this.#hasFiles) return;
    const files: RulesResponse[] = [];
    const entries = await this.#api.getFileOrDirectory([]);
    this.#topElements.value = await Promise.all(entries.map((entry) => this.#elementOf(entry, [], files)));
    const folders = entries.filter(({ type }) => type === "directory");
    this.categories.value = [...folders.map(({ name }) => cleanName(name)), allCategories];
    this.#hasFiles = files.length > 0;
  }

  /** The exact name goes first: "Live Casino" contains "Casino" too. */
  getRootDirectoryByName(name: string) {
    const elements = this.#topElements.value;
    return (
      elements.find(({ nodeName }) => cleanName(nodeName) === name) ??
      elements.find(({ nodeName }) => nodeName.includes(name))
    );
  }

  tabIndexForRequestedCategory(requested: string) {
    const names = this.categories.value.map((name) => name.toLowerCase());
    const wanted = requested.toLowerCase();
    return wanted === "toate" || wanted === "all" ? names.length - 1 : Math.max(names.indexOf(wanted), 0);
  }

  download({ path }: RulesFileStructureElement) {
    openExternally(viaGateway(rulesFileAddress(path)));
  }

  /** For the site's own rules pages, which know a file by its name alone. */
  async openFileNamed(name: string) {
    if (name === "") return;
    const address = (await this.#api.getFileNames()).find((each) => decodeURIComponent(each).includes(name));
    if (address) openExternally(viaGateway(address));
  }

  /** Adds the files that it meets to `files`. */
  async #elementOf(
    entry: RulesResponse,
    parent: readonly string[],
    files: RulesResponse[],
  ): Promise<RulesFileStructureElement> {
    const path = [...parent, entry.name];
    const [isFile, isTop] = [entry.type === "file", parent.length === 0];
    if (isFile) files.push(entry);
    const children = isFile ? [] : await this.#api.getFileOrDirectory(path);
    const known = children.filter(({ type }) => type === "file" || type === "directory");
    return {
      path,
      nodeName: entry.name,
      displayName: isFile && !isTop ? entry.name.split(".")[0]! : cleanName(entry.name),
      offsprings: await Promise.all(known.map((child) => this.#elementOf(child, path, files))),
      expanded: signal(isTop),
    };
  }
}
