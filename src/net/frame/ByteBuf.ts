import { decodeText, encodeText } from './utf8';

const BLANK = 0x20;

/** A growing big-endian buffer with separate reader and writer positions. Reading past the written bytes throws a RangeError. */
export class ByteBuf {
  buff: ArrayBufferLike;
  view: DataView;
  readerIndex = 0;
  writerIndex = 0;
  private bytes: Uint8Array;

  /** A capacity, or received bytes. A whole block is adopted without copying, so its sender must not write to it again. */
  constructor(
    source: number | ArrayBuffer | ArrayBufferView = 0,
    readonly isReadOnly = false,
  ) {
    const isEmpty = typeof source === 'number';
    this.buff = isEmpty ? new ArrayBuffer(source) : wholeBlock(source);
    this.view = new DataView(this.buff);
    this.bytes = new Uint8Array(this.buff);
    if (!isEmpty) this.writerIndex = this.buff.byteLength;
  }

  get size(): number {
    return this.buff.byteLength;
  }

  writableSize(): number {
    return this.size - this.writerIndex;
  }

  readableSize(): number {
    return this.writerIndex - this.readerIndex;
  }

  writeInt8(value: number): void {
    const at = this.claim(1);
    this.view.setInt8(at, value);
  }

  writeUint8(value: number): void {
    const at = this.claim(1);
    this.view.setUint8(at, value);
  }

  writeShort(value: number): void {
    const at = this.claim(2);
    this.view.setUint16(at, value);
  }

  writeInt32(value: number): void {
    const at = this.claim(4);
    this.view.setInt32(at, value);
  }

  writeFloat(value: number): void {
    const at = this.claim(4);
    this.view.setFloat32(at, value);
  }

  writeDouble(value: number): void {
    const at = this.claim(8);
    this.view.setFloat64(at, value);
  }

  writeLong(value: number): void {
    const at = this.claim(8);
    this.view.setBigInt64(at, BigInt(value));
  }

  readInt8(): number {
    return this.getInt8(this.take(1));
  }

  readUint8(): number {
    return this.getUint8(this.take(1));
  }

  readShort(): number {
    return this.getShort(this.take(2));
  }

  readInt32(): number {
    return this.getInt32(this.take(4));
  }

  readFloat(): number {
    return this.getFloat(this.take(4));
  }

  readDouble(): number {
    return this.getDouble(this.take(8));
  }

  readLong(): number {
    return this.getLong(this.take(8));
  }

  getInt8(position = this.readerIndex): number {
    return this.view.getInt8(position);
  }

  getUint8(position = this.readerIndex): number {
    return this.view.getUint8(position);
  }

  getShort(position = this.readerIndex): number {
    return this.view.getUint16(position);
  }

  getInt32(position = this.readerIndex): number {
    return this.view.getInt32(position);
  }

  getFloat(position = this.readerIndex): number {
    return this.view.getFloat32(position);
  }

  getDouble(position = this.readerIndex): number {
    return this.view.getFloat64(position);
  }

  getLong(position = this.readerIndex): number {
    return Number(this.view.getBigInt64(position));
  }

  writeArrayBuffer(source: ArrayBuffer | ArrayBufferView): void {
    const bytes = asBytes(source);
    const start = this.claim(bytes.length);
    this.bytes.set(bytes, start);
  }

  /** Appends blanks, not zeros: the filling of a request's command field. */
  writeEmpty(count: number): void {
    const start = this.claim(count);
    this.bytes.fill(BLANK, start, start + count);
  }

  writeString(text: string): void {
    this.writeArrayBuffer(encodeText(text));
  }

  readArrayBuffer(count: number): Uint8Array {
    return this.getArrayBuffer(count, this.take(count));
  }

  getArrayBuffer(count: number, position = this.readerIndex): Uint8Array {
    this.mustHold(position, count);
    return this.bytes.slice(position, position + count);
  }

  readString(count: number): string {
    return this.getString(count, this.take(count));
  }

  getString(count: number, position = this.readerIndex): string {
    this.mustHold(position, count);
    return decodeText(this.bytes.subarray(position, position + count));
  }

  skip(count: number): void {
    this.take(count);
  }

  /** A copy of everything written, whatever has been read of it. */
  getBuffer(): Uint8Array {
    return this.bytes.slice(0, this.writerIndex);
  }

  private store(block: ArrayBufferLike): void {
    this.buff = block;
    this.view = new DataView(block);
    this.bytes = new Uint8Array(block);
  }

  /** Makes room for a value and answers where it goes. May replace `view` and `bytes`, so call it before reading them. */
  private claim(count: number): number {
    if (count > this.writableSize()) this.grow(count);
    const start = this.writerIndex;
    this.writerIndex += count;
    return start;
  }

  private grow(count: number): void {
    if (this.isReadOnly) throw new Error(`ByteBuf为只读模式，无法写入${count}字节`);
    const old = this.bytes;
    this.store(new ArrayBuffer(Math.max(this.size * 2, this.writerIndex + count)));
    this.bytes.set(old);
  }

  private take(count: number): number {
    const start = this.readerIndex;
    this.mustHold(start, count);
    this.readerIndex += count;
    return start;
  }

  private mustHold(position: number, count: number): void {
    if (count >= 0 && position >= 0 && position + count <= this.writerIndex) return;
    throw new RangeError(`${count} bytes at ${position} of ${this.writerIndex}`);
  }
}

function asBytes(source: ArrayBuffer | ArrayBufferView): Uint8Array {
  // As it is: asking a small array for its buffer makes it move there, at a price.
  if (source instanceof Uint8Array) return source;
  if (source instanceof ArrayBuffer) return new Uint8Array(source);
  return new Uint8Array(source.buffer, source.byteOffset, source.byteLength);
}

function wholeBlock(source: ArrayBuffer | ArrayBufferView): ArrayBufferLike {
  if (!ArrayBuffer.isView(source)) return source;
  if (source.byteLength === source.buffer.byteLength) return source.buffer;
  return new Uint8Array(asBytes(source)).buffer;
}
