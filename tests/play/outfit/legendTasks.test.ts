import { expect, it } from 'vitest';
import { legendStories } from '../../../content/catalogue/squad/legends';
import { counted, type Deed } from '../../../server/world/progress/counters';
import { findNumber } from '../../../server/world/squad/outfit/numberSkills';
import { cardOf } from '../../../server/world/squad/roster';
import { gcore } from '../../../src/core/gcore';
import { Button } from '../../../src/engine/widgets/Button';
import { LegendState } from '../../../src/names/squad/legend';
import { shows } from '../harness/findNode';
import { finishMatch } from '../harness/match';
import { playGame } from '../harness/playGame';
import { closeRewards } from '../harness/windows';
import { CARD, openCard, SQUAD } from './playing';

const game = playGame();
const TEN = 4010;
const CHAIN = 'prefab_clothchaunqiDetail/window/chuanqi';
const NEXT = `${CHAIN}/content/prefab_clothchuanqitask/btn_next`;
/** The stages of a chapter that are whole matches, as often as a day allows them. */
const MATCHES = [3, 6, 9, 3, 6, 9, 3, 6, 9, 3, 6, 3, 6];

async function openLegend(): Promise<void> {
  await game.tap('prefab_role/btnGroup/btn_qiuyi');
  await game.tap('prefab_clothTotalView/window/ItemList/view/content/0/sprite_cloth');
}

it('lets a number be crowned whose tasks have been done by play', async () => {
  const QUIZ = `${CHAIN}/content/prefab_chuanqianswer`;
  await game.enter();
  await game.tap(SQUAD);
  await openLegend();
  await game.tap(`${CHAIN}/btn_all`);
  for (const [, [right]] of legendStories[TEN]!.questions) {
    await game.tapText(`${QUIZ}/xuanze`, right!);
    await game.tap(`${QUIZ}/btn_next`);
    await game.waitFor(`${QUIZ}/rich_tip`);
    await game.tap(`${QUIZ}/btn_next`);
  }
  expect((await game.waitFor(NEXT)).get(Button)!.interactable).toBe(false);
  gcore.uiMgr.closeAllDialog();

  const account = game.veteran;
  const legend = () => findNumber(account, TEN)!.legend!;
  const done = (deed: Deed) => counted(account, deed, legend().tasksSince);
  const hasPlayedEnough = () => done('matchWon') >= 10 && done('goalScored') >= 20;
  await game.tap('prefab_topnav/btn_fuben');
  for (let back = 0; back < 5; back++) {
    await game.advance(1);
    await game.tap('prefab_mission/btnLast');
  }
  for (const place of MATCHES) {
    if (hasPlayedEnough()) break;
    await game.advance(1);
    await game.tap(`prefab_mission/Mission/mission${place}`);
    await game.tap('prefab_missionDetail/bottom/btnGroup/btn_league');
    await game.tap('prefab_embattle/bot/menu/btn_start');
    await finishMatch(game);
    await game.advance(1);
    if (shows('DropReward')) await closeRewards(game);
    if (shows('prefab_missionDetail')) await game.tap('prefab_missionDetail/btn_back');
  }
  for (const id of [1, 2, 10]) {
    await openCard(game, cardOf(account, id));
    await game.tap(`${CARD}/top/detail/equip/bar/btn_upLv`);
    await game.advance(4);
    await game.tap(`${CARD}/btn_close`);
  }

  await openLegend();
  await game.tap(NEXT);
  await game.waitFor(() => legend().state === LegendState.coronation);
}, 120_000);
