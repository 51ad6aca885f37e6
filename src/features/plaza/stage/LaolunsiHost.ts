import { Skeleton } from '../../../engine/motion/skeleton/Skeleton';
import type { Prefab } from '../../../engine/prefab/Prefab';
import { dressAsCast } from '../../../town/walk/figure/cast';
import { WalkLayer } from '../../../town/walk/WalkLayer';
import { type BubbleSize, ScenePlayerDialog } from '../scene/ScenePlayerDialog';
import type { StageField } from './StageField';

const PLACE = { x: -221, y: -265 };
const SKIN = 'jizhe';
const BUBBLE: BubbleSize = [220, 100];

/** The host, who talks beside the performers. */
export class LaolunsiHost {
  private readonly dialog: ScenePlayerDialog;

  constructor(field: StageField, prefab: Prefab) {
    const role = field.place(prefab, WalkLayer.mid_mid, PLACE);
    dressAsCast(role.find('player')!.get(Skeleton)!, SKIN, field.resLoader);
    this.dialog = new ScenePlayerDialog(field, role, field.config.figure.bubbleHeight);
  }

  talk(text: string, seconds: number): void {
    this.dialog.speak(text, seconds, BUBBLE);
  }
}
