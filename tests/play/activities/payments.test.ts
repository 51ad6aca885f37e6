import { afterEach, beforeAll, expect, it, vi } from 'vitest';
import type { Activity } from '../../../server/world/activities/Activity';
import { activityOf, listedRun } from '../../../server/world/activities/registry';
import { ActivityId as Id } from '../../../src/names/activities/ActivityId';
import { GameModule as Module } from '../../../src/names/GameModule';
import { Pay } from '../../../src/platform/pay/Pay';
import { playGame } from '../harness/playGame';
import { startAlone } from './playing';

const game = playGame();

beforeAll(async () => {
  await game.enter();
  game.dropPayPoints();
});

afterEach(() => void vi.restoreAllMocks());

/** Packs as servers describe them to whom a pack with an offer costs money, and any other nothing. */
function withoutPayType(activity: Activity): Activity['info'] {
  const info = activity.info.bind(activity);
  return (run, param) => {
    const answer = structuredClone(info(run, param)) as { packList: { payType?: unknown }[] };
    for (const pack of answer.packList) delete pack.payType;
    return answer;
  };
}

const FESTIVALS: string[] = [Module.Activity_Valentine, Module.Activity_Women];

it.each([
  ['fetches again', Id.ValentinePack, 'charge/prefab_valentine_charge', Module.Activity_Valentine],
  ['fetches again', Id.WomenCharge, 'charge/prefab_women_charge', Module.Activity_Women],
  ['fetches again', Id.ValentineSendGift, 'gift/prefab_valentine', Module.Activity_Valentine],
  ['fetches again', Id.QiuDuiChongXin, 'prefab_qiuduichongxin', Module.Activity_Qiuduichongxin],
  ['fetches again', Id.WordQiuWang, 'prefab_wordqiuwang', Module.Activity_Wordqiuwang],
  ['stays as it is', Id.LianGou, 'prefab_liangou', Module.Activity_Liangou],
])('after a payment that brings nothing %s: %i in %s', async (what, id, path, module) => {
  await startAlone(game, id);
  const activity = game.change(account => activityOf(listedRun(account, id)));
  const plain = withoutPayType(activity);
  if (FESTIVALS.includes(module)) vi.spyOn(activity, 'info').mockImplementation(plain);
  await game.advance(1);
  await game.open(path, module);
  await game.advance(1);
  const pay = vi.spyOn(Pay.Instance, 'pay').mockImplementation((_offer, onPaid) => onPaid?.({}));
  const asked = vi.spyOn(activity, 'info').mockClear();
  const window = path.split('/').at(-1)!;
  await game.tapText(window, /¥\d+|\d+元/.exec(game.textOf(window)!)![0]);
  await game.advance(1);
  expect(pay).toHaveBeenCalledOnce();
  expect(asked.mock.calls.length > 0).toBe(what === 'fetches again');
});
