import { getText } from '../../core/text/LanguageMgr';
import { type MaybeNode, setLabel } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { EquipConst } from '../../model/const/display/EquipConst';
import type { ItemRecord } from '../../model/records/ItemRecord';
import type { EquipRecord } from '../../model/records/squad/EquipRecord';
import { DropTypes } from '../../names/DropTypes';
import { CardFactory } from '../../widgets/cards/CardFactory';

/** A piece as item cards take it: they know one position only, and show none on equipment. */
export const asItem = ({ memberType: _positions, ...piece }: EquipRecord): ItemRecord => ({
  ...piece,
  dropType: DropTypes.Equip,
});

/** Draws a piece with its stars on a card, which leaves taps to what lies around it. */
export function showEquipCard(card: MaybeNode, piece: EquipRecord): void {
  if (card) CardFactory.Instance.setCard(card, asItem(piece), null, false, false, true);
}

/** Fills an `equipHead` of the kit. */
export function showEquipHead(head: Node, piece: EquipRecord): void {
  showEquipCard(head.find('card'), piece);
  setLabel(head.find('label_name'), piece.name);
  setLabel(head.find('label_type'), getText('text00560', piece.type));
  setLabel(head.find('label_lucky'), getText('text00561', piece.luckyPoint));
  setLabel(head.find('score/label_score'), piece.score);
  setLabel(head.find('label_position'), getText('text00562', EquipConst.getMemberType(piece.memberType)));
}
