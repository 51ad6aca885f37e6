import { tween } from '../../../engine/motion/tween/Tween';
import { tweenTags } from '../../../model/const/guide/tweenTags';
import { SIDES, type Side } from '../figures';
import { sideColors } from '../media';
import type { PanelNodes } from '../PanelNodes';
import { otherSide, type Pulse } from './tacticsRules';

const GROW_TIME = 0.3;
const BLINK_TIME = 0.2;
const BLINKS = 5;
const FLASH_TIME = 1.5;

/** The two arrows on the small pitch of the tactics panel. */
export class AttackArrows {
  private readonly sandbox: PanelNodes;

  /** `wait` waits on the match clock, and forgets what belongs to a run that is over. */
  constructor(
    nodes: PanelNodes,
    private readonly wait: (seconds: number, action: () => void) => void,
  ) {
    const { isGuest } = nodes.battle;
    this.sandbox = nodes.part('mid/sandbox');
    for (const side of SIDES) {
      const look = `${sideColors(isGuest)[side]}${isGuest ? '2' : ''}`;
      this.sandbox.setPicture(`sprite_arrow_${side}`, `zhanshu/sprite_battle_zhanshu_sandbox_arrow_${look}`);
    }
  }

  hide(): void {
    this.sandbox.hide('sprite_arrow_left', 'sprite_arrow_right', 'att', 'def');
  }

  startArrowAnim([pulse, ...rest]: Pulse[], onEnd: () => void): void {
    if (!pulse) return onEnd();
    const arrow = this.sandbox.get(`sprite_arrow_${pulse.side}`);
    this.sandbox.hide(`sprite_arrow_${otherSide(pulse.side)}`);
    arrow.active = true;
    arrow.scaleX = 0;
    this.sandbox.animate(
      tween(arrow)
        .to(GROW_TIME, { scaleX: pulse.scale })
        .call(() => this.wait(BLINK_TIME, () => this.startArrowAnim(rest, onEnd)))
        .tag(tweenTags.tween_tag_battlezhanshu),
    );
  }

  /** The attacking side's arrow blinks, and stays with the word that tells the user his part. */
  endAnim(side: Side, onEnd: () => void): void {
    const arrow = `sprite_arrow_${side}`;
    const isUsers = (side === 'right') === this.sandbox.battle.isGuest;
    this.sandbox.hide(arrow);
    for (let blink = 1; blink <= BLINKS; blink++)
      this.wait(blink * BLINK_TIME, () => this.sandbox.setShown(arrow, blink % 2 === 1));
    this.wait(BLINKS * BLINK_TIME, () => this.sandbox.show(isUsers ? 'att' : 'def'));
    this.wait(FLASH_TIME, onEnd);
  }
}
