import { TextUtil } from './TextUtil';

/** Base64 with the standard alphabet. Text is taken as UTF-8. */
export class Base64 {
  /** The alphabet, and the padding sign as its last character. */
  static readonly keyStr = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/=';

  /** Line ends become single line feeds first. */
  static encode(text: string): string {
    return Base64.arrayBufferToBase64(TextUtil.encode(text.replaceAll('\r\n', '\n')));
  }

  /** Characters that are no Base64 are passed over. */
  static decode(text: string): string {
    return TextUtil.decode(Base64.toBytes(text));
  }

  static arrayBufferToBase64(data: Uint8Array | ArrayBuffer): string {
    const bytes = data instanceof Uint8Array ? data : new Uint8Array(data);
    const { keyStr } = Base64;
    let text = '';
    for (let at = 0; at < bytes.length; at += 3) {
      const left = bytes.length - at;
      const bits = (bytes[at] << 16) | ((bytes[at + 1] ?? 0) << 8) | (bytes[at + 2] ?? 0);
      text += keyStr[bits >> 18] + keyStr[(bits >> 12) & 63];
      text += left > 1 ? keyStr[(bits >> 6) & 63] : '=';
      text += left > 2 ? keyStr[bits & 63] : '=';
    }
    return text;
  }

  /** The bytes that a Base64 text stands for. */
  static toBytes(text: string): Uint8Array {
    const clean = text.replace(/[^A-Za-z0-9+/=]/g, '');
    const bytes: number[] = [];
    for (let at = 0; at < clean.length; at += 4) {
      const [a, b, c, d] = [0, 1, 2, 3].map(i => Base64.keyStr.indexOf(clean[at + i] ?? '='));
      const bits = (a << 18) | (b << 12) | ((c & 63) << 6) | (d & 63);
      bytes.push((bits >> 16) & 255);
      if (c < 64) bytes.push((bits >> 8) & 255);
      if (c < 64 && d < 64) bytes.push(bits & 255);
    }
    return new Uint8Array(bytes);
  }
}
