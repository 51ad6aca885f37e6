import { afterEach, beforeAll, expect, it, type MockInstance, vi } from 'vitest';
import { refuse } from '../../../server/net/Refusal';
import { activityOf, listedRun } from '../../../server/world/activities/registry';
import { DAY } from '../../../server/world/time/periods';
import { director } from '../../../src/engine/scene/Director';
import { reachableSpot } from '../../../src/engine/testing/finger';
import { Button } from '../../../src/engine/widgets/Button';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { Network } from '../../../src/net/Network';
import { shows } from '../harness/findNode';
import { type Move, play } from '../harness/moves';
import { playGame } from '../harness/playGame';
import { closeAllRewards } from '../harness/windows';
import { allCases } from './allCases';
import { startAlone } from './playing';

/** They ask for no details of their activity. */
const WITHOUT_DETAILS = [ActivityId.Cloth, ActivityId.OverLord];

const game = playGame();
let requests: MockInstance;
const spies: MockInstance[] = [];

beforeAll(async () => {
  await game.enter();
  game.dropPayPoints();
  requests = vi.spyOn(Network.Instance.connMgr, 'sendRequest');
});

afterEach(() => {
  for (const spy of spies.splice(0)) spy.mockRestore();
});

/** Whether a finger reaches something that closes the topmost window. */
const hasWayOut = () =>
  director.scene
    .getAllBelow(Button)
    .some(
      ({ node }) =>
        /\/(btn_?close|btn_?back|result\/sprite_mask)$/i.test(node.path) &&
        node.activeInHierarchy &&
        reachableSpot(node),
    );

/** Once all has come to rest, nothing more is asked about activities. */
async function expectQuiet(): Promise<void> {
  await game.advance(2);
  requests.mockClear();
  await game.advance(2);
  expect(requests.mock.calls.map(([{ command }]) => command).filter(name => /^activity@/.test(name))).toEqual([]);
}

/** Plays until the server is asked that. A move may still wait for what would have followed a usual answer. */
async function playUntil(asked: MockInstance, moves: Move[]): Promise<void> {
  for (const move of moves) {
    if (asked.mock.calls.length > 0) return;
    await play(game, [move]).catch(error => {
      if (asked.mock.calls.length === 0) throw error;
    });
  }
}

it.each(allCases.map(row => [ActivityId[row.id], row] as const))(
  '%s outlasts a refusal, an empty reward and the turn of the day',
  async (_name, row) => {
    const { id, way, window } = row;
    await startAlone(game, id, ...(row.with ?? []));
    game.change(account => row.progress?.(account));
    const activity = game.change(account => activityOf(listedRun(account, id)));
    const info = vi.spyOn(activity, 'info').mockImplementation(() => refuse('稍后再试'));
    const claim = activity.getReward && vi.spyOn(activity, 'getReward').mockReturnValue([]);
    spies.push(info, ...(claim ? [claim] : []));
    await game.advance(1);

    if (!WITHOUT_DETAILS.includes(id)) {
      await playUntil(info, [...way, ...(row.outlasts ? row.take : [])]);
      await game.waitFor(() => info.mock.calls.length > 0);
      await expectQuiet();
      if (shows(window)) expect(hasWayOut()).toBe(true);
    }

    info.mockRestore();
    await startAlone(game, id, ...(row.with ?? []));
    game.change(account => row.progress?.(account));
    await game.advance(1);
    await play(game, way);
    await game.waitFor(window);
    await game.advance(0.5);
    if (claim) await playUntil(claim, row.take);
    await expectQuiet();

    const wasOpen = shows(window);
    game.server.world.moveClock(DAY);
    await expectQuiet();
    expect(shows(window)).toBe(wasOpen);
    await closeAllRewards(game);
    expect(hasWayOut()).toBe(wasOpen);
  },
);
