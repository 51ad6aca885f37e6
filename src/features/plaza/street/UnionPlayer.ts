import { currencyPicture } from '../../../common/shop/prices';
import { getText } from '../../../core/text/LanguageMgr';
import { Tool } from '../../../core/util/Tool';
import { setLabel } from '../../../core/view/widgets';
import { type Tween, tween } from '../../../engine/motion/tween/Tween';
import type { PointData } from '../../../engine/pixi';
import type { Prefab } from '../../../engine/prefab/Prefab';
import type { Node } from '../../../engine/scene/Node';
import { User } from '../../../model/User';
import { GameModule } from '../../../names/GameModule';
import { Actions, Network } from '../../../net/Network';
import type { BubbleSettings } from '../../../town/walk/figure/SpeechBubble';
import type { WalkerState } from '../../../town/walk/states/WalkerState';
import { WalkLayer } from '../../../town/walk/WalkLayer';
import { ReportingMoveState } from '../field/ReportingMoveState';
import { Visitor } from '../field/Visitor';
import type { VisitorRecord } from '../records';
import type { UnionField } from './UnionField';

const BUBBLE: BubbleSettings = {
  prefab: 'prefab_union_dialog',
  module: GameModule.Union,
  label: 'label_content',
  height: 225,
};
/** The plaza is long: one walks it faster than the town. */
const PACE = 1.5;
const NUMBER = { prefab: 'prefab_union_reward', above: 150, rise: 30, seconds: 0.3 };
const COIN = { prefab: 'prefab_union_spend', above: 60, arc: 300, seconds: 0.3 };

/** A figure of the plaza. */
export class UnionPlayer extends Visitor {
  constructor(
    override readonly field: UnionField,
    record: VisitorRecord,
    prefab: Prefab,
  ) {
    super(field, record, prefab, BUBBLE);
  }

  /** Notes where the user stands, for his next visit; answers the place. */
  keepPlace(): PointData {
    User.Instance.unionPos = { x: Math.round(this.node.x), y: Math.round(this.node.y), z: 0 };
    return User.Instance.unionPos;
  }

  /** Puts the user somewhere at once. The others learn of it when he walks on. */
  jumpTo(place: PointData): void {
    this.setPos(place);
    this.keepPlace();
  }

  sendPos(): void {
    const { x, y } = this.keepPlace();
    Network.Instance.sendWithoutModal(Actions.UnionMove, () => {}, x, y);
  }

  /** Lets a gain or a loss rise above the figure. */
  getReward(resource: string, amount: number): void {
    const { prefab, above, rise, seconds } = NUMBER;
    this.launch(prefab, resource, above, node => {
      const isGain = amount > 0;
      setLabel(
        node.find('label_num'),
        getText(isGain ? 'text00368' : 'text00290', amount),
        isGain ? '#ffffff' : '#fb1515',
      );
      node.opacity = 255;
      return tween(node).by(seconds, { y: rise }).to(seconds, { opacity: 0 });
    });
  }

  /** Throws a resource to a point of the street. */
  spendRes(resource: string, to: PointData): void {
    this.launch(COIN.prefab, resource, COIN.above, node => {
      const from = { x: node.x, y: node.y };
      const control = { x: (from.x + to.x) / 2, y: from.y + COIN.arc };
      const onUpdate = (ratio: number) => Tool.curve(ratio, from, control, to, node);
      return tween(node).to(COIN.seconds, {}, { onUpdate });
    });
  }

  override destroy(): void {
    if (this.isUser && !this.isDestroyed && this.node.isValid) this.keepPlace();
    super.destroy();
  }

  protected createMoveState(): WalkerState {
    return new ReportingMoveState(this, PACE, () => this.sendPos());
  }

  /** Shows a pooled node with a resource's picture above the figure, for as long as its flight takes. */
  private launch(prefab: string, resource: string, above: number, flightOf: (node: Node) => Tween): void {
    const { field } = this;
    field.factory.get(prefab, GameModule.Union, node => {
      field.addChild(node, WalkLayer.front);
      node.setPosition(this.node.x, this.node.y + above);
      field.setSpriteFrame(node.find('sprite_res'), currencyPicture(resource), GameModule.Common);
      flightOf(node)
        .call(() => field.factory.return(prefab, node))
        .start();
    });
  }
}
