import { beforeEach, expect, it } from 'vitest';
import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { core } from '../../core/core';
import { StorageManager } from '../../core/storage/StorageManager';
import { setPlatform } from '../../engine/platform/current';
import { HeadlessPlatform } from '../../engine/platform/HeadlessPlatform';
import { VirtualClock } from '../../engine/platform/VirtualClock';
import { SubscribeType } from '../../names/hosts/host';
import { SubcribeData } from './SubcribeData';

const DAY = 86_400_000;
let clock: VirtualClock;

beforeEach(() => {
  clock = new VirtualClock();
  setPlatform(new HeadlessPlatform({ clock }));
  core.storage = new StorageManager(false);
  Object.assign(Config, { instance: { platform: Platform.Wechat } });
});

const start = () => {
  const data = new SubcribeData();
  data.init();
  return data;
};

it('asks once a day for each kind, and no more after two refusals, until a start on another day', () => {
  const data = start();
  data.recordHasShow(SubscribeType.Energy);
  const may = (asked: SubcribeData) =>
    [SubscribeType.Energy, SubscribeType.Activity].map(kind => asked.canSubcribe(kind));
  expect([may(data), may(start())]).toEqual([
    [false, true],
    [false, true],
  ]);
  data.recordRefuseCount();
  data.recordRefuseCount();
  expect([may(data), may(start())]).toEqual([
    [false, false],
    [false, false],
  ]);
  clock.advance(DAY);
  expect([may(data), may(start())]).toEqual([
    [false, false],
    [true, true],
  ]);
});
