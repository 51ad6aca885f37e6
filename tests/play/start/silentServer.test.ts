import { expect, it, vi } from 'vitest';
import { ActivityManager } from '../../../src/common/activity/ActivityManager';
import { core } from '../../../src/core/core';
import { gcore } from '../../../src/core/gcore';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { Events } from '../../../src/names/Events';
import { pageHook } from '../../../src/start/pageHook';
import { shows } from '../harness/findNode';
import { playGame } from '../harness/playGame';
import { placesOfTown } from '../harness/town';

const game = playGame();

/** The server leaves unanswered what is asked now, until the player taps the wait away. */
async function askInVain(ask: () => void): Promise<void> {
  game.network.delay = 600_000;
  ask();
  await game.advance(0.1);
  game.network.delay = 0;
  for (let taps = 0; taps < 3; taps++) {
    await game.waitFor('Modal/btn_retry', 6);
    await game.tap('Modal/btn_retry');
  }
  await game.advance(0.5);
  expect(shows('Modal')).toBe(false);
}

it('lets in who taps each wait away on a server that takes six seconds for an answer', async () => {
  const reconnected = vi.fn();
  core.message.on(Events.Event_StartReconnect, reconnected);
  for (const field of ['username', 'password']) await game.type(`login/input_${field}/input`, 'veteran');
  game.network.delay = 3000;
  await game.tap('login/btn_login');
  for (let seconds = 0; seconds < 60; seconds++) {
    await game.advance(1);
    if (shows('Modal/btn_retry')) await game.tap('Modal/btn_retry');
  }
  expect([pageHook.isTownSeen(), shows('Modal'), reconnected.mock.calls.length]).toEqual([true, false, 0]);
  game.network.delay = 0;
});

it('leaves a plaza of which the server says nothing by the bar', async () => {
  await askInVain(() => gcore.uiMgr.topNav!.clickUnion());
  await game.tap('prefab_topnav/btn_shequ');
  expect(gcore.uiMgr.getCurPanel()).toBeUndefined();
});

it('keeps the activities, and brings new boxes, when the server no longer tells of them', async () => {
  const boxes = () => placesOfTown().filter(({ path }) => path.includes('streetBox')).length;
  const lying = boxes();
  await askInVain(() => {
    core.message.dispatchEvent(Events.Event_Activity_ManagerRefresh);
    core.message.dispatchEvent(Events.Event_Reconnect);
  });
  expect(ActivityManager.Instance.getActivity(ActivityId.RushMatch)).not.toBeNull();
  game.gm('streetbox', '5');
  await game.waitFor(() => boxes() > lying);
});
