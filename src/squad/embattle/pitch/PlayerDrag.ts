import { setShown } from '../../../core/view/widgets';
import { screenToWorld } from '../../../engine/draw/cameras';
import type { TouchEvent } from '../../../engine/input/TouchEvent';
import { touches } from '../../../engine/input/TouchHub';
import type { PointData } from '../../../engine/pixi';
import type { EmbattleView } from '../EmbattleView';
import type { Move } from '../LineupModel';
import type { EmbattleNode } from './EmbattleNode';

/** A finger that has gone so far presses no button of the slot any more. */
const SLOP = 12;
/** A touch that ends nearer to its start is a tap. */
const TAP_DISTANCE = 50;
/** A slot takes a player who is dropped nearer to it. */
const DROP_DISTANCE = 75;
/** Players whose move the server has not confirmed by then go back. */
const PATIENCE_SECONDS = 0.8;
const LIFTED_SCALE = 1.12;

const distance = (a: PointData, b: PointData) => Math.hypot(a.x - b.x, a.y - b.y);

/** Turns touches on the user's players into taps and moves. A player keeps his place under the finger. */
export class PlayerDrag {
  private curr_node?: EmbattleNode;
  /** The slot that would take him now. */
  private target?: EmbattleNode;

  constructor(private readonly editor: EmbattleView) {}

  watch(node: EmbattleNode): void {
    if (this.editor.model.isPrediction) return;
    const whileDragged = (act: (touch: TouchEvent) => void) => (touch: TouchEvent) => {
      if (this.curr_node === node) act(touch);
    };
    node.ui.on('touchStart', () => this.setTouchNode(node));
    node.ui.on(
      'touchMove',
      whileDragged(touch => this.follow(node, touch)),
    );
    node.ui.on(
      'touchEnd',
      whileDragged(touch => this.release(node, touch)),
    );
    node.ui.on(
      'touchCancel',
      whileDragged(() => this.cancelTouch(node)),
    );
  }

  private setTouchNode(node: EmbattleNode): void {
    if (!node.data) return;
    this.curr_node = node;
    // A tutorial may have lifted the slot to a layer of its own.
    if (node.ui.parent === this.editor.pitch.mid) node.ui.siblingIndex = Number.MAX_SAFE_INTEGER;
    this.editor.guide?.close();
  }

  /** Answers how far he is from his slot. */
  private follow(node: EmbattleNode, touch: TouchEvent): number {
    const { mid, team_user } = this.editor.pitch;
    const [from, to] = [touch.startPoint, touch.point].map(point => mid.toLocal(screenToWorld(mid, point) ?? point));
    const place = { x: node.home.x + to.x - from.x, y: node.home.y + to.y - from.y };
    const way = distance(from, to);
    node.moveTo(place);
    if (way >= SLOP && touches.takeOver(node.ui)) node.ui.setScale(LIFTED_SCALE);

    const isInReach = (other: EmbattleNode) => other.ui.active && distance(other.home, place) < DROP_DISTANCE;
    const near = way < TAP_DISTANCE ? [] : team_user.filter(other => other !== node && isInReach(other));
    this.aimAt(near.sort((a, b) => distance(a.home, place) - distance(b.home, place))[0]);
    return way;
  }

  private release(node: EmbattleNode, touch: TouchEvent): void {
    const way = this.follow(node, touch);
    const { target } = this;
    if (way >= TAP_DISTANCE && !target) return this.cancelTouch(node);
    this.letGo(node);
    if (target) this.drop(node, target);
    else node.chooseSubstitute();
  }

  private cancelTouch(node: EmbattleNode): void {
    this.letGo(node);
    this.editor.guide?.show();
  }

  /** Both stand in their new places at once; the reply makes it true. */
  private drop(node: EmbattleNode, target: EmbattleNode): void {
    const { editor } = this;
    const moves: Move[] = [[node.data!.playerMemberId, target]];
    if (target.data) moves.push([target.data.playerMemberId, node]);
    node.moveTo(target.home);
    target.moveTo(node.home);
    editor.changes.sendChange(moves);
    editor.delay(PATIENCE_SECONDS, () => {
      for (const moved of [node, target]) if (moved !== this.curr_node) moved.back();
    });
  }

  private letGo(node: EmbattleNode): void {
    this.curr_node = undefined;
    this.aimAt(undefined);
    node.ui.setScale(1);
    node.back();
  }

  private aimAt(target?: EmbattleNode): void {
    if (target === this.target) return;
    setShown(this.target?.ui.find('sprite_aim'), false);
    setShown(target?.ui.find('sprite_aim'), true);
    this.target = target;
  }
}
