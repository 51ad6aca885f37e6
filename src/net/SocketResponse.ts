import { NetworkUtil } from './NetworkUtil';

/** One reply or push. Its text is made on first use. */
export class SocketResponse {
  private content?: string;

  constructor(
    /** 0 marks a push. */
    readonly requestId: number,
    readonly command: string,
    public buff: Uint8Array,
  ) {}

  decompress(): void {
    this.buff = NetworkUtil.decompressBuff(this.buff);
  }

  getTextContent(): string {
    this.content ??= NetworkUtil.getTextContent(this.buff);
    return this.content;
  }
}
