const files = import.meta.glob<Record<string, string>>('../texts/*.json', { eager: true, import: 'default' });

/** All text files as one table. Two files may repeat a text, never contradict each other. */
export function textTable(): Record<string, string> {
  const table: Record<string, string> = {};
  for (const [file, texts] of Object.entries(files))
    for (const [key, text] of Object.entries(texts)) {
      const known = table[key];
      if (known !== undefined && known !== text)
        throw new Error(`${file}: "${key}" is "${text}" here and "${known}" in another file.`);
      table[key] = text;
    }
  return table;
}
