/** One build of the app. Every address here changes when its content does. */
export interface Release {
  id: string;
  /** The script that this release's page starts. */
  entry: string;
  /** The scripts and styles of the first screen. */
  atStart: string[];
  /** Those and all other usual files, with their bytes: downloaded before the release replaces another. */
  ahead: Record<string, number>;
  /** Heavy or rarely needed: kept once it has been used. */
  onUse: Record<string, number>;
  /** The `v` in the addresses of its pictures, which are also kept on use. */
  pictures: string;
}
