/*
 * Gives the result windows of the forge their common frame. On opening it shows the card of the
 * changed piece, lets the subclass draw what differs through `draw`, and then starts the motions.
 * On closing it calls back to the opener, which can then refresh itself.
 */
import { showEquipCard } from '../../../common/growth/equipFace';
import { playResultHead, playStep, slideIn } from '../../../common/growth/resultMotion';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import type { EquipRecord } from '../../../model/records/squad/EquipRecord';
import { GameModule } from '../../../names/GameModule';
import { type AttrStep, showAttrStep } from '../forge/ForgeTab';

/** A piece before a step, and what the step does to its attribute. */
export interface Before extends AttrStep {
  info: EquipRecord;
}

const SLIDE_SECONDS = 0.15;
const SUIT_SECONDS = 0.25;
const FROM_THE_LEFT = { x: -750 };

/** What the forge has made of a piece: it stands in a light, above what was and what is. */
export abstract class ForgeResult<Old> extends WindowDialog {
  /**
   * `declare` only narrows the type and creates no field, so it cannot overwrite the arguments
   * that the base class holds.
   */
  declare args: [before: Old, after: EquipRecord, onClosed?: (() => void) | null];

  override handleClose(): void {
    const [, , onClosed] = this.args;
    super.handleClose();
    // Comes after the closing, so that the opener goes on when this window is done. Null and a
    // missing callback are both passed over.
    onClosed?.();
  }

  protected onOpen(): void {
    const [before, after] = this.args;
    showEquipCard(this.getNode('top/card'), after);
    this.draw(before, after);
    playResultHead(this, this.getNode('title/ribbon'), this.getNode('top/card'));
    playStep(this, this.getNode('step')!, 'old', 'new');
    slideIn(this, this.getNode('mid'), { y: -500 }, SLIDE_SECONDS);
    slideIn(this, this.getNode('mid/attr'), FROM_THE_LEFT, SLIDE_SECONDS, SLIDE_SECONDS);
    slideIn(this, this.getNode('mid/suit'), FROM_THE_LEFT, SUIT_SECONDS);
  }

  /**
   * Must set its texts and pictures at once, as the motions start right after it.
   */
  protected abstract draw(before: Old, after: EquipRecord): void;

  protected showAttr(step: AttrStep): void {
    showAttrStep(this.getNode('mid/attr')!, step);
    this.setSpriteNode('mid/attr/icon', `upStar/sprite_icon_${step.attr}`, GameModule.Role);
  }
}
