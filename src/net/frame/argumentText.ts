/** What fills a placeholder. An absent value leaves it empty. */
export type ArgumentValue = string | number | boolean | null | undefined;

/** Stands between two arguments, and has no other way onto the wire. */
const SEPARATOR = '&';

/** A value that holds the separator would end there, and the rest of it pass for another argument. */
export const holdsSeparator = (values: readonly ArgumentValue[]): boolean =>
  values.some(value => typeof value === 'string' && value.includes(SEPARATOR));

/** What a player has typed, with the full-width sign in the separator's place. */
export const sendable = (typed: string): string => typed.replaceAll(SEPARATOR, '＆');

const textOf = (value: ArgumentValue) => (value === undefined ? '' : String(value));

/**
 * Fills each "{}" of a command's template with the next value, in one pass, so that a value may hold "{}" itself.
 * Without any value the template goes out as it is.
 */
export function fillArguments(template: string, values: readonly ArgumentValue[]): string {
  if (values.length === 0) return template;
  const parts = template.split('{}');
  let text = parts[0];
  for (let index = 1; index < parts.length; index++) text += textOf(values[index - 1]) + parts[index];
  return text;
}

/** The server calls this with a request's argument text. Keys lose the blanks around them; values arrive as they were sent. */
export function parseArguments(text: string): Record<string, string> {
  const result: Record<string, string> = Object.create(null);
  for (const pair of text.split(SEPARATOR)) {
    const equals = pair.indexOf('=');
    if (equals > 0) result[pair.slice(0, equals).trim()] = pair.slice(equals + 1);
  }
  return result;
}
