import { expect, it } from 'vitest';
import { ByteBuf } from './ByteBuf';
import { ByteStream } from './ByteStream';

it.each([
  [8, 20],
  [30, 38],
])('grows from 10 bytes, 8 of them written, for %i more to %i', (more, size) => {
  const buffer = new ByteBuf(10);
  buffer.writeArrayBuffer(new Uint8Array(8).fill(1));
  buffer.writeEmpty(more);
  expect(buffer.size).toBe(size);
  expect(buffer.getBuffer()).toEqual(new Uint8Array(8 + more).fill(1, 0, 8).fill(0x20, 8));
});

it('reads back each kind of number', () => {
  const buffer = new ByteBuf();
  const kinds = [
    ['Int8', -2],
    ['Uint8', 254],
    ['Short', 65534],
    ['Int32', -2],
    ['Float', 0.5],
    ['Double', 0.1],
    ['Long', -1],
    ['Long', 2 ** 40],
  ] as const;
  for (const [kind, value] of kinds) buffer[`write${kind}`](value);
  expect(kinds.map(([kind]) => buffer[`read${kind}`]())).toEqual(kinds.map(([, value]) => value));
  expect(() => buffer.readInt8()).toThrow(RangeError);
});

it('adopts a whole block, copies a part of one, and refuses to grow when read-only', () => {
  const block = new Uint8Array(8);
  expect(new ByteBuf(block).buff).toBe(block.buffer);
  const part = new ByteBuf(Buffer.from(block.buffer, 2, 4), true);
  expect([part.size, part.readableSize()]).toEqual([4, 4]);
  part.writerIndex = 0;
  part.writeInt32(1);
  expect(() => part.writeInt8(1)).toThrow('ByteBuf为只读模式，无法写入1字节');
  expect(block).toEqual(new Uint8Array(8));
});

it('moves one cursor over both byte orders, and takes truncation back', () => {
  const stream = new ByteStream(Uint8Array.of(1, 2, 3, 4, 5, 6));
  expect([stream.readShort(), stream.readUintBE(), stream.pointer]).toEqual([513, 50595078, 6]);
  expect(stream.setLength(2)).toEqual(Uint8Array.of(1, 2));
  expect(stream.restoreBuffer().length).toBe(6);
  expect(stream.setLength(7)).toEqual(Uint8Array.of(1, 2, 3, 4, 5, 6, 0));
});
