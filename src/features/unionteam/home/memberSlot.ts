import { getText } from '../../../core/text/LanguageMgr';
import { Tool } from '../../../core/util/Tool';
import { setLabel, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import type { ClubMember } from '../../../model/records/society/ClubInfo';
import { ClubPos } from '../../../names/society/club';
import { Factory } from '../../../widgets/cards/Factory';
import { openClubView } from '../parts';
import type { UnionClubBtnList } from './UnionClubBtnList';
import type { ClubHome } from './UnionClubCtrl';

/** One place of the club. From an empty one, officers invite. */
export function fillMemberSlot(home: ClubHome, menu: UnionClubBtnList, slot: Node, member?: ClubMember): void {
  const content = slot.find('content')!;
  content.active = !!member;
  setShown(slot.find('btnAdd'), !member && !home.model.isMember);
  home.onClickNode(slot.find('btnAdd'), () => openClubView('view/prefab_invite', home));
  if (!member) return;
  const { role, playerName, clubPoint, playerLv, isOnline, offlineTime } = member;
  const pos: number = member.pos;
  Factory.Instance.createBadgeNodeByStr(role, content.find('head')!, 1);
  setLabel(content.find('name'), playerName);
  setLabel(content.find('point'), getText('text01124', clubPoint));
  setLabel(content.find('lv'), getText('text00010', playerLv));
  setShown(content.find('cap'), pos === ClubPos.cap);
  setShown(content.find('vice'), pos === ClubPos.vice);
  setShown(content.find('online'), isOnline);
  setLabel(content.find('offline'), !isOnline && offlineTime ? Tool.ms2DHM(offlineTime) : '');
  home.onClickNode(content, () => menu.open(slot.find('pos')!.worldPosition, member));
}
