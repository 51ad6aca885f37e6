import { RandomUtil } from '../../../core/util/RandomUtil';
import type { Node } from '../../../engine/scene/Node';
import { GameModule } from '../../../names/GameModule';
import { Anim } from '../../../names/match/Anim';
import { HoldingBuff } from './HoldingBuff';

const STATUES = 3;

/** He is a statue until the round is over. */
export class BuffShihua extends HoldingBuff {
  private statue!: Node;

  protected override onInit(): void {
    const { actor } = this;
    const picture = `texture/effect/sprite_shitou${RandomUtil.nextInt(1, STATUES)}/spriteFrame`;
    super.onInit();
    actor.hideBody();
    actor.idle(Anim.idle);
    this.statue = actor.node.find('effect/sprite_effect')!;
    this.statue.scaleX = actor.forward;
    this.battle.resLoader.setSpriteFrame(picture, GameModule.Battle, this.statue, () => {
      this.statue.active = this.isOn;
    });
  }

  protected override onChangeRound(): void {
    this.removeSelf();
  }

  protected override onDestroy(): void {
    super.onDestroy();
    this.statue.active = false;
    this.actor.showBody();
  }
}
