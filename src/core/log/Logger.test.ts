/*
 * Checks the log by what reaches the console spies, the ring, the error callbacks and a desktop
 * shell. `Logger` is all static, so the tests share its state: each starts at level Info, without
 * colour and with an empty ring, and the recorded calls are cleared after it.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { installLogHooks, type LogPage } from './installLogHooks';
import { Logger, LogLevel } from './Logger';

const out = vi.spyOn(console, 'log').mockImplementation(() => {});
const err = vi.spyOn(console, 'error').mockImplementation(() => {});
const callback = vi.fn();

beforeEach(() => {
  Logger.LogLevel = LogLevel.Info;
  Logger.showColor = false;
  Logger.logList.length = 0;
  Logger.addErrorLogCallback(callback);
});
afterEach(() => {
  Logger.removeErrorLogCallback(callback);
  vi.clearAllMocks();
});

it('writes date, level, tag and message', () => {
  Logger.tag('eventMgr', 'a{}', 1);
  expect(out.mock.calls[0][0]).toMatch(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d,\d{3}#INFO#eventMgr#a1$/);
});

// At Warn the ring takes no ordinary lines: the warning is printed but not remembered, while the
// error is both.
it('drops lines below the level and keeps only errors in the ring from Warn up', () => {
  Logger.LogLevel = LogLevel.Warn;
  Logger.info('no');
  Logger.warn('seen');
  Logger.error('kept');
  expect(out).toHaveBeenCalledTimes(1);
  expect(Logger.logList).toHaveLength(1);
  expect(Logger.logList[0]).toMatch(/ : kept$/);
});

// A line is dropped only when more than 500 are held before a push, so the ring settles at 501:
// pushing 501 drops 0.
it('keeps the newest 501 lines', () => {
  for (let i = 0; i < 502; i++) Logger.info('{}', i);
  expect(Logger.logList).toHaveLength(501);
  expect(Logger.logList[0]).toMatch(/ : 1$/);
});

it('calls back only for errors that come with an object, and survives a callback that throws', () => {
  const broken = () => {
    throw new Error('broken');
  };
  Logger.addErrorLogCallback(broken);
  Logger.error('text only {}', 1);
  expect(callback).not.toHaveBeenCalled();
  Logger.error(new Error('reason'), 'task {}', 7);
  expect(callback).toHaveBeenCalledExactlyOnceWith('task 7', expect.stringMatching(/^reason\n\s*at /));
  // `afterEach` removes only `callback`; left in the list, this one would throw in later tests
  // too.
  Logger.removeErrorLogCallback(broken);
});

// The limit counts calls, not the message in front. A shortened line also loses its last
// character, here the closing bracket; a line without the folder keeps even its indent.
it('shortens stack lines to what follows the last source folder', () => {
  const error = new Error('m');
  error.stack = 'Error: m\n    at f (http://h/assets/a/assets/b.js:1:2)\n    at g (x.js:3:4)';
  expect(Logger.stack(10, error)).toBe('m\nat b.js:1:2\n    at g (x.js:3:4)');
  expect(Logger.stack(1, error)).toBe('m\nat b.js:1:2');
});

// `uncaught` passes by both the level and the ring, hence two console errors and an empty list.
it('reports what nobody caught, whatever the level', () => {
  Logger.LogLevel = LogLevel.Fatal;
  const page = new EventTarget() as unknown as LogPage & EventTarget;
  installLogHooks(page);
  page.__errorHandler?.('boom', 'a.js', 12, 1, undefined);
  page.dispatchEvent(Object.assign(new Event('unhandledrejection'), { reason: new Error('late') }));
  expect(callback.mock.calls).toEqual([
    ['uncatchError#12#boom', ''],
    ['unhandledrejection#0#late', ''],
  ]);
  expect(err).toHaveBeenCalledTimes(2);
  expect(Logger.logList).toHaveLength(0);
});

it('tells the desktop shell of every line, and of what others write to the console', () => {
  const told: unknown[][] = [];
  const write = console.log;
  const desktopShell = { send: (...values: unknown[]) => void told.push(values) };
  installLogHooks({ addEventListener: () => {}, desktopShell });
  // Told twice: by the log itself, then by the wrapped `console.log` that it prints through.
  Logger.warn('a{}', 1);
  console.log('raw', 2);
  console.log = write;
  Logger.shell = undefined;
  expect(told.map(([channel, ...rest]) => [channel, ...rest.slice(-2)])).toEqual([
    ['e_log', 'WARN', 'a1'],
    ['e_log_raw', expect.any(String), expect.stringMatching(/#WARN#a1$/)],
    ['e_log_raw', 'raw', 2],
  ]);
  expect(out).toHaveBeenCalledTimes(2);
});
