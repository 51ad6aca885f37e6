/*
 * Shows an emoji animation above a player's head and hides it again after a given time. Each play
 * goes through `withNode`, which borrows an effect node from the battle's factory, hangs it on the
 * player's node and keeps it for later plays. `destroy` hands the node back and forgets it.
 */
import { Skeleton } from '../../../engine/motion/skeleton/Skeleton';
import type { Node } from '../../../engine/scene/Node';
import { Emoji } from '../../../names/match/BattleConst';
import { Effect } from '../../../names/match/Effect';
import type { PlayerActor } from '../PlayerActor';

const ABOVE_HEAD = 130;
/** By the option that the keeper has chosen. */
const KEEPER_FACES: Record<number, Emoji> = { 1: Emoji.guilian, 3: Emoji.renzhen };
const KEEPER_FACE_SECONDS = 0.45;

/** The face that shows over a player's head. Its node is taken on first use and kept. */
export class PlayerFace {
  private emojiEffect?: Node;
  private emojiSpine?: Skeleton;

  constructor(private readonly player: PlayerActor) {}

  readonly playEmoji = (anim: string, loop: boolean, seconds: number): void =>
    this.withNode(node => {
      node.active = true;
      this.emojiSpine?.play(anim, loop);
      this.player.battle.task.delayTask(() => {
        // The timer may outlive the face: once `destroy` has given the node back, `emojiEffect` no
        // longer matches and the node is left alone.
        if (node === this.emojiEffect) node.active = false;
      }, seconds);
    });

  readonly playKeeperEmoji = (): void => {
    // Without a shoot result the option counts as 0, which, like 2, has no entry, so no face is
    // played.
    const face = KEEPER_FACES[this.player.battle.blackBoard.shootResult?.defOpt ?? 0];
    if (face) this.playEmoji(face, false, KEEPER_FACE_SECONDS);
  };

  /** Faces play in real time: a shot is seen in slow motion. */
  changeTimeScale(): void {
    if (this.emojiSpine) this.emojiSpine.speed = 1;
  }

  destroy(): void {
    if (this.emojiEffect) this.player.battle.factory.returnEffect(Effect.effect_biaoqing, this.emojiEffect);
    this.emojiEffect = undefined;
    this.emojiSpine = undefined;
  }

  private withNode(use: (node: Node) => void): void {
    if (this.emojiEffect) return use(this.emojiEffect);
    const { factory } = this.player.battle;
    factory.getEffect(Effect.effect_biaoqing, node => {
      // Two plays may both ask before a node has come; the later node then goes straight back and
      // the first serves both.
      if (this.emojiEffect) {
        factory.returnEffect(Effect.effect_biaoqing, node);
        return use(this.emojiEffect);
      }
      this.emojiEffect = this.player.node.addChild(node);
      this.emojiSpine = node.find('effect')?.get(Skeleton);
      node.setPosition(0, ABOVE_HEAD);
      this.changeTimeScale();
      use(node);
    });
  }
}
