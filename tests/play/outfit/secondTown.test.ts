import { expect, it } from 'vitest';
import { starsAt } from '../../../server/world/progress/campaign';
import { videoOn } from '../../../server/world/squad/cards/videos';
import { cardOf } from '../../../server/world/squad/roster';
import { User } from '../../../src/model/User';
import { pageHook } from '../../../src/start/pageHook';
import { shows } from '../harness/findNode';
import { START } from '../harness/intoMatches';
import { finishMatch } from '../harness/match';
import { playGame } from '../harness/playGame';
import { closeRewards } from '../harness/windows';
import { CARD, openCard } from './playing';

// What the squad gains in the second town, by taps alone.

const game = playGame();
const FORWARD = 10;

it('lets the veteran travel once he has won his next stage', async () => {
  await game.enter();
  await game.tap('prefab_topnav/btn_fuben');
  await game.tap('prefab_mission/Mission/mission9');
  for (let tries = 0; tries < 3 && !starsAt(game.veteran, 1009); tries++) {
    await game.tap('prefab_missionDetail/bottom/btnGroup/btn_league');
    await game.tap(START);
    await finishMatch(game);
  }
  await closeRewards(game);
  await game.advance(3);
  await game.tap('prefab_mission/btn_back');
  await game.enterAgain();
  await game.tap('prefab_gotoBrazil/window/btn_close');
  await game.tap('prefab_toparound/left_top/btn_list/btn_gotoBrazil');
  await game.tap('prefab_gotoBrazil/window/btn_goto');
  await game.waitFor(() => User.Instance.dlcVersion === 1 && !shows('prefab_gotoBrazil'));
  await game.advance(3);
  await game.waitFor(pageHook.isTownSeen);
}, 60_000);

it('gives a card a slot for a video', async () => {
  const card = cardOf(game.veteran, FORWARD);
  await openCard(game, card);
  await game.tap(`${CARD}/top/detail/btn_skillVideo`);
  await game.tapText('prefab_videoSelectView/window/btn_equip', '装备');
  await game.waitFor(() => videoOn(game.veteran, card));
  await game.tap(`${CARD}/btn_close`);
});

it("explains the players' form before a league match, and asks for the coach's plan", async () => {
  await game.tap('prefab_topnav/btn_bisai');
  await game.tap('prefab_bisaiEnter/pages/page1/btnMatch');
  await game.tap('match/main/top/btn_challenge');
  await game.tap('prefab_embattle/bot/status/btn_detail');
  expect(game.textOf('prefab_embattle/bot/statusWindow/status1')).toMatch(/[1-9][\d.]*%/);
  await game.tap('prefab_embattle/bot/statusWindow/button');
  await game.tap(START);
  await game.waitFor('prefab_coachskill_window/choose1');
});
