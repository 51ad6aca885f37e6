import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { NumberUtil } from '../../core/util/NumberUtil';
import { Tool } from '../../core/util/Tool';
import type { BaseNode } from '../../core/view/BaseNode';
import { setLabel, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { DropConst } from '../../model/const/reward/DropConst';
import { MemberConst } from '../../model/const/reward/MemberConst';
import { DropTypes } from '../../names/DropTypes';
import { GameModule } from '../../names/GameModule';
import { openCoachDetail, openEquipmentDetail, openMemberDetail } from '../../widgets/cards/detailDialogs';
import { iconOf } from '../../widgets/cards/icons';
import { showEquipmentMarks } from '../../widgets/cards/marks/equipmentMarks';
import { showBadgeStars, showLitStars } from '../../widgets/cards/marks/stars';
import { showOrHide } from '../../widgets/cards/pictures';
import { showPosition } from '../../widgets/cards/positions';
import type { DropRecord } from './DropRecord';

/** Shows what a kind has beside frame and icon. `owner` keeps the pictures. */
type Setter = (cell: Node, record: DropRecord, owner: BaseNode) => void;

const MINUTE = 60_000;
const ENDLESS = -1;
const RARE_PIECE = 5;

const countOfMany = ({ num = 0 }: DropRecord) => (num > 1 ? getText('text00290', num) : '');

const setMemberNode: Setter = (cell, record, owner) => {
  showPosition(owner, cell.find('type'), record.type ?? record.memberType);
  setShown(cell.find('tag'), record.sp === 1);
  setLabel(cell.find('num'), countOfMany(record));
  setShown(cell.find('piece'), record.dropType === DropTypes.MemberPiece);
};

const setClothNode: Setter = (cell, record) => {
  setLabel(cell.find('num'), countOfMany(record));
  setShown(cell.find('piece'), record.dropType === DropTypes.ClothPiece);
};

const setEquipNode: Setter = (cell, record, owner) => {
  showEquipmentMarks(owner, cell.find('extendEquip')!, record);
  if (record.star) showLitStars(cell.find('starGroup')!, record.star);
};

const setAvatarNode: Setter = (cell, { trial, timeLimit }) => {
  if (!trial || !timeLimit || timeLimit === ENDLESS) return;
  for (const part of ['sprite_trial', 'time']) setShown(cell.find(part), true);
  setLabel(cell.find('time/txt'), Tool.ms2DHM2(timeLimit * MINUTE));
};

const setCoachNode: Setter = (cell, { num }) => setLabel(cell.find('num'), num || '');

const setBadgeNode: Setter = (cell, { star = 0 }, owner) => showBadgeStars(owner, cell.find('starGroup'), star);

const setCommonNode: Setter = (cell, { dropType, type, equipType, num, quality }, owner) => {
  const slotSign = dropType === DropTypes.equipPiece && !!equipType && `texture/equip/icon_equipNum${equipType}`;
  showOrHide(owner, cell.find('equipPiece'), slotSign, GameModule.Common);
  if (MemberConst.isShowPosType(dropType)) showPosition(owner, cell.find('line'), type);
  if (num) setLabel(cell.find('num'), dropType === DropTypes.Gold ? NumberUtil.formatNumber1(num) : num);
  setShown(cell.find('tag'), dropType === DropTypes.casualPiece && quality === RARE_PIECE);
};

const openItem = (record: DropRecord) => void gcore.uiMgr.openCommUI('item/prefab_itemDetail', null, record);

const kinds: Readonly<Record<number, [Setter, open?: (record: DropRecord) => void]>> = {
  [DropTypes.Member]: [setMemberNode, ({ id }) => openMemberDetail({ id })],
  [DropTypes.MemberPiece]: [setMemberNode, openItem],
  [DropTypes.Cloth]: [setClothNode, openItem],
  [DropTypes.ClothPiece]: [setClothNode, openItem],
  [DropTypes.Equip]: [setEquipNode, openEquipmentDetail],
  [DropTypes.avatar]: [setAvatarNode],
  [DropTypes.coach]: [setCoachNode, openCoachDetail],
  [DropTypes.badge]: [setBadgeNode, openItem],
};

/** Fills a new cell of the list of rewards. A tap opens what there is to know of it. */
export function fillDropCell(cell: Node, record: DropRecord, owner: BaseNode): void {
  const [set, open] = kinds[record.dropType] ?? [setCommonNode, openItem];
  const isJersey = DropConst.getDropPrefabType(record.dropType) === 'cloth';
  const icon = isJersey
    ? { path: DropConst.getIconSpritePath(record), module: GameModule.Common, scale: 1 }
    : iconOf(record);
  owner.setSpriteFrame2(cell, DropConst.getDropQualitySpritePath(record), GameModule.Common);
  if (icon) owner.setSpriteFrame(cell.find('icon'), icon.path, icon.module);
  cell.find('icon')?.setScale(icon?.scale ?? 1);
  setLabel(cell.find('label_name'), record.name ?? '');
  setShown(cell.find('season'), record.season === 1);
  setShown(cell.find('season_2'), record.season === 2);
  set(cell, record, owner);
  if (open) owner.onClick(cell, () => open(record));
}
