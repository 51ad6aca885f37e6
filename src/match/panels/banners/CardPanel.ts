import { setShown } from '../../../core/view/widgets';
import { Label } from '../../../engine/draw/text/Label';
import { type Tween, tween } from '../../../engine/motion/tween/Tween';
import type { Node } from '../../../engine/scene/Node';
import { tweenTags } from '../../../model/const/guide/tweenTags';
import { MusicRes } from '../../../names/MusicRes';
import { BattleTeam } from '../../../names/match/BattleConst';
import type { PlayerActor } from '../../actors/PlayerActor';
import { MatchPanel } from '../MatchPanel';
import { playSound } from '../media';
import type { PanelNodes } from '../PanelNodes';

const CARDS = ['user_left', 'user_right', 'enemy_left', 'enemy_right'];
const OFF_SCREEN = 800;

/**
 * A panel of four cards, one for each owner and side, which fly in from their team's side and are gone 1.7 s later.
 * They move in real time, also while the match is paused.
 */
export abstract class CardPanel extends MatchPanel {
  /** The parts of a card that fade before it folds. */
  protected abstract readonly fading: string[];
  private endActions: (() => void)[] = [];
  private moving: Tween[] = [];

  close(): void {
    this.hide();
  }

  /** Cards that are still shown make room; who waits for them is called back with the new ones. */
  protected begin(endAction: (() => void) | undefined, siblingIndex: number): void {
    this.stopMoving();
    if (endAction) this.endActions.push(endAction);
    this.ui.active = true;
    this.ui.siblingIndex = siblingIndex;
    this.nodes.hide(...CARDS);
  }

  /** Sets the player's card going, and gives it to be filled. */
  protected anim(player: PlayerActor, y = 0): PanelNodes {
    const fromLeft = player.team === BattleTeam.left;
    const card = this.nodes.part(`${player.isUserTeam() ? 'user' : 'enemy'}_${fromLeft ? 'left' : 'right'}`);
    const { root } = card;
    const parts = this.fading.map(path => card.get(path));
    for (const part of parts) part.opacity = 255;
    root.active = true;
    root.setScale(1);
    root.setPosition(fromLeft ? -OFF_SCREEN : OFF_SCREEN, y);
    const flight = tween(root).sequence(flyIn(root), fadeOut(parts, root), scaleOut(root));
    flight.call(() => this.finish());
    for (const motion of [flight, scaleIn(card.get('scale')), mirror(card.get('fly/mask/sprite_bg'))])
      this.moving.push(motion.tag(tweenTags.tween_tag_battle).start());
    return card;
  }

  protected finish(): void {
    this.stopMoving();
    this.close();
    for (const endAction of this.endActions.splice(0)) endAction();
  }

  private stopMoving(): void {
    for (const motion of this.moving.splice(0)) motion.stop();
  }
}

const flyIn = (card: Node): Tween =>
  tween(card)
    .to(0.1, { x: 0 })
    .call(() => playSound(MusicRes.MatchSkill));

const fadeOut = (parts: Node[], card: Node): Tween =>
  tween(card)
    .delay(1)
    .parallel(...parts.map(part => tween(part).to(0.4, { opacity: 0 }, { easing: 'quartIn' })));

const scaleOut = (card: Node): Tween => tween(card).to(0.2, { scaleY: 0 });

function scaleIn(words: Node): Tween {
  words.active = false;
  return tween(words)
    .call(() => {
      for (const label of words.getAllBelow(Label)) label.prepare();
    })
    .delay(0.4)
    .call(() => setShown(words, true))
    .set({ scale: 3 })
    .to(0.2, { scale: 1 }, { easing: 'backOut' });
}

const mirror = (strip: Node): Tween =>
  tween(strip)
    .delay(0.035)
    .call(() => {
      strip.scaleY = -strip.scaleY;
    })
    .repeat(50);
