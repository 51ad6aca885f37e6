import { reportError } from '../errors';
import { director } from '../scene/Director';

/** Something that places nodes. It looks whether anything it depends on has changed, and answers whether it had. */
export interface Arranger {
  settle(): boolean;
}

/** A layout in a layout in pinned edges settles in as many rounds; more than this is a circle. */
const MOST_ROUNDS = 12;

const arrangers = new Set<Arranger>();

export function addArranger(arranger: Arranger): void {
  arrangers.add(arranger);
}

export function removeArranger(arranger: Arranger): void {
  arrangers.delete(arranger);
}

function settleAll(): boolean {
  let changed = false;
  for (const arranger of arrangers) {
    try {
      if (arranger.settle()) changed = true;
    } catch (error) {
      reportError('layout', error);
    }
  }
  return changed;
}

// First what taps and replies have changed, so that the frame's tasks find it in place; at the end all the rest.
for (const phase of ['physics', 'layout'] as const) {
  director.onPhase(phase, () => {
    for (let round = 0; round < MOST_ROUNDS && settleAll(); round++);
  });
}
