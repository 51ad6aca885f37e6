import { getText } from '../../core/text/LanguageMgr';
import { BaseNode } from '../../core/view/BaseNode';
import { type MaybeNode, setLabel, setShown } from '../../core/view/widgets';
import type { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';
import { Button } from '../../engine/widgets/Button';
import type { PlayerRecord } from '../../model/records/PlayerRecord';
import { openMemberDetail } from './detailDialogs';
import { placeFirst } from './newCard';
import { showPosition } from './positions';
import { fillSmallCard, fillTallCard, nameText, qualityText, showHalfPortrait } from './roleCards';

/** The cards of players and coaches. `CardFactory` has them with all others. */
export abstract class PlayerCards extends BaseNode {
  prefab_commonNormalRoleCard: Prefab | null = null;
  prefab_commonRoleCard: Prefab | null = null;

  /** Null until the prefab is loaded. */
  createNormalRoleCard(record: PlayerRecord, showStar?: boolean): Node | null {
    const card = this.prefab_commonNormalRoleCard?.instantiate() ?? null;
    if (card) this.setNormalRoleCard(card, record, showStar);
    return card;
  }

  /** A player known by quality, stars and position only. */
  setNormalRoleCard(card: Node, record: PlayerRecord, showStar?: boolean): void {
    fillSmallCard(this, card, record, qualityText(record), showStar);
  }

  /** Null until the prefab is loaded. */
  createCommonRoleCard(
    record: PlayerRecord,
    showLevel?: boolean,
    showStar?: boolean,
    clickable?: boolean,
    ownPlayer?: boolean,
    parent?: Node | null,
  ): Node | null {
    const card = this.prefab_commonRoleCard?.instantiate() ?? null;
    if (card) this.setCommonRoleCard(card, record, showLevel, showStar, clickable, ownPlayer);
    if (card && parent) placeFirst(card, parent);
    return card;
  }

  /** A player or a coach with his half-length portrait. Without `clickable` the card's taps stay as they are. */
  setCommonRoleCard(
    card: Node,
    record: PlayerRecord,
    showLevel?: boolean,
    showStar?: boolean,
    clickable?: boolean,
    ownPlayer?: boolean,
  ): void {
    fillSmallCard(this, card, record, record.name ?? '', showStar);
    showHalfPortrait(this, card, record);
    setShown(card.find('lv'), !!showLevel);
    if (showLevel) setLevel(card.find('lv/txt_lv'), record.memberLv ?? record.lv);
    if (!clickable) return;
    Object.assign(card.get(Button) ?? card.add(Button), { enabled: true, interactable: true });
    this.onClick(card, () => openMemberDetail(record, ownPlayer));
  }

  /** A tall card of a line-up or a rental. A tap calls `onTap`, or else opens the player, when `clickable`. */
  setRoleCard(card: Node, record: PlayerRecord, clickable?: boolean, onTap?: () => void, showCopies?: boolean): void {
    const { playerMemberId, id, memberType, memberLv, overlapNum } = record;
    fillTallCard(this, card, record);
    showPosition(this, card.find('sprite_type'), memberType);
    setLabel(card.find('txt_name'), nameText(record));
    setLevel(card.find('txt_lv'), memberLv);
    setCopies(card.find('txt_num'), showCopies ? overlapNum : 0);
    if (onTap) this.onClick(card, () => onTap());
    else if (clickable) this.onClick(card, () => openMemberDetail({ playerMemberId, id }, true));
  }

  /** A tall card that shows a player to others. */
  setRoleViewCard(card: Node, record: PlayerRecord, clickable?: boolean): void {
    const { playerMemberId, memberType, type, lv, memberLv } = record;
    fillTallCard(this, card, record);
    showPosition(this, card.find('sprite_type'), memberType ?? type);
    setLabel(card.find('txt_name'), record.name ?? '');
    setLevel(card.find('txt_lv'), lv ?? memberLv);
    setCopies(card.find('txt_num'), 0);
    if (clickable) this.onClick(card, () => openMemberDetail({ playerMemberId }, true));
  }
}

function setLevel(node: MaybeNode, level?: number | null): void {
  setLabel(node, getText('text00010', level ?? 1));
}

/** How often the player is held, when more than once. */
function setCopies(node: MaybeNode, copies = 0): void {
  if (!node) return;
  node.active = copies > 1;
  if (node.active) setLabel(node, getText('text00009', copies));
}
