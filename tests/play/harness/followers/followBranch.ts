import { vi } from 'vitest';
import { touchTargets } from '../../../../src/engine/input/touchTargets';
import type { Node } from '../../../../src/engine/scene/Node';
import { BranchGuideManager } from '../../../../src/guide/branch/BranchGuideManager';
import { RunningGuide } from '../../../../src/guide/branch/RunningGuide';
import { describePath, shown } from '../findNode';
import type { Game } from '../Game';
import { runningMatch } from '../match';
import { BESIDE } from '../windows';

/** Seconds between two looks of a player who follows a guide. */
export const LOOK_EVERY = 0.3;
/** Looks at one and the same step after which the player is stuck. */
const PATIENCE = 100;
/** What waits for a tap anywhere. */
const TAPPED_AWAY =
  /guide_dialog|btn_fullscreen|full_screen_mask|DropReward|prefab_drop_?comm|popWindow|structure|finishcoffee|clothupbreak/i;

/** Whether the finger has reached it. */
function tryTap(game: Game, node: Node): boolean {
  try {
    game.finger.tap(node);
    return true;
  } catch {
    return false;
  }
}

/** One look at the screen: does what a branch guide points at, or taps speeches and rewards away. Answers whether there was any. */
export function obey(game: Game): boolean {
  const { widgets } = BranchGuideManager.Instance;
  const hand = widgets?.hand.ui;
  const isTappedAway = TAPPED_AWAY.test(touchTargets(BESIDE)[0]?.path ?? '');
  if (isTappedAway) game.finger.tap(BESIDE);
  return (
    isTappedAway ||
    [widgets?.light.target1, hand?.activeInHierarchy && hand.parent].some(node => node && tryTap(game, node))
  );
}

/** Taps the first of these paths that a finger reaches. Answers whether there was one. */
export const tapAny = (game: Game, paths: string[]): boolean =>
  paths.map(shown).some(node => node && tryTap(game, node));

/** What the player does unasked: he presses a path, or does more. */
export type Aid = string | ((game: Game) => unknown);

/** Follows the branch guides. */
export async function followBranch(game: Game, until: () => unknown, aids: Aid[] = []): Promise<void> {
  const engine = BranchGuideManager.Instance;
  for (let looks = 0, step = engine.running?.smallStepData; !until(); looks++) {
    const { running } = engine;
    if (step !== running?.smallStepData) [looks, step] = [0, running?.smallStepData];
    if (looks > PATIENCE * (runningMatch() ? 8 : 1)) throw new Error(`Stuck ${whereabouts()}`);
    if (
      !obey(game) &&
      !tapAny(
        game,
        aids.filter(aid => typeof aid === 'string'),
      )
    )
      for (const aid of aids) if (typeof aid !== 'string') await aid(game);
    await game.advance(LOOK_EVERY);
  }
}

export function whereabouts(): string {
  const { running } = BranchGuideManager.Instance;
  const step = `${running?.guideData.id} at ${running?.smallStep} "${running?.smallStepData?.name}"`;
  return `in guide ${step}, under ${touchTargets(BESIDE)[0]?.path}. ${describePath('?')}`;
}

/** Fills with the steps that had to go on without their node, and those at which a guide was given up. */
export function noteTrouble(): string[] {
  const trouble: string[] = [];
  const { goOnWithout, stop } = RunningGuide.prototype;
  const note = (what: string, { guideData, smallStepData }: RunningGuide) =>
    trouble.push(`${guideData.id} ${what} ${smallStepData?.name}`);
  vi.spyOn(RunningGuide.prototype, 'goOnWithout').mockImplementation(function (this: RunningGuide, goOn) {
    note('misses', this);
    goOnWithout.call(this, goOn);
  });
  vi.spyOn(RunningGuide.prototype, 'stop').mockImplementation(function (this: RunningGuide) {
    if (this.smallStep < this.guideData.steps.length - 1) note('stops at', this);
    stop.call(this);
  });
  return trouble;
}
