import { Logger } from '../../core/log/Logger';
import type { MaybeNode } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import type { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';
import { DropConst } from '../../model/const/reward/DropConst';
import type { ItemRecord } from '../../model/records/ItemRecord';
import { DropTypes } from '../../names/DropTypes';
import { GameModule } from '../../names/GameModule';
import type { CardState } from '../../names/squad/member';
import { headParts } from './avatarHead';
import { openItemDetail } from './detailDialogs';
import { showIcon } from './icons';
import { fillItemCard, setEquipment } from './itemCard';
import { showDiscount, showState } from './marks/cellMarks';
import { showPositionTag, showProbability } from './marks/itemMarks';
import { showAllStars, showBadgeStars, showLitStars } from './marks/stars';
import { newCard, placeFirst } from './newCard';
import { PlayerCards } from './PlayerCards';
import { showPet } from './petFigure';
import { changePicture } from './pictures';
import { positionPath } from './positions';
import { showGoods, showStock } from './shopCell';

/** Trailing arguments of all that makes or fills item cards; `CardLook` says what they mean. */
export type CardOptions = [
  clickable?: boolean,
  showNum?: boolean,
  showStar?: boolean,
  plainStar?: boolean,
  ownPlayer?: boolean,
];

/** The fields that hold the prefabs of new cards. Screens take some of them for cells of their own. */
const PREFABS = {
  itemPrefab: 'prefab_card_node',
  itemPrefab2: 'prefab_card_node2',
  prefab_commonNormalRoleCard: 'role/prefab_commonNormalRoleCard',
  prefab_commonRoleCard: 'role/prefab_commonRoleCard',
  prefab_itemCard_node: 'prefab_itemCard_node',
};

type OnIcon = (record: ItemRecord) => void;

/**
 * Makes and fills the cards of all that the game hands out, sells or holds. It finds the parts of a card by their names,
 * so any node that has them will do, and every filling replaces all that an earlier one has shown.
 */
export class CardFactory extends PlayerCards {
  private static shared?: CardFactory;

  itemPrefab: Prefab | null = null;
  itemPrefab2: Prefab | null = null;
  prefab_itemCard_node: Prefab | null = null;

  static get Instance(): CardFactory {
    CardFactory.shared ??= new CardFactory();
    return CardFactory.shared;
  }

  static setGray(card: Node): void {
    tint(card, '#808080');
  }

  static resetColor(card: Node): void {
    tint(card, '#ffffff');
  }

  constructor() {
    super('CardFactory');
  }

  /** Loads the prefabs of new cards. Nodes that are there can be filled without them. */
  init(): void {
    Logger.info('init cardFactory');
    for (const [field, path] of Object.entries(PREFABS))
      this.loadPrefab(path, GameModule.Common, prefab => Object.assign(this, { [field]: prefab }));
  }

  // --- Item cards ---

  create(record: ItemRecord, parent?: Node | null, ...options: CardOptions): Node {
    return this.createCard(this.itemPrefab, record, parent, options);
  }

  create2(record: ItemRecord, parent?: Node | null, ...options: CardOptions): Node {
    return this.createCard(this.itemPrefab2, record, parent, options);
  }

  /** With a parent, the card becomes its lowest child. `onIcon` is called when the icon is there. */
  setCard(
    card: Node,
    record: ItemRecord,
    parent?: Node | null,
    ...[clickable, showNum, showStar, plainStar, ownPlayer, onIcon]: [...CardOptions, onIcon?: OnIcon]
  ): void {
    if (parent) placeFirst(card, parent);
    fillItemCard(this, card, record, { clickable, showNum, showStar, plainStar, ownPlayer, onIcon });
  }

  setIcon(sprite: Sprite | undefined, record: ItemRecord, onIcon?: OnIcon): void {
    showIcon(this, sprite, record, onIcon);
  }

  setType(card: Node, record: ItemRecord): void {
    showPositionTag(this, card, record);
  }

  setProb(card: Node, record: ItemRecord): void {
    showProbability(card, record);
  }

  setEquipCard2(extension: Node, record: ItemRecord, openOnTap?: boolean): void {
    setEquipment(this, extension, record, openOnTap);
  }

  /** The given count, or else the record's own. `litOnly` leaves the empty stars out. */
  setStar(group: MaybeNode, record?: ItemRecord | null, count?: number | null, litOnly?: boolean): void {
    if (!group || (!record && count == null)) return;
    const show = litOnly ? showLitStars : showAllStars;
    show(group, count ?? record?.star ?? 0);
  }

  setStar2(group: MaybeNode, count = 0): void {
    if (group) showLitStars(group, count);
  }

  setStar3(group: MaybeNode, count = 0): void {
    showBadgeStars(this, group, count);
  }

  setQuality(sprite: Sprite | undefined, quality: number): void {
    this.setItemCardQuality(sprite?.node, { quality });
  }

  setItemCardQuality(node: MaybeNode, record: ItemRecord): void {
    this.setSpriteFrame(node, DropConst.getDropQualitySpritePath(record), GameModule.Common);
  }

  /** Only the frame of an item. A tap opens the item. Null until the prefab is loaded. */
  createNormalItemCard(record: ItemRecord): Node | null {
    const card = this.prefab_itemCard_node?.instantiate() ?? null;
    if (!card) return null;
    this.setItemCardQuality(card.find('sprite_bg'), record);
    this.onClick(card, () => openItemDetail(record));
    return card;
  }

  /** An item card that shows a player of the catalogue. */
  setMemberCard(card: Node, record: ItemRecord): void {
    this.setCard(card, { ...record, dropType: DropTypes.Member }, null, true);
  }

  // --- Shops and lists ---

  /** With `remaining` 0 it is sold out. `currency` is the key of the price's picture. */
  setShopCardCommon(
    card: Node,
    goods: ItemRecord,
    remaining: number,
    price: number | string,
    onBuy?: () => void,
    currency?: string,
  ): void {
    const cell = card.find('node');
    if (!cell) return Logger.error('{} is no cell of a shop', card.path);
    if (currency)
      this.setSpriteFrame(cell.find('cost/sprite_res'), `texture/res/sprite_${currency}`, GameModule.Common);
    showGoods(this, cell, goods, remaining);
    showStock(cell, remaining, price, onBuy);
  }

  setDiscount(cell: Node, goods: ItemRecord): void {
    showDiscount(cell, goods.discount);
  }

  setCardState(marks: Node, state: CardState): void {
    showState(marks, state);
  }

  // --- Small pictures ---

  setHead(node: MaybeNode, badge: string): void {
    this.setSpriteFrame(node, `texture/team/${badge}`, GameModule.Common);
  }

  setUnionHead(node: MaybeNode, emblem: string): void {
    this.setSpriteFrame(node, `texture/unionHead/sprite_${emblem}`, GameModule.Common);
  }

  setCountry(node: MaybeNode, country: string): void {
    this.setSpriteFrame(node, `texture/country/${country}`, GameModule.Common);
  }

  getMemberLinePath(type: number): string {
    return positionPath(type);
  }

  /** Head and shoulders, put together from the pictures that an avatar's text names. */
  setAvatarHead(head: Node, avatar: string): void {
    for (const { child, path, module } of headParts(avatar))
      this.setTex2Spr(head.find(child)?.get(Sprite), path, module);
  }

  setTex2Spr(sprite: Sprite | undefined, path: string, module: string): void {
    changePicture(this, sprite, path, module);
  }

  setPetSpine(node: Node, pet: string, done?: () => void): void {
    const figure = node.get(Skeleton);
    if (figure) showPet(this, figure, pet, done);
  }

  private createCard(
    prefab: Prefab | null,
    record: ItemRecord,
    parent: Node | null | undefined,
    options: CardOptions,
  ): Node {
    const card = newCard(prefab, this);
    this.setCard(card, record, parent, ...options);
    return card;
  }
}

function tint(card: Node, color: string): void {
  for (const name of ['sprite_quality', 'sprite_item']) {
    const sprite = card.find(name)?.get(Sprite);
    if (sprite) sprite.color = color;
  }
}
