import { RecordList } from '../../../common/screen/RecordList';
import { toast } from '../../../common/tips/toast';
import { getText } from '../../../core/text/LanguageMgr';
import { setLabel, setPressable, setRichText, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { EditBox } from '../../../engine/widgets/EditBox';
import { User } from '../../../model/User';
import { ColorAuto } from '../../../names/ColorAuto';
import { GameModule } from '../../../names/GameModule';
import { leastPowerOf } from '../../../names/society/club';
import { sendable } from '../../../net/frame/argumentText';
import { openClubDetail, POWER_UNIT, showFlag } from '../parts';
import type { ClubOffer } from '../records';
import { UnionTeamCreate } from './UnionTeamCreate';
import type { ClubEntry } from './UnionTeamCtrl';
import { UnionTeamInviteSelf } from './UnionTeamInviteSelf';

const DOT_DELAY = 0.1;

const isFull = ({ memberNum, memberMaxNum }: ClubOffer) => memberNum >= memberMaxNum;

function buttonText(club: ClubOffer): string {
  if (club.hasApply) return getText('text01138');
  if (isFull(club)) return getText('text01082');
  return getText(club.autoJoinFlag === 0 ? 'text01137' : 'text01136');
}

function conditionText({ joinCondition }: ClubOffer): string {
  if (!joinCondition) return '';
  const least = leastPowerOf(joinCondition);
  return getText(
    'text01600',
    User.Instance.playerBattlePoint >= least ? ColorAuto.darkbule2 : ColorAuto.red,
    least / POWER_UNIT,
  );
}

/** The clubs to join, with a search and a filter. */
export class UnionTeamList {
  private readonly list: RecordList<ClubOffer>;
  private showsOnlyWithRoom = false;
  private form?: UnionTeamCreate;
  private invitations?: UnionTeamInviteSelf;

  constructor(
    private readonly view: ClubEntry,
    private readonly node: Node,
  ) {
    this.list = new RecordList(view, `${node.name}/board/table`, 'node/prefab_applyNode', (cell, club) =>
      this.setCardNode(cell, club),
    );
    const controls = {
      'top/btn_back': () => view.handleClose(),
      'board/btnSearch': () => this.clickSearch(),
      'board/btnMeet': () => this.setMeet(),
      'board/btnQuick': () => this.joinQuickly(),
      'board/btnCreate': () => this.openCreateNode(),
      'board/btnInvite': () => this.openInvite(),
    };
    for (const [path, action] of Object.entries(controls)) view.onClickNode(node.find(path), action);
    view.ctrl.getTeamListInfo(() => this.updateUI());
  }

  setRedTips(): void {
    const show = () => setShown(this.node.find('board/btnInvite/redTip'), !!User.Instance.TipsMap.clubInvite?.hasTips);
    this.view.delayTask(show, DOT_DELAY);
  }

  private updateUI(): void {
    const { meetListInfo, teamListInfo } = this.view.model;
    this.setRedTips();
    this.list.showFromStart(this.showsOnlyWithRoom ? meetListInfo : teamListInfo.list);
  }

  private setMeet(): void {
    this.showsOnlyWithRoom = !this.showsOnlyWithRoom;
    setShown(this.node.find('board/btnMeet/selected'), this.showsOnlyWithRoom);
    this.updateUI();
  }

  private setCardNode(cell: Node, club: ClubOffer): void {
    const button = cell.find('btnJoin')!;
    setLabel(cell.find('name'), getText('text00324', club.name, club.lv));
    setLabel(cell.find('power'), club.battlePoint);
    setLabel(cell.find('members'), getText('text01118', club.memberNum, club.memberMaxNum));
    showFlag(cell.find('flag'), club.pic);
    setLabel(button.find('txt'), buttonText(club));
    setShown(cell.find('needsApproval'), club.autoJoinFlag === 0);
    setPressable(button, !isFull(club));
    setRichText(cell.find('condition'), conditionText(club));
    this.view.onClickNode(cell.find('flag'), () => openClubDetail(club.id));
    this.view.onClickNode(button, () => this.clickEnter(club));
  }

  private clickEnter(club: ClubOffer): void {
    const { ctrl } = this.view;
    ctrl.applyEnter(club.id, () => {
      if (club.autoJoinFlag === 1) return ctrl.enter();
      club.hasApply = true;
      this.list.show(this.list.records);
      if (this.result.active) this.setCardNode(this.result, club);
    });
  }

  private joinQuickly(): void {
    const { ctrl } = this.view;
    ctrl.applyQuickEnter(hasJoined => (hasJoined ? ctrl.enter() : toast('text01134')));
  }

  private get result(): Node {
    return this.node.find('board/result')!;
  }

  private clickSearch(): void {
    const { text } = this.node.find('board/editSearch')!.get(EditBox)!;
    const club = text ? this.view.model.find(sendable(text)) : undefined;
    this.result.active = !!club;
    setShown(this.node.find('board/table'), !club);
    if (club) this.setCardNode(this.result, club);
    else if (text) toast('text01135');
  }

  private openCreateNode(): void {
    this.view.loadPrefab('view/prefab_createTeam', GameModule.UnionTeam, prefab => {
      this.form ??= new UnionTeamCreate(this.view, this.view.node.addChild(prefab.instantiate()));
      this.form.show();
    });
  }

  private openInvite(): void {
    this.view.loadPrefab('view/prefab_inviteSelf', GameModule.UnionTeam, prefab => {
      this.invitations ??= new UnionTeamInviteSelf(this.view, this.view.node.addChild(prefab.instantiate()));
      this.invitations.showNode();
      this.setRedTips();
    });
  }
}
