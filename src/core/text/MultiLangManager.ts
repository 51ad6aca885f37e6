import { type Bundle, plainPath } from '../../engine/assets/Bundle';

/** These are the same in every language. */
const FIXED = /^(language\/|battle\/battle_cn|battle\/battle_newGuide)/;

/**
 * Turns the path of an asset into that of its variant for the chosen language, such as "ui/title_es" for "ui/title".
 * Which assets have variants shows in the paths of the loaded bundles.
 */
export class MultiLangManager {
  readonly langList = ['tw', 'es'];
  /** Empty while the assets are used as they are named. */
  lang = 'es';
  /** The plain paths of all assets that have a variant. */
  readonly resListPath = new Set<string>();
  /** The bundles that have been read, by name. */
  readonly bundleMap = new Map<string, Bundle>();

  setLang(code: string): void {
    this.lang = code;
  }

  loadResMap(bundle: Bundle | null | undefined): void {
    if (!bundle || this.bundleMap.has(bundle.name)) return;
    this.bundleMap.set(bundle.name, bundle);
    for (const path of bundle.paths()) {
      const code = this.langList.find(lang => path.includes(`_${lang}`));
      if (code) this.resListPath.add(path.slice(0, path.indexOf(`_${code}`)));
    }
  }

  getPath(path: string): string {
    const base = plainPath(path);
    if (!this.lang || FIXED.test(path) || !this.resListPath.has(base)) return path;
    return `${base}_${this.lang}${path.slice(base.length)}`;
  }
}
