/** What fills a placeholder. An absent value leaves it empty. */
export type ArgumentValue = string | number | boolean | null | undefined;

/**
 * Fills each "{}" of a command's template with the next value, in one pass, so that a value may hold "{}" itself.
 * Without any value the template goes out as it is.
 */
export function fillArguments(template: string, values: readonly ArgumentValue[]): string {
  if (values.length === 0) return template;
  const parts = template.split('{}');
  let text = parts[0];
  for (let index = 1; index < parts.length; index++) text += encodeArgument(values[index - 1]) + parts[index];
  return text;
}

/** The server calls this with a request's argument text. Keys lose the blanks around them; values arrive as they were typed. */
export function parseArguments(text: string): Record<string, string> {
  const result: Record<string, string> = Object.create(null);
  for (const pair of text.split('&')) {
    const equals = pair.indexOf('=');
    if (equals > 0) result[pair.slice(0, equals).trim()] = decodeArgument(pair.slice(equals + 1));
  }
  return result;
}

/** Only the separator and the escape sign itself change, so nearly every value reads the same on the wire. */
function encodeArgument(value: ArgumentValue): string {
  if (value === undefined) return '';
  return String(value).replaceAll('%', '%25').replaceAll('&', '%26');
}

function decodeArgument(text: string): string {
  return text.replaceAll('%26', '&').replaceAll('%25', '%');
}
