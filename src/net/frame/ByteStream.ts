import { decodeText, encodeText } from './utf8';

/** A cursor over a fixed byte array. Numbers are little-endian unless the name ends in BE. */
export class ByteStream {
  length: number;

  constructor(
    public buffer: Uint8Array,
    public p = 0,
  ) {
    this.length = buffer.length;
  }

  get pointer(): number {
    return this.p;
  }

  set pointer(value: number) {
    this.p = value;
  }

  get offset(): number {
    return this.p;
  }

  set offset(value: number) {
    this.p = value;
  }

  readByte(): number {
    return this.view().getUint8(this.move(1));
  }

  writeByte(value: number): void {
    this.view().setUint8(this.move(1), value);
  }

  readShort(): number {
    return this.view().getUint16(this.move(2), true);
  }

  writeShort(value: number): void {
    this.view().setUint16(this.move(2), value, true);
  }

  readUint(): number {
    return this.view().getUint32(this.move(4), true);
  }

  writeUint(value: number): void {
    this.view().setUint32(this.move(4), value, true);
  }

  readUintBE(): number {
    return this.view().getUint32(this.move(4));
  }

  writeUintBE(value: number): void {
    this.view().setUint32(this.move(4), value);
  }

  /** Shares the storage: writing to the result writes to the stream. */
  readArray(count: number): Uint8Array {
    const start = this.move(count);
    return this.buffer.subarray(start, start + count);
  }

  writeArray(bytes: Uint8Array): void {
    this.buffer.set(bytes, this.move(bytes.length));
  }

  readString(count: number): string {
    return decodeText(this.readArray(count));
  }

  writeString(text: string): void {
    this.writeArray(encodeText(text));
  }

  readAscii(count: number): string {
    return Array.from(this.readArray(count), code => String.fromCharCode(code)).join('');
  }

  writeAscii(text: string): void {
    this.writeArray(Uint8Array.from(text.split(''), character => character.charCodeAt(0)));
  }

  truncateBuffer(count: number): Uint8Array {
    return this.replace(this.buffer.subarray(0, count));
  }

  expandLength(count: number): Uint8Array {
    const longer = new Uint8Array(count);
    longer.set(this.buffer);
    return this.replace(longer);
  }

  setLength(count: number): Uint8Array {
    return count > this.length ? this.expandLength(count) : this.truncateBuffer(count);
  }

  restoreBuffer(): Uint8Array {
    return this.replace(new Uint8Array(this.buffer.buffer));
  }

  private replace(buffer: Uint8Array): Uint8Array {
    this.buffer = buffer;
    this.length = buffer.length;
    return buffer;
  }

  private view(): DataView {
    return new DataView(this.buffer.buffer, this.buffer.byteOffset, this.buffer.byteLength);
  }

  private move(count: number): number {
    const start = this.p;
    this.p += count;
    return start;
  }
}
