import { Label } from '../../engine/draw/text/Label';
import { registerComponent } from '../../engine/scene/registry';

/** For prefabs that ask for a label which keeps no picture of its text: no label of this engine does. */
export class LabelCustom extends Label {}

registerComponent('LabelCustom', LabelCustom);
