import { format } from '../util/StringHelper';

/** The text table: every text that a player reads is looked up here by its key. */
export class LanguageMgr {
  static table: Record<string, string> | null = null;

  /** The key's text with its "{}" filled in order; empty when there is none. */
  static getText(key: string, ...values: unknown[]): string {
    if (!LanguageMgr.table) {
      console.error('文本文件未加载,请检查');
      return '';
    }
    const template = LanguageMgr.table[key];
    if (template) return format(template, ...values);
    console.warn(`未设置的文本 key:${key}`);
    return '';
  }
}

export const getText = LanguageMgr.getText;
