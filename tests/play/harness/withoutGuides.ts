import '../../../src/guide';
import { modelSlots } from '../../../src/model/modelSlots';
import { townSlots } from '../../../src/town/townSlots';

/** For a test that leads a new player by itself: no guide starts, and none plays a scene. Before he enters. */
export function withoutGuides(): void {
  modelSlots.guides = undefined;
  townSlots.scripts = undefined;
}
