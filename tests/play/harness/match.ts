import { BattleManager } from '../../../src/common/battle/BattleManager';
import type { Battle } from '../../../src/match/Battle';
import type { BattleEngine } from '../../../src/match/BattleEngine';
import { BattleLine } from '../../../src/names/match/BattleConst';
import { shows } from './findNode';
import type { Game } from './Game';

const CHOICE = 'prefab_battle_qte';
export const SKIP = 'prefab_battle_zhanshu/bot/btn_jump';
const REST = 'prefab_battle_zhanshu/mid/middlerest';
const SECOND_HALF = `${REST}/btn_xiabanchang`;
const RESULT = 'prefab_battle_result';
const CLOSE = `${RESULT}/label_close`;
/** What a player who follows a guide presses to get through a match. */
export const IN_MATCH = [
  'prefab_common_trigger_tip/dialog/btn_ok',
  `${CHOICE}/right`,
  SECOND_HALF,
  'prefab_embattle/bot/menu/btn_next',
  CLOSE,
];
/** Seconds of game time that no match outlasts. */
const LONGEST = 600;

/** The buttons of the choice panel: the two options, the player's skill, and his partner's. */
export type Option = 'left' | 'mid' | 'right' | 'mingrentang';

/** How a test plays. */
export interface Play {
  /** The button to tap at each choice; the left one where this is absent, or where the button does nothing. */
  choose?: (battle: BattleEngine) => Option;
  /** Stops before the result. */
  until?: (battle: BattleEngine) => unknown;
}

/** The match that is on the screen. */
export const runningMatch = (): BattleEngine | undefined =>
  (BattleManager.Instance.battle as Battle | undefined)?.battle;

/** Waits for the match that has been asked for. */
export const openedMatch = async (game: Game): Promise<BattleEngine> => (await game.waitFor(runningMatch))!;

/** Plays the match as a user would, until its result shows or it has closed. */
export async function playMatch(game: Game, { choose = () => 'left', until }: Play = {}): Promise<BattleEngine> {
  const battle = await openedMatch(game);
  const { blackBoard } = battle;
  const isOver = () => !battle.isValid || shows(RESULT) || until?.(battle);
  const isMyRest = () => blackBoard.inMiddleRest && !blackBoard.isViewer && shows(SECOND_HALF);
  const isMyChoice = () => blackBoard.qteOpenFinish && !blackBoard.isViewer && !blackBoard.auto;
  while (!isOver()) {
    await game.waitFor(() => isOver() || isMyChoice() || isMyRest(), LONGEST);
    if (isOver()) break;
    if (isMyChoice()) {
      const wanted = `${CHOICE}/${choose(battle)}`;
      // One that the server has made before the user came back is gone at once.
      await game.advance(0.1);
      if (isMyChoice() && shows(wanted)) await game.tap(wanted);
      if (isMyChoice()) await game.tap(`${CHOICE}/left`);
    } else {
      await game.tap(SECOND_HALF);
      await game.waitFor(() => !blackBoard.inMiddleRest, LONGEST);
    }
  }
  return battle;
}

/** Plays up to half time and replaces a forward. Answers the names of the user's players who have come on for the second half. */
export async function substituteAtHalfTime(game: Game): Promise<string[]> {
  const { field, isGuest } = await playMatch(game, { until: ({ blackBoard }) => blackBoard.inMiddleRest });
  const players = () => [...(isGuest ? field.right : field.left).values()].map(({ data }) => data);
  const starters = players().map(({ name }) => name);
  const { line, x } = players().find(({ line }) => line === BattleLine.foward)!;
  await game.tap(`${REST}/btn_changerole`);
  await game.tap(`prefab_embattle/mid/blue_${line}_${x}`);
  // The first on offer is a second card of the same player.
  await game.tap('prefab_embattle_change/table_view/view/content/1');
  await game.waitForText('prefab_embattle/bot/user_info/label_change_times', '2');
  await game.tap('prefab_embattle/bot/menu/btn_next');
  await game.waitFor('prefab_battle_changerole', LONGEST);
  return players()
    .map(({ name }) => name)
    .filter(name => !starters.includes(name));
}

/** Gets to the result by the shortest way: the skip button where there is one, else by playing. */
export async function skipMatch(game: Game): Promise<BattleEngine> {
  await playMatch(game, { until: () => shows(SKIP) });
  if (shows(SKIP) && !shows(RESULT)) await game.tap(SKIP);
  return playMatch(game);
}

/** Taps the result away, and waits until the match has closed. */
export async function leaveMatch(game: Game): Promise<void> {
  const battle = runningMatch();
  await game.waitFor(CLOSE);
  await game.tap(CLOSE);
  await game.waitFor(() => !battle?.isValid);
}

/** For features that only need their match to be over. */
export async function finishMatch(game: Game): Promise<BattleEngine> {
  const battle = await skipMatch(game);
  if (battle.isValid) await leaveMatch(game);
  return battle;
}
