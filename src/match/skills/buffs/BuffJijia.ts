import { dressFigure } from '../../../common/avatar/dressFigure';
import { outfitPictures } from '../../field/roleSkins';
import { BaseBuff } from '../BaseBuff';

/** He wears armour in place of his kit. */
export class BuffJijia extends BaseBuff {
  protected override onInit(): void {
    dressFigure(this.actor.anim.skeleton, outfitPictures('skill_jjbs'));
  }

  protected override onDestroy(): void {
    this.actor.resetNode();
  }
}
