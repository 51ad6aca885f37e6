import { appendFileSync } from 'node:fs';
import { touchTargets } from '../../../src/engine/input/touchTargets';
import type { Node } from '../../../src/engine/scene/Node';
import { reachableSpot } from '../../../src/engine/testing/finger';
import { BranchGuideManager } from '../../../src/guide/branch/BranchGuideManager';
import { findNode } from './findNode';
import type { Game } from './Game';
import { runningMatch } from './match';

const LOOK_EVERY = 0.3;
/** Looks at one and the same step after which the player is stuck. */
const PATIENCE = 100;
/** A point that no window covers. */
const BESIDE = { x: 20, y: 180 };
/** What waits for a tap anywhere. */
const TAPPED_AWAY = /guide_dialog|btn_fullscreen|full_screen_mask|DropReward|prefab_drop_?comm/i;

const shown = (node?: Node) => (node?.activeInHierarchy ? node : undefined);

/** Does what a branch guide points at, and taps speeches and rewards away. `aids` are paths that he presses unasked. */
export async function followBranch(game: Game, until: () => unknown, aids: string[] = []): Promise<void> {
  const engine = BranchGuideManager.Instance;
  for (let looks = 0, step = engine.running?.smallStepData; !until(); looks++) {
    const { running, widgets } = engine;
    if (step !== running?.smallStepData) [looks, step] = [0, running?.smallStepData];
    const top = touchTargets(BESIDE)[0]?.path ?? '';
    if (looks > PATIENCE * (runningMatch() ? 8 : 1))
      throw new Error(`Stuck in guide ${running?.guideData.id} at ${running?.smallStep} "${step?.name}", under ${top}`);
    if (process.env.BR && !looks && running) appendFileSync(process.env.BR, `${running.guideData.id}:${running.smallStep} `);
    const wanted = [widgets?.light.target1, shown(widgets?.hand.ui)?.parent, ...aids.map(path => shown(findNode(path)))];
    const spot = TAPPED_AWAY.test(top) ? BESIDE : wanted.map(node => node && reachableSpot(node)).find(Boolean);
    if (process.env.BR && spot) appendFileSync(process.env.BR + 't', (touchTargets(spot)[0]?.path.slice(21) ?? '') + '\n');
    if (spot) game.finger.tap(spot);
    await game.advance(LOOK_EVERY);
  }
}
