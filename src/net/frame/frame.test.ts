import { expect, it } from 'vitest';
import { fillArguments, parseArguments } from './argumentText';
import { ByteBuf } from './ByteBuf';
import { FrameError } from './FrameError';
import { decodeReply, encodeReply } from './replyFrame';
import { decodeRequest, decodeTextRequest, encodeRequest, encodeTextRequest } from './requestFrame';

const hex = (bytes: Uint8Array) => Buffer.from(bytes).toString('hex');

it('writes a request byte by byte as the servers read it', () => {
  const frame = encodeRequest(1001, 1, 7, 'game@heartbeat', '').getBuffer();
  const command = hex(Buffer.from('game@heartbeat')) + '20'.repeat(18);
  expect(hex(frame)).toBe(`0000002d0100000001000003e9${command}00000007`);
});

it('gives the server what the client sent, in both forms', () => {
  const sent = { serverType: 3, serverId: -5, requestId: 9, command: 'chat@send', args: 'msg=你好' };
  const { serverId, serverType, requestId, args } = sent;
  expect(decodeRequest(encodeRequest(serverId, serverType, requestId, 'chat@send ', args).getBuffer())).toEqual(sent);
  expect(decodeTextRequest(encodeTextRequest(serverId, serverType, requestId, 'chat@send ', args))).toEqual(sent);
});

it.each([
  ['cut off', (frame: Uint8Array) => frame.subarray(0, 40)],
  ['shorter than a length field', (frame: Uint8Array) => frame.subarray(0, 3)],
  ['with bytes to spare', (frame: Uint8Array) => new Uint8Array([...frame, 0])],
  ['of negative length', (frame: Uint8Array) => new Uint8Array([0xff, ...frame.subarray(1)])],
])('refuses a request %s', (_, spoil) => {
  const frame = encodeRequest(1, 1, 1, 'a@b', 'x=1').getBuffer();
  expect(() => decodeRequest(spoil(frame))).toThrow(FrameError);
});

it('reads back a reply, with a command that fills its field too', () => {
  for (const command of ['push@update', 'cup2Match@getHistoryChampionInfo']) {
    const buffer = new ByteBuf(encodeReply(12, command, '{"state":1}'));
    const reply = decodeReply(buffer, buffer.getInt32());
    expect({ ...reply, body: Buffer.from(reply.body).toString() }).toEqual({
      requestId: 12,
      command,
      body: '{"state":1}',
    });
    expect(buffer.readableSize()).toBe(0);
  }
});

it('carries values as they are through the argument text', () => {
  const typed = ['b=c', '{}', '100%26 %', ' 🙂\n'];
  const text = fillArguments('a={}&b ={}&c={}&d={}', typed);
  expect(Object.values(parseArguments(text))).toEqual(typed);
  expect(Object.keys(parseArguments(text))).toEqual(['a', 'b', 'c', 'd']);
});

it.each([
  ['activityId={}&param={}', [12, 3], 'activityId=12&param=3'],
  ['activityId={}&param={}', [12], 'activityId=12&param='],
  ['activityId={}', [12, 3], 'activityId=12'],
  ['activityId={}', [], 'activityId={}'],
  ['', [1], ''],
])('fills %s with %j', (template, values, text) => {
  expect(fillArguments(template, values)).toBe(text);
});
