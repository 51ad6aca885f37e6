import { simpleHtmlCleanup } from './plainPages';

/** Some services write characters as a backslash, "u" and four digits. */
const decodeEscapes = (text: string): string =>
  text.replace(/\\u([\da-f]{4})/gi, (_all, digits: string) => String.fromCharCode(Number.parseInt(digits, 16)));

/** For texts of the publisher's that are shown without their styles. */
export class BXRichTextConverter {
  /** Plain text with tidy lines. It may hold what looks like tags: escape it before it is shown as markup. */
  static convertHtmlToRichText(html: string): string {
    return simpleHtmlCleanup(decodeEscapes(html))
      .replace(/[^\S\n]+/g, ' ')
      .replace(/^ | $/gm, '');
  }

  static addDefaultStyle(markup: string, size = 24, color = '#000000'): string {
    return `<size=${size}><color=${color}>${markup}</color></size>`;
  }
}
