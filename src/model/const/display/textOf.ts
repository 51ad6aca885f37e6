import { getText } from '../../../core/text/LanguageMgr';

/** The text that a table names for a value; nothing when the value isn't listed. */
export function textOf(keys: Readonly<Record<number | string, string>>, value: number | string): string | undefined {
  const key = keys[value];
  return key === undefined ? undefined : getText(key);
}
