import { expect, it } from 'vitest';
import { outcomeOf } from '../../../server/features/quiz/matches';
import { publicChat } from '../../../server/world/society/publicChat';
import { HOUR } from '../../../server/world/time/periods';
import { EditBox } from '../../../src/engine/widgets/EditBox';
import type { QuizInfo } from '../../../src/features/guess/records';
import { GameModule } from '../../../src/names/GameModule';
import { ShareType } from '../../../src/names/society/chat';
import { Actions, Network } from '../../../src/net/Network';
import { findNode } from '../harness/findNode';
import { playGame } from '../harness/playGame';
import { answerYes, closeRewards, toastText } from '../harness/windows';

const game = playGame();
const WINDOW = 'prefab_guess/window';
const [MATCHES, TICKETS] = [`${WINDOW}/match`, `${WINDOW}/guess`];
const SIDES = ['left', 'mid', 'right'];
let info: QuizInfo;
let paid: number;

const balance = (counter: number) => Number(game.textOf(`${WINDOW}/res${counter}/label_num`));
const stakeOn = (page: string) => findNode(`${page}/bot/stake/input`)?.get(EditBox)?.text;

/** Cells are recycled, and lie in any order. */
async function rowOf(page: string, index: number): Promise<string> {
  const cells = () => findNode(`${page}/table/view/content`)!.children.filter(cell => cell.activeInHierarchy);
  await game.waitFor(() => cells().length > index);
  const cell = cells().sort((a, b) => b.y - a.y)[index];
  for (const other of cell.parent!.children) other.name = other === cell ? 'wanted' : 'other';
  return cell.path;
}

const pick = async (page: string, index: number, outcome: number) =>
  game.tap(`${await rowOf(page, index)}/btn_${SIDES[outcome]}`);

async function openTickets(): Promise<void> {
  await game.tap(`${WINDOW}/menu/btn_guess`);
  await game.waitFor(`${TICKETS}/list`);
}

it('combines picks, keeps the stake within the cap, and places the ticket', async () => {
  await game.enter();
  Network.Instance.send(Actions.QuizGetInfo, ({ data }) => {
    info = data;
  });
  await game.waitFor(() => info);
  await game.open('prefab_guess', GameModule.Guess, info);
  await game.waitFor(`${MATCHES}/bot/btn_none`);
  await pick(MATCHES, 0, 1);
  await pick(MATCHES, 0, 0);
  await pick(MATCHES, 1, 2);
  expect(game.textOf(`${MATCHES}/bot/label_odds`)).toContain(
    (info.quiz[0].bwins[0] * info.quiz[1].bwins[2]).toFixed(2),
  );
  await game.tap(`${MATCHES}/bot/btn_play`);
  expect(await toastText(game)).toBe('请输入竞猜数量');

  for (const [typed, stake] of [
    ['9999999', '10000'],
    ['-5', '0'],
    ['abc', '0'],
    ['250x', '250'],
  ]) {
    await game.type(`${MATCHES}/bot/stake/input`, typed);
    expect(stakeOn(MATCHES)).toBe(stake);
  }
  await game.tap(`${MATCHES}/bot/stake/btn_add`);
  await game.tap(`${MATCHES}/bot/btn_play`);
  await game.waitFor(`${MATCHES}/bot/btn_none`);
  expect(balance(1)).toBe(10_000 - 350);
  await game.waitFor(`${WINDOW}/menu/btn_guess/redTip`);
});

it('changes a ticket, forgets what was not confirmed, and cancels it', async () => {
  const CHANGE = `${TICKETS}/change`;
  const openNewest = async () => game.tap(`${await rowOf(`${TICKETS}/list`, 0)}/label_win`);
  await openTickets();
  await openNewest();
  await pick(CHANGE, 1, 2);
  await game.tap(`${CHANGE}/btn_back`);
  await openNewest();
  expect(game.textOf(`${CHANGE}/bot/label_count`)).toBe('已选2场');
  await pick(CHANGE, 1, 2);
  await game.tap(`${CHANGE}/bot/stake/btn_reduce`);
  await game.tap(`${CHANGE}/bot/btn_play`);
  await game.waitFor(`${TICKETS}/list`);
  expect(balance(1)).toBe(10_000 - 250);

  await openNewest();
  expect(game.textOf(`${CHANGE}/bot/label_count`)).toBe('已选1场');
  await game.tap(`${CHANGE}/bot/btn_clear`);
  await answerYes(game);
  await game.waitFor(() => balance(1) === 10_000);
  expect(game.textOf(`${TICKETS}/list/label_title`)).toBe('待开奖的竞猜单：0张');
});

it('pays a ticket by its odds, shows its result, and shares it', async () => {
  const [{ id, bwins, matchTime }] = info.quiz;
  const outcome = outcomeOf(id, matchTime + HOUR)!;
  paid = Math.round(100 * bwins[outcome]);
  await game.tap(`${WINDOW}/menu/btn_match`);
  await pick(MATCHES, 0, outcome);
  await game.type(`${MATCHES}/bot/stake/input`, '100');
  await game.tap(`${MATCHES}/bot/btn_play`);
  await game.waitFor(`${MATCHES}/bot/btn_none`);
  await toastText(game);
  game.server.world.moveClock(HOUR);

  await openTickets();
  await game.tap(`${await rowOf(`${TICKETS}/list`, 0)}/btn_share`);
  expect(await toastText(game)).toBe('分享成功');
  await game.tap(`${await rowOf(`${TICKETS}/list`, 0)}/label_win`);
  await game.waitFor(`${await rowOf(`${TICKETS}/open`, 0)}/sprite_result`);

  const message = game.server.world.run(() =>
    publicChat(game.server.world.shared)
      .messages.filter(({ shareType }) => shareType === ShareType.guess)
      .at(-1),
  );
  await game.open('prefab_share_guess', GameModule.Share_Guess, message);
  await game.waitForText('prefab_share_guess/window/table', info.quiz[0].host);
  await game.tap('prefab_share_guess/window/btn_close');
});

it('sells for points, and ranks the winner', async () => {
  const before = balance(2);
  await game.tap(`${WINDOW}/menu/btn_shop`);
  await game.tapText(`${WINDOW}/shop`, '欧元');
  expect(game.textOf(`${WINDOW}/res1`)).toBeUndefined();
  await game.tap('prefab_buyDetail/window/buttons/btn_buy');
  await closeRewards(game);
  await game.waitFor(() => balance(2) === before + paid - 500);

  await game.tap(`${WINDOW}/menu/btn_rank`);
  await game.tap(`${WINDOW}/rank/own/head`);
  expect(await toastText(game)).toBe('这是你自己');
  expect(Number(game.textOf(`${WINDOW}/rank/own/label_sort`))).toBeGreaterThan(3);
});
