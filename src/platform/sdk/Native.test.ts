import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { Logger } from '../../core/log/Logger';
import { LogLevel } from '../../core/log/LogLevel';
import type { NativeShell } from '../../core/services/NativeShell';
import { slots } from '../../core/slots';
import { setPlatform } from '../../engine/platform/current';
import { HeadlessPlatform } from '../../engine/platform/HeadlessPlatform';
import { Native } from './Native';

const sent: unknown[][] = [];
const events = new Map<string, (text: string) => void>();
const shell: NativeShell = {
  send: (...message) => void sent.push(message),
  on: (event, listener) => void events.set(event, listener),
  off: event => void (event ? events.delete(event) : events.clear()),
  callStatic: (...message) => void sent.push(message),
};

function runOn(platform: Platform): void {
  Object.assign(Config, { instance: { platform } });
  slots.shell = platform === Platform.H5Game ? undefined : shell;
  sent.length = 0;
  Native.init();
}

beforeEach(() => {
  setPlatform(new HeadlessPlatform());
  Logger.LogLevel = LogLevel.Fatal;
});
afterEach(() => {
  slots.shell = undefined;
});

it.each([
  [Platform.Android, ['callNative', '{"text":"hi","action":"copy"}']],
  [Platform.iOS, ['callNativeQuilo', '{"text":"hi","action":"copy"}']],
  [
    Platform.HarmonyOS,
    [expect.any(String), expect.any(String), JSON.stringify(['copy', '{"text":"hi","action":"copy"}']), true],
  ],
  [Platform.H5Game, undefined],
])('sends messages to the shell on %s', (platform, message) => {
  runOn(platform);
  Native.callNative('copy', { text: 'hi' });
  expect(sent[0]).toEqual(message);
});

it('gives each message to its listener, else to the common one, whatever came before', () => {
  runOn(Platform.Android);
  const [own, common] = [vi.fn(), vi.fn()];
  Native.addCallbackListener('broken', () => {
    throw new Error('listener');
  });
  Native.addCallbackListener('getClientInfo', vi.fn());
  Native.addCallbackListener('getClientInfo', own);
  Native.setNativeCallbackListener(common);
  for (const text of ['no JSON', '{"action":"broken"}', '{"action":"getClientInfo"}', '{"action":"onPause"}', '{}'])
    events.get('callByNative')!(text);
  expect([own.mock.calls, common.mock.calls]).toEqual([
    [[{ action: 'getClientInfo' }]],
    [[{ action: 'onPause' }], [{}]],
  ]);
});

it('waits for the answer to a call', async () => {
  runOn(Platform.Android);
  const answer = Native.callNativeSync('ask');
  const { callbackId } = JSON.parse(sent[0][1] as string);
  events.get(callbackId)!('yes');
  expect([await answer, events.has(callbackId)]).toEqual(['yes', false]);
});
