type Fields = Record<string, unknown>;

/** Whether a value still holds what was parsed from its JSON. It makes no text: most requests only read. */
export function isSameData(value: unknown, parsed: unknown): boolean {
  if (value === parsed) return true;
  if (typeof value !== 'object' || typeof parsed !== 'object' || !value || !parsed) return false;
  if (Array.isArray(value)) return Array.isArray(parsed) && isSameList(value, parsed);
  return !Array.isArray(parsed) && isSameRecord(value as Fields, parsed as Fields);
}

function isSameList(list: unknown[], parsed: unknown[]): boolean {
  if (list.length !== parsed.length) return false;
  for (let i = 0; i < list.length; i++) if (!isSameData(list[i] ?? null, parsed[i])) return false;
  return true;
}

function isSameRecord(record: Fields, parsed: Fields): boolean {
  let fields = 0;
  for (const key in record) {
    const field = record[key];
    if (field === undefined) continue;
    if (field !== parsed[key] && !isSameData(field, parsed[key])) return false;
    fields++;
  }
  for (const _ in parsed) fields--;
  return fields === 0;
}
