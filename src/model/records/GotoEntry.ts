/** Where an item, a task or a button leads. Records carry the text under one of three names. */
export interface GotoEntry {
  gotoStr?: string | null;
  gotostr?: string | null;
  goto?: string | null;
  /** One of `GotoType`, or its digits. */
  gotoType?: number | string | null;
}

export const gotoTextOf = ({ gotoStr, gotostr, goto }: GotoEntry): string => gotoStr || gotostr || goto || '';

/** The single entries of a record that has several, joined by ";". None without types. */
export function gotoEntriesOf(record: GotoEntry): { gotoStr: string; gotoType: number }[] {
  const text = gotoTextOf(record);
  if (!text || !record.gotoType) return [];
  const types = String(record.gotoType).split(';');
  return text.split(';').map((gotoStr, i) => ({ gotoStr, gotoType: Number(types[i]) }));
}
