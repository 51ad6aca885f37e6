import type { BaseView } from '../../core/view/BaseView';
import { setLabel, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { User } from '../../model/User';
import { GameModule } from '../../names/GameModule';
import type { TopRes } from '../../names/screens/topBar';
import { currencies, USUAL_FIT } from './currencies';

/** One currency in a slot of the top bar, for as long as its layout shows. Those that have buttons extend it. */
export class BaseResources {
  constructor(
    protected readonly root: BaseView,
    protected readonly node: Node,
    readonly type: TopRes,
  ) {}

  /** The slot comes as the currency before has left it. */
  init(): void {
    this.hideBtn();
    setShown(this.node.find('btn_tip'), false);
    this.root.onClickNode(this.node.find('btn_add'), () => this.clickAdd());
    this.root.onClickNode(this.node.find('btn_tip'), () => this.clickshowtip());
    this.updateIcon();
    this.updateNum();
    this.onInit();
  }

  updateNum(): void {
    setLabel(this.node.find('label_num'), currencies[this.type].amount(User.Instance) ?? 0);
  }

  hideBtn(): void {
    setShown(this.node.find('btn_add'), false);
  }

  showBtn(): void {
    setShown(this.node.find('btn_add'), true);
  }

  /** A function has opened or closed. */
  checkOpenFunc(): void {}

  destroy(): void {}

  protected onInit(): void {}

  protected clickAdd(): void {}

  protected clickshowtip(): void {}

  private updateIcon(): void {
    const { picture, fit = USUAL_FIT } = currencies[this.type];
    const icon = this.node.find('sprite_icon');
    icon?.setPosition(fit.x, fit.y);
    icon?.setSize(fit.side, fit.side);
    this.root.setSpriteNode(icon, `texture/res/${picture}/spriteFrame`, GameModule.Common);
  }
}
