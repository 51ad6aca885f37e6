import type { DialogContent, DialogEntry, DialogType } from './records';

/** Who asks the publisher, and what it has set up. Every request reads it anew. */
export const identity = {
  pid: '' as number | string,
  gid: '' as number | string,
  appKey: '',
  token: '',
  dialogConfigData: undefined as DialogEntry[] | undefined,
};

/** The first dialog of a type that fits. One whose text can't be read fits nothing. */
export function findDialog(
  type: DialogType,
  fits = (_content: DialogContent, _entry: DialogEntry) => true,
): DialogContent | undefined {
  for (const entry of identity.dialogConfigData ?? []) {
    const content = entry.type === type ? readJson<DialogContent>(entry.data) : undefined;
    if (content && fits(content, entry)) return content;
  }
  return undefined;
}

export function readJson<T>(text: string): T | undefined {
  try {
    return JSON.parse(text) ?? undefined;
  } catch {
    return undefined;
  }
}
