import type { BaseView } from '../../core/view/BaseView';
import { setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { User } from '../../model/User';
import { FuncId } from '../../names/FuncId';
import { activityButtons } from './buttons/activityButtons';
import { featureButtons, marks } from './buttons/featureButtons';
import { dotOf, FOLDED_GROUP, type HudButton, Rack } from './buttons/HudButton';

const SHOP = 'left_bot/btn_shop';
const ARROW = 'left_bot/btn_arrow_open';
const FIRST_TASK_WITH_SHOP = 3006;

/** What belongs to the town alone. */
const NOT_IN_PLAZA = new Set([
  Rack.left,
  Rack.middle,
  SHOP,
  ARROW,
  FOLDED_GROUP,
  ...['btn_bag', 'btn_drop', 'btn_equip', 'btn_mrt'].map(name => `right_bot/${name}`),
  ...['btn_vip', 'btn_buildteam', 'btn_leagueRush', 'btn_liansaichongji', 'btn_question'].map(
    name => `${Rack.right}/${name}`,
  ),
]);

/** The folded group has an arrow only for these. */
const WORTH_UNFOLDING = ['btn_rank', 'btn_achieve', 'btn_appoint'];

/** Applies the tables of buttons to the HUD's nodes. */
export class HudButtons {
  private place: 'town' | 'plaza' = 'town';
  private isExpand = false;
  private hasShop = User.Instance.getMainTaskId() >= FIRST_TASK_WITH_SHOP;
  private readonly nodes = new Map<string, Node | undefined>();

  /** What hangs on the state of the HUD itself. */
  private readonly frame: readonly HudButton[] = [
    { path: Rack.left, shown: () => true },
    { path: Rack.middle, shown: () => true },
    { path: SHOP, shown: () => this.hasShop },
    { path: FOLDED_GROUP, shown: () => this.isExpand },
    { path: `${FOLDED_GROUP}/arrow/btn_arrow_close`, open: () => this.setExpanded(false) },
    {
      path: ARROW,
      shown: () => !this.isExpand && WORTH_UNFOLDING.some(name => this.node(`${FOLDED_GROUP}/${name}`)?.active),
      open: () => this.setExpanded(true),
    },
    { path: 'left_top/btn_union_list', shown: () => this.place === 'plaza' },
    { path: 'right_bot/btn_huache', shown: () => this.place === 'plaza' && User.Instance.isFuncOpen(FuncId.huache) },
  ];

  constructor(private readonly root: BaseView) {
    for (const { path, open } of [...featureButtons, ...activityButtons, ...this.frame])
      if (open) root.onClickNode(path, open);
  }

  showFeatures(): void {
    this.show([...featureButtons, ...this.frame]);
  }

  showActivities(): void {
    this.show(activityButtons);
  }

  showDots(): void {
    for (const { path, dot } of [...featureButtons, ...activityButtons]) {
      const node = this.node(path);
      if (node && dot) setShown(dotOf(node), dot());
    }
    this.show(marks);
  }

  setExpanded(isExpand: boolean): void {
    this.isExpand = isExpand;
    this.show(this.frame);
  }

  showShop(): void {
    this.hasShop = true;
    this.show(this.frame);
  }

  enterPlaza(): void {
    this.place = 'plaza';
    for (const path of NOT_IN_PLAZA) setShown(this.node(path), false);
    this.setExpanded(false);
  }

  /** The activities' buttons come back with their next showing. */
  leavePlaza(): void {
    this.place = 'town';
    this.showFeatures();
  }

  private show(buttons: readonly HudButton[]): void {
    for (const { path, shown, dress } of buttons) {
      const node = this.node(path);
      if (!node) continue;
      if (shown) node.active = shown() && !(this.place === 'plaza' && NOT_IN_PLAZA.has(path));
      dress?.(node, this.root);
    }
  }

  /** Layouts need not have every button. */
  private node(path: string): Node | undefined {
    if (!this.nodes.has(path)) this.nodes.set(path, this.root.getNode(path));
    return this.nodes.get(path);
  }
}
