import { beforeEach, expect, it } from 'vitest';
import { core } from '../core/core';
import { Logger } from '../core/log/Logger';
import { LogLevel } from '../core/log/LogLevel';
import { setPlatform } from '../engine/platform/current';
import { HeadlessPlatform } from '../engine/platform/HeadlessPlatform';
import { ByteBuf } from './frame/ByteBuf';
import { encodeReply } from './frame/replyFrame';
import { FakeSocket } from './testing/FakeSocket';
import { WebSocketClient } from './WebSocketClient';

let socket: FakeSocket;
let client: WebSocketClient;
let received: string[];
let closes: number[];

beforeEach(() => {
  core.log = Logger;
  Logger.LogLevel = LogLevel.Fatal;
  socket = new FakeSocket();
  setPlatform(new HeadlessPlatform({ openSocket: () => socket }));
  client = new WebSocketClient('test');
  received = [];
  closes = [];
  client.onMessage = response => received.push(`${response.requestId} ${response.command}`);
  client.onClosed = (_, { code }) => closes.push(code);
  client.connect('ws://game');
  socket.open();
});

const stream = Buffer.concat([
  encodeReply(1, 'a@first', '{}'),
  encodeReply(2, 'a@second', ''),
  encodeReply(0, 'push@third', '{"a":1}'),
]);

it.each([1, 3, 50, 1000])('cuts replies out of blocks of %i bytes', size => {
  for (let at = 0; at < stream.length; at += size) socket.onMessage?.(stream.subarray(at, at + size));
  expect(received).toEqual(['1 a@first', '2 a@second', '0 push@third']);
});

it.each([-1, 0, 36, 0x7fffffff])('ends the connection at a length of %i', length => {
  const bad = new ByteBuf(4);
  bad.writeInt32(length);
  socket.onMessage?.(Buffer.concat([encodeReply(1, 'a@first', '{}'), bad.getBuffer()]));
  expect(received).toEqual(['1 a@first']);
  expect(socket.state).toBe('closed');
  expect(closes).toHaveLength(1);
});

it('is silent once its owner has closed it, even between two replies of one block', () => {
  client.onMessage = response => {
    received.push(response.command);
    client.close();
  };
  socket.onMessage?.(stream);
  socket.drop();
  expect(received).toEqual(['a@first']);
  expect(closes).toEqual([]);
  expect(client.sendPing()).toBe(false);
});
