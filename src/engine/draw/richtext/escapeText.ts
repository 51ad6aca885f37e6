const ENTITIES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '\\': '&#92;' };
const CHARACTERS = Object.fromEntries(Object.entries(ENTITIES).map(([char, entity]) => [entity, char]));

/** Makes a text harmless inside a rich text: names and messages of players show as they were written. */
export function escapeText(text: string): string {
  return text.replace(/[&<>\\]/g, char => ENTITIES[char]!);
}

export function unescapeText(text: string): string {
  return text.replace(/&(?:amp|lt|gt|#92);/g, entity => CHARACTERS[entity]!);
}
