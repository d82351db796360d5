import { type Signal, signal } from "@preact/signals";
import { instanceOf } from "#/core";
import { NavigatorService } from "#/navigation";
import { openExternally, viaGateway } from "#/platform";
import { UtilsLocale } from "#/texts";
import { buildSnackBar } from "#/ui";
import { rulesFileAddress, type RulesResponse, RulesRestApiDataProvider } from "./rules-rest-api-data-provider";

export interface RulesFileStructureElement {
  /** The listed names from the top folder down to this element. */
  readonly path: readonly string[];
  readonly nodeName: string;
  readonly displayName: string;
  readonly isFile: boolean;
  /** Undefined for a folder that could not be read. */
  readonly offsprings?: readonly RulesFileStructureElement[];
  readonly expanded: Signal<boolean>;
}

/** What a load has met so far. */
interface Found {
  files: number;
  unread: number;
}

export const allCategories = "All";

/** Folders are put in order by a prefix: "01___Sport". */
const cleanName = (name: string) => name.split("___").at(-1)!;

export class RulesModel {
  static get instance() {
    return instanceOf(this);
  }

  readonly #api = RulesRestApiDataProvider.instance;
  /** The listed folders, by their paths. */
  readonly #listed = new Map<string, readonly RulesResponse[]>();
  /** Which folders are open, by their paths. It outlasts another load. */
  readonly #expanded = new Map<string, Signal<boolean>>();
  readonly #topElements = signal<readonly RulesFileStructureElement[]>([]);
  #isLoaded = false;

  /** The top folders' names, then "All". */
  readonly categories = signal<readonly string[]>([]);

  /** Loads what no earlier load could read. */
  async getRules() {
    if (this.#isLoaded) return;
    const found = { files: 0, unread: 0 };
    const entries = await this.#entriesOf([], found);
    if (!entries) return;
    this.#topElements.value = await Promise.all(entries.map((entry) => this.#elementOf(entry, [], found)));
    const folders = entries.filter(({ type }) => type === "directory");
    this.categories.value = [...folders.map(({ name }) => cleanName(name)), allCategories];
    this.#isLoaded = found.files > 0 && found.unread === 0;
    if (found.files === 0) this.#listed.clear();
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
    const isStillWanted = NavigatorService.instance.watchTap();
    const addresses = await this.#api.getFileNames();
    if (!isStillWanted()) return;
    if (!addresses) return buildSnackBar(UtilsLocale.current.loadFailed, "error");
    const address = addresses.find((each) => decodeURIComponent(each).includes(name));
    if (address) openExternally(viaGateway(address));
  }

  async #entriesOf(path: readonly string[], found: Found) {
    const key = path.join("/");
    const entries = this.#listed.get(key) ?? (await this.#api.getFileOrDirectory(path));
    if (entries) this.#listed.set(key, entries);
    else found.unread++;
    return entries;
  }

  async #elementOf(entry: RulesResponse, parent: readonly string[], found: Found): Promise<RulesFileStructureElement> {
    const path = [...parent, entry.name];
    const [isFile, isTop] = [entry.type === "file", parent.length === 0];
    if (isFile) found.files++;
    const children = isFile ? [] : await this.#entriesOf(path, found);
    const known = children?.filter(({ type }) => type === "file" || type === "directory");
    const expanded = this.#expanded.get(path.join("/")) ?? signal(isTop);
    this.#expanded.set(path.join("/"), expanded);
    return {
      path,
      nodeName: entry.name,
      displayName: isFile && !isTop ? entry.name.split(".")[0]! : cleanName(entry.name),
      isFile,
      offsprings: known && (await Promise.all(known.map((child) => this.#elementOf(child, path, found)))),
      expanded,
    };
  }
}
