import { beforeAll, expect, it } from 'vitest';
import { ActivityManager } from '../../../src/common/activity/ActivityManager';
import { core } from '../../../src/core/core';
import { gcore } from '../../../src/core/gcore';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { Events } from '../../../src/names/Events';
import { shows } from '../harness/findNode';
import { playGame } from '../harness/playGame';
import { placesOfTown } from '../harness/town';

const game = playGame();
beforeAll(() => game.enter());

/** The server leaves unanswered what is asked now, until the player taps the wait away. */
async function askInVain(ask: () => void): Promise<void> {
  game.network.delay = 600_000;
  ask();
  for (let seconds = 0; seconds < 20; seconds++) {
    if (seconds === 11) game.network.delay = 0;
    await game.advance(1);
    if (shows('Modal/btn_retry')) await game.tap('Modal/btn_retry');
  }
  expect(shows('Modal')).toBe(false);
}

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
