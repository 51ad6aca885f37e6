/*
 * Collects the parts of a multipart form in call order and joins them into bytes. Text is encoded
 * as UTF-8 when arrayBuffer is read, while file bytes go in as they are. The final append must
 * pass `last`, since the closing boundary brings its own line break.
 */
import { concatBytes, utf8ToBytes } from '@noble/hashes/utils.js';

const LINE = '\r\n';

const TYPES: Record<string, string> = {
  txt: 'text/plain',
  json: 'application/json',
  png: 'image/png',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  gif: 'image/gif',
  mp3: 'audio/mpeg',
  mp4: 'video/mp4',
};

/** The body of a multipart form. */
export class BXFormData {
  private readonly _result: (string | Uint8Array)[] = [];

  constructor(private readonly boundary: string) {}

  /** The last field leaves its line to the closing boundary. */
  append(name: string, value: string | number, last = false): void {
    this._result.push(`${this.head(name)}${LINE}${LINE}${value}${last ? '' : LINE}`);
  }

  appendFile(name: string, data: string | Uint8Array, extension: string, stamp: string): void {
    // Case is ignored for the lookup: 'PNG' gives image/png, though the file name keeps 'PNG'.
    // Unknown extensions count as plain bytes.
    const type = TYPES[extension.toLowerCase()] ?? 'application/octet-stream';
    this._result.push(
      `${this.head(name)}; filename="logfile${stamp}.${extension}"${LINE}Content-Type: ${type}${LINE}${LINE}`,
      data,
      LINE,
    );
  }

  get arrayBuffer(): Uint8Array {
    const pieces = [...this._result, `${LINE}--${this.boundary}--`];
    return concatBytes(...pieces.map(piece => (typeof piece === 'string' ? utf8ToBytes(piece) : piece)));
  }

  private head(name: string): string {
    return `--${this.boundary}${LINE}Content-Disposition: form-data; name="${name}"`;
  }
}
