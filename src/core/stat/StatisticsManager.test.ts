import { beforeEach, expect, it, vi } from 'vitest';
import { DataAsset } from '../../engine/assets/DataAsset';
import { setPlatform } from '../../engine/platform/current';
import { HeadlessPlatform } from '../../engine/platform/HeadlessPlatform';
import { Events } from '../../names/Events';
import type { LoadManager, LoadRequest } from '../assets/LoadManager';
import { GameConfig } from '../config/GameConfig';
import { core } from '../core';
import { MessageManager } from '../events/MessageManager';
import { gcore } from '../gcore';
import { Logger } from '../log/Logger';
import { TaskScheduler } from '../scheduler/TaskScheduler';
import { slots } from '../slots';
import { StatisticsManager } from './StatisticsManager';

for (const kind of ['log', 'error'] as const) vi.spyOn(console, kind).mockImplementation(() => {});

let host: HeadlessPlatform;
let lines: string[];
let posts: Record<string, string>[];
let loadConfig: (data: unknown) => void;

const ON = { enableReport: true, reportUrl: 'http://r/{}?m=', reportErrorUrl: 'http://e/', channelId: 'ch' };

beforeEach(() => {
  // Own lists for each test: managers of earlier ones still hear of errors.
  const [ownLines, ownPosts]: [string[], Record<string, string>[]] = [[], []];
  lines = ownLines;
  posts = ownPosts;
  host = new HeadlessPlatform();
  host.storage.set('deviceId', 'dev');
  setPlatform(host);
  core.scheduler = new TaskScheduler();
  core.message = new MessageManager();
  core.loader = {
    load: ({ path, onComplete }: LoadRequest) => {
      loadConfig = data => onComplete?.(new DataAsset('json', 'res-config', path ?? '', data));
    },
  } as unknown as LoadManager;
  slots.player = () => ({ userId: 'u1', playerId: 'p1', playerName: '小明' });
  gcore.config = new GameConfig();
  gcore.statMgr = new StatisticsManager({
    get: url => ownLines.push(decodeURIComponent(url.replace('http://r/football?m=', ''))),
    post: (_, fields) => ownPosts.push(fields),
  });
  gcore.statMgr.init();
});

const events = () =>
  lines.map(line =>
    line
      .split('#')
      .filter((_, i) => i === 1 || i > 8)
      .join('#'),
  );

it('sends nothing and counts nothing unless the configuration wants it', () => {
  loadConfig({ ...ON, enableReport: undefined });
  gcore.statMgr!.report('x');
  Logger.error(new Error('bad'), 'text');
  expect([lines, posts, host.storage.get('open_num')]).toEqual([[], [], null]);
});

it('sends the waiting start as the first of this device, then plain ones', () => {
  loadConfig(ON);
  expect(lines[1]).toBe('ch#open#dev###0#u1#p1#小明');
  gcore.statMgr!.reportOpen();
  expect(events()).toEqual(['firstOpen', 'open', 'open']);
  expect(host.storage.get('open_num')).toBe('2');
});

it('sends three errors a second at most', () => {
  loadConfig(ON);
  for (let i = 0; i < 4; i++) Logger.error(new Error('bad'), ' task #{} ', i);
  expect(posts).toHaveLength(3);
  expect(Object.keys(posts[0])).toEqual(['game', 'log', 'errorStack']);
  expect(decodeURIComponent(posts[0].log)).toMatch(/#error#.*#task #0$/);
  expect(decodeURIComponent(posts[0].errorStack)).toMatch(/^\n\[Error Start\]bad\n.*\n\[Error End\]$/s);
  for (let frame = 0; frame < 61; frame++) core.scheduler.update(1 / 60);
  Logger.error(new Error('bad'), 'again');
  expect(posts).toHaveLength(4);
});

it('reports reply times after a quiet minute', () => {
  loadConfig(ON);
  lines.length = 0;
  const { statMgr } = gcore;
  for (const [id, time] of [900, 120, 45, 6000].entries()) {
    statMgr!.recordSendRequest(id);
    host.clock.advance(time);
    statMgr!.recordReturnRequest(id);
  }
  host.clock.advance(60000);
  statMgr!.recordSendRequest(9);
  expect(events()).toEqual(['networkCostTime#355#45#900']);
});

it('reports every minute how fast frames are drawn', () => {
  loadConfig(ON);
  lines.length = 0;
  for (let frame = 0; frame < 60 * 62; frame++) core.scheduler.update(1 / 60);
  expect(events()).toHaveLength(1);
  expect(events()[0]).toMatch(/^fps#6[01](\.\d)?#6[01]$/);
});

it('hears of the background after scene changes', () => {
  loadConfig(ON);
  lines.length = 0;
  core.message.clear();
  core.message.dispatchEvent(Events.Event_EnterBackground);
  expect(events()).toContain('touchHome');
});
