/** Fills the "{}" places of a template in order. Command arguments are made with it, so value texts are part of the wire format. */
export class MessageFormatter {
  static readonly DelimStart = '{';
  static readonly DelimStop = '}';
  /** Before "{}" it makes the two characters literal. */
  static readonly EscapeChar = '\\';

  static format(template: string | null | undefined, ...values: unknown[]): string {
    if (template === null || template === undefined) return 'null';
    if (!values.length) return template;
    let text = '';
    let next = 0;
    let at = 0;
    while (at < template.length) {
      const char = template[at];
      if (char === MessageFormatter.DelimStart && MessageFormatter.isDelimStr(template, at)) {
        if (next < values.length) text += textOf(values[next]);
        next++;
        at += 2;
      } else if (char === MessageFormatter.EscapeChar && template.startsWith('{}', at + 1)) {
        text += '{}';
        at += 3;
      } else {
        text += char;
        at++;
      }
    }
    return text;
  }

  /** Whether the "{" at `index` opens a place that takes a value. */
  static isDelimStr(text: string, index: number): boolean {
    return text[index + 1] === MessageFormatter.DelimStop && text[index - 1] !== MessageFormatter.EscapeChar;
  }
}

/**
 * Plain records only ever reach log lines; class instances may be huge, so only their short form is written. What has no
 * text at all must not stop whoever logs it.
 */
function textOf(value: unknown): string {
  try {
    const isRecord = typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;
    return isRecord ? JSON.stringify(value) : String(value);
  } catch {
    return Object.prototype.toString.call(value);
  }
}
