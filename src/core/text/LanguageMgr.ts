import { ResLoader } from '../assets/ResLoader';
import { Logger } from '../log/Logger';
import { format } from '../util/texts/StringHelper';

const BUNDLE = 'module-common-res';

/** The text table: every text that a player reads is looked up here by its key. */
export class LanguageMgr {
  /** There is one table for the run, so the class is its own instance. */
  static readonly Instance = LanguageMgr;
  static readonly language = 'language/language_zh';
  static table: Record<string, string> | null = null;

  /** Loads the table, or replaces it. Nothing can be read before `done`. */
  static loadTextJson(done?: () => void, onFail?: () => void): void {
    const loader = new ResLoader('LanguageJson');
    loader.loadAsset(
      LanguageMgr.language,
      BUNDLE,
      'json',
      asset => {
        LanguageMgr.table = asset.value as Record<string, string>;
        loader.destroy();
        Logger.info('加载语言包完成');
        done?.();
      },
      null,
      onFail,
    );
  }

  /** The key's text with its "{}" filled in order; empty when there is none. */
  static getText(key: string, ...values: unknown[]): string {
    if (!LanguageMgr.table) {
      Logger.error('文本文件未加载,请检查');
      return '';
    }
    const template = LanguageMgr.table[key];
    if (template) return format(template, ...values);
    Logger.warn('未设置的文本 key:{}', key);
    return '';
  }
}

export const getText = LanguageMgr.getText;
