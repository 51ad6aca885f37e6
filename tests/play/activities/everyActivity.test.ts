import { beforeAll, describe, expect, it, vi } from 'vitest';
import { activityIds, forceActivity } from '../../../server/world/activities/registry';
import { ActivityManager } from '../../../src/common/activity/ActivityManager';
import { gcore } from '../../../src/core/gcore';
import { Node } from '../../../src/engine/scene/Node';
import { reachableSpot } from '../../../src/engine/testing/finger';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { EVENT_POOLS } from '../../../src/names/squad/draws';
import type { ActionRecord } from '../../../src/net/actions/ActionRecord';
import { Actions, Network } from '../../../src/net/Network';
import { shows } from '../harness/findNode';
import { play } from '../harness/moves';
import { playGame } from '../harness/playGame';
import { closeAllRewards } from '../harness/windows';
import type { ActivityCase } from './ActivityCase';
import { allCases, families } from './allCases';
import { holdings, startAlone } from './playing';

/** They have no windows of their own, but are parts of the draw screens and the shops. */
const PLAYED_ELSEWHERE = [
  ...EVENT_POOLS.map(([id]) => id),
  ...[ActivityId.BrazilPreActivity, ActivityId.JustarPreActivity, ActivityId.BazhuDrop],
  ...[ActivityId.EquipSpecDrop, ActivityId.EquipSpecDrop2, ActivityId.EquipSpecDrop3, ActivityId.EquipSpecDrop4],
  ...[ActivityId.Tequan, ActivityId.weekcard, ActivityId.jinzhuanjijin],
];

const LAG_MS = 40;
const TAKING = /@(getReward|buy|draw|call|doneTask|createOrder)/;

const game = playGame();
const sentAgain: string[] = [];
const hasDot = (id: ActivityId) => ActivityManager.Instance.getActivityTip(id);

/** Each tap that sends a request is followed by a second one before the reply, which must send nothing. */
function tapTwice(): void {
  const { tap } = game.finger;
  const requests = vi.spyOn(Network.Instance.connMgr, 'sendRequest');
  const sent = () => requests.mock.calls.map(([{ command }]) => command).filter(name => TAKING.test(name));
  game.finger.tap = (target, seconds) => {
    const spot = target instanceof Node ? reachableSpot(target) : undefined;
    requests.mockClear();
    game.network.delay = LAG_MS;
    tap(target, seconds);
    const first = sent();
    if (spot && first.length > 0) tap(spot);
    sentAgain.push(...sent().slice(first.length));
    if (requests.mock.calls.length > 0) game.finger.play((4 * LAG_MS) / 1000);
    game.network.delay = 0;
  };
}

async function stateOfReply({ id, again }: ActivityCase): Promise<number> {
  const [action, ...values] = Array.isArray(again) ? again : [Actions.ActivityGetReward, id, again];
  const states: number[] = [];
  Network.Instance.sendWithDirectCallback(action as ActionRecord, ({ state }) => states.push(state), ...values);
  await game.waitFor(() => states.length > 0);
  return states[0]!;
}

beforeAll(async () => {
  await game.enter();
  game.dropPayPoints();
  tapTwice();
});

it('has a case for every activity', () => {
  const played = [...allCases.map(({ id }) => id), ...PLAYED_ELSEWHERE];
  expect(activityIds().flatMap(id => (played.includes(id) ? [] : ActivityId[id]))).toEqual([]);
});

describe.each(Object.entries(families))('%s', (_file, cases) => {
  it.each(cases.map(row => [ActivityId[row.id], row] as const))('%s is played to its end', async (_name, row) => {
    const { id, way, window, afterwards } = row;
    await startAlone(game, id, ...(row.with ?? []));
    game.change(account => row.progress?.(account));
    const before = holdings(game);
    await game.advance(1);
    expect(hasDot(id)).toBe(row.hasDot);

    await play(game, way);
    await game.waitFor(window);
    await game.advance(0.5);
    await play(game, row.take);
    if (!row.givesNothing && !row.showsRewardsItself) await game.waitFor('DropReward');
    await closeAllRewards(game);
    await game.advance(1);
    if (!row.givesNothing) expect(holdings(game)).not.toEqual(before);
    expect(hasDot(id)).toBe(false);
    expect(sentAgain.splice(0)).toEqual([]);
    if (afterwards === 'closes') expect(shows(window)).toBe(false);
    else expect(game.textOf(`${window}/${afterwards[0]}`)).toMatch(afterwards[1]);

    const after = holdings(game);
    expect(await stateOfReply(row)).toBe(0);
    expect(holdings(game)).toEqual(after);

    game.change(account => forceActivity(account, id, 'stop'));
    await game.advance(1);
    if (row.outlasts) return;
    gcore.uiMgr.closeAllDialog();
    await play(
      game,
      way.slice(0, -1).filter(move => typeof move === 'string' && shows(move)),
    );
    await game.advance(0.5);
    const entrance = way.at(-1);
    if (typeof entrance === 'string') expect(shows(entrance)).toBe(false);
  });
});
