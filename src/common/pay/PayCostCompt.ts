import { ResLoader } from '../../core/assets/ResLoader';
import { getText } from '../../core/text/LanguageMgr';
import { setLabel, setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { Label } from '../../engine/draw/text/Label';
import { Component } from '../../engine/scene/Component';
import { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { GameModule } from '../../names/GameModule';
import { Pay } from '../../platform/pay/Pay';

const COIN = 'douyin_money';
/** Width of a digit, as a share of the font's size. */
const DIGIT_WIDTH = 0.35;
/** Digits that survive a multiplication without its rounding errors. */
const PRECISION = 12;

/** On the label of a pay button: writes prices as the host demands, in money or in its own coins. */
export class PayCostCompt extends Component {
  /** Set by prefabs: the button's picture, which changes where coins are paid. */
  btnSprite?: Sprite = undefined;
  private readonly resLoader = new ResLoader('PayCostCompt');

  get payRatio(): number {
    return Pay.Instance.payRatio;
  }

  set costNumber(price: number) {
    if (this.payRatio === 1) setLabel(this.node, getText('text00296', price));
    else this.showCoins(price);
  }

  /** A text in which every number is a price. */
  set priceString(text: string) {
    this.string = this.payRatio === 1 ? text : text.replace(/\d+(\.\d+)?/g, price => `${this.inCoins(Number(price))}`);
  }

  set string(text: string) {
    setLabel(this.node, getText('text00290', text));
    setShown(this.node.find(COIN), false);
  }

  override start(): void {
    if (this.payRatio === 1 || !this.btnSprite) return;
    this.btnSprite.sizeFrom = 'node';
    this.resLoader.setSpriteFrame('texture/btn/sprite_btn_pay/spriteFrame', this.btnSprite, GameModule.Common, false);
  }

  override onDestroy(): void {
    this.resLoader.destroy();
  }

  private inCoins(price: number): number {
    return Number((price * this.payRatio).toPrecision(PRECISION));
  }

  private showCoins(price: number): void {
    const fontSize = this.node.get(Label)?.fontSize ?? 0;
    const coin = this.node.find(COIN) ?? this.makeCoin();
    setLabel(this.node, getText('text00542', this.inCoins(price)));
    coin.active = true;
    coin.setScale(fontSize / 64 + 0.2);
    coin.setPosition((`${price}`.length + 1) * fontSize * DIGIT_WIDTH + 5, 0);
  }

  private makeCoin(): Node {
    const coin = this.node.addChild(new Node(COIN));
    const sprite = coin.add(Sprite, { sizeFrom: 'picture' });
    this.resLoader.setSpriteFrame('texture/res/sprite_res_douyin_small/spriteFrame', sprite, GameModule.Common, false);
    return coin;
  }
}

registerComponent('PayCostCompt', PayCostCompt);
