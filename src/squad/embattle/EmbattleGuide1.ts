import { LayerName } from '../../core/view/Layer';
import { Tween } from '../../engine/motion/tween/Tween';
import { tweens } from '../../engine/motion/tween/tweens';
import type { Node } from '../../engine/scene/Node';
import { GameConst } from '../../model/const/GameConst';
import { GameModule } from '../../names/GameModule';
import { MIDDLE_COLUMN } from '../../names/squad/member';
import type { EmbattleView } from './EmbattleView';

const LINE = 3;
const SLIDE_SECONDS = 1;

/** A hand that slides from the flank of the attacking midfield to its middle: players are moved by dragging. */
export class EmbattleGuide1 {
  private hand?: Node;
  private state: 'sliding' | 'hidden' | 'destroyed' = 'sliding';

  constructor(private readonly editor: EmbattleView) {
    editor.loadPrefab('prefab_embattle_hand', GameModule.Embattle, prefab => {
      if (this.state === 'destroyed') return;
      this.hand = prefab.instantiate();
      editor.setLayer(this.hand, LayerName.Guide);
      if (this.state === 'sliding') this.show();
    });
  }

  /** It stays hidden in a formation without such slots. */
  show(): void {
    this.close();
    this.state = 'sliding';
    const { hand, editor } = this;
    const flank = editor.pitch.team_user.find(({ line, x }) => line === LINE && x < MIDDLE_COLUMN);
    const from = flank && editor.pitch.getNodePos(LINE, flank.x);
    const to = editor.pitch.getNodePos(LINE, MIDDLE_COLUMN);
    if (!hand || !from || !to) return;

    hand.active = true;
    hand.worldPosition = from;
    const onUpdate = () => {
      hand.worldPosition = from;
    };
    const slide = new Tween(from).to(SLIDE_SECONDS, to, { onUpdate }).call(() => this.show());
    editor.addTween(slide.tag(GameConst.tween_tag_guide_embattle).start());
  }

  close(): void {
    this.state = 'hidden';
    tweens.stopByTag(GameConst.tween_tag_guide_embattle);
    if (this.hand) this.hand.active = false;
  }

  destroy(): void {
    this.close();
    this.state = 'destroyed';
    this.hand?.destroy();
  }
}
