import { BaseNode } from '../../core/view/BaseNode';
import { type MaybeNode, setLabel, setShown } from '../../core/view/widgets';
import type { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';
import { showLitStars } from './marks/stars';
import { newCard, placeFirst } from './newCard';
import { showPosition } from './positions';

export interface FameRecord {
  name: string;
  /** Key of the portrait. */
  pic: string;
  /** Position from 0 to 4. */
  type?: number;
  star?: number;
}

/** Parts that only the screens of the hall of fame use. */
const screenParts = ['linkrole', 'mask', 'suipian', 'btn_info', 'redTip'];

/** Makes and fills the cards of the hall of fame. */
export class MingrentangFactory extends BaseNode {
  private static shared?: MingrentangFactory;
  mingrenPrefab: Prefab | null = null;

  static get Instance(): MingrentangFactory {
    MingrentangFactory.shared ??= new MingrentangFactory();
    return MingrentangFactory.shared;
  }

  constructor() {
    super('MingrentangFactory');
  }

  init(): void {
    this.loadPrefab('role/mingrentang/prefab_commonRoleMingRenCard', GameModule.Common, prefab => {
      this.mingrenPrefab = prefab;
    });
  }

  create(record: FameRecord, parent?: Node | null, loaded?: () => void, failed?: () => void): Node {
    const card = newCard(this.mingrenPrefab, this);
    this.setCard(card, record, parent, loaded, failed);
    return card;
  }

  /** One of the two callbacks tells how the portrait's load ended. */
  setCard(card: Node, record: FameRecord, parent?: Node | null, loaded?: () => void, failed?: () => void): void {
    if (parent) placeFirst(card, parent);
    for (const name of screenParts) setShown(card.find(name), false);
    setLabel(card.find('label_name'), record.name ?? '');
    const portrait = `textures/player_full/sprite_portrait_full_mingrentang_${record.pic}`;
    this.setSpriteFrame(card.find('sprite_role'), portrait, GameModule.PlayerRoleFull, loaded, failed);
    showPosition(this, card.find('sprite_type'), record.type);
    this.updateStar(record, card.find('starGroup'));
  }

  /** From the sixth on, stars count anew in a second colour. */
  updateStar({ star = 0 }: Pick<FameRecord, 'star'>, group: MaybeNode): void {
    if (!group) return;
    const isSecond = star > 5;
    showLitStars(group, isSecond ? star - 5 : star);
    group.active = star > 0;
    const path = `texture/card/sprite_card_star${isSecond ? 3 : 2}`;
    for (const each of group.children) this.setSpriteFrame2(each, path, GameModule.Common);
  }
}
