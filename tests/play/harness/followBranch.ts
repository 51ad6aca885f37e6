import { vi } from 'vitest';
import { touchTargets } from '../../../src/engine/input/touchTargets';
import type { Node } from '../../../src/engine/scene/Node';
import { BranchGuideManager } from '../../../src/guide/branch/BranchGuideManager';
import { RunningGuide } from '../../../src/guide/branch/RunningGuide';
import { findNode } from './findNode';
import type { Game } from './Game';
import { runningMatch } from './match';

const LOOK_EVERY = 0.3;
/** Looks at one and the same step after which the player is stuck. */
const PATIENCE = 100;
/** A point that no window covers. */
const BESIDE = { x: 20, y: 180 };
/** What waits for a tap anywhere. */
const TAPPED_AWAY = /guide_dialog|btn_fullscreen|full_screen_mask|DropReward|prefab_drop_?comm|popWindow|structure/i;

const shown = (node?: Node) => (node?.activeInHierarchy ? node : undefined);

/** Whether the finger has reached it. */
function tryTap(game: Game, node: Node): boolean {
  try {
    game.finger.tap(node);
    return true;
  } catch {
    return false;
  }
}

/** Does what a branch guide points at, and taps speeches and rewards away. `aids` are paths that he presses unasked. */
export async function followBranch(game: Game, until: () => unknown, aids: string[] = []): Promise<void> {
  const engine = BranchGuideManager.Instance;
  for (let looks = 0, step = engine.running?.smallStepData; !until(); looks++) {
    const { running, widgets } = engine;
    if (step !== running?.smallStepData) [looks, step] = [0, running?.smallStepData];
    const top = touchTargets(BESIDE)[0]?.path ?? '';
    if (looks > PATIENCE * (runningMatch() ? 8 : 1))
      throw new Error(`Stuck in guide ${running?.guideData.id} at ${running?.smallStep} "${step?.name}", under ${top}`);
    const wanted = [
      widgets?.light.target1,
      shown(widgets?.hand.ui)?.parent,
      ...aids.map(path => shown(findNode(path))),
    ];
    if (TAPPED_AWAY.test(top)) game.finger.tap(BESIDE);
    else wanted.some(node => node && tryTap(game, node));
    await game.advance(LOOK_EVERY);
  }
}

/** Fills with the steps that had to go on without their node. */
export function noteMissedNodes(): string[] {
  const missed: string[] = [];
  const { goOnWithout } = RunningGuide.prototype;
  vi.spyOn(RunningGuide.prototype, 'goOnWithout').mockImplementation(function (this: RunningGuide, goOn) {
    missed.push(`${this.guideData.id}: ${this.smallStepData?.name}`);
    goOnWithout.call(this, goOn);
  });
  return missed;
}
