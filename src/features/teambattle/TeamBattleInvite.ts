import { RecordList } from '../../common/screen/RecordList';
import { clickRole } from '../../common/tips/people';
import { toast } from '../../common/tips/toast';
import { getText } from '../../core/text/LanguageMgr';
import { setLabel } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { InviteType } from '../../names/competitions/teamBattle';
import { Actions, Network } from '../../net/Network';
import { Factory } from '../../widgets/cards/Factory';
import type { Candidate } from './records';
import { TeamPopup } from './TeamPopup';

const TABS = { btn_union: InviteType.club, btn_friend: InviteType.friends };
const BADGE_SCALE = 0.82;

/** Members of the user's club, and friends, to be asked into the team. */
export class TeamBattleInvite extends TeamPopup {
  private list!: RecordList<Candidate>;

  override onCreate(): void {
    const { view, data } = this.panel;
    const changeInviteType = (type: InviteType) => data.getInviteData(type, () => this.refresh());
    this.list = new RecordList(this, 'window/tableview', 'prefab_teambattle_invitenode', (row, one) =>
      this.fillRow(row, one),
    );
    this.onClosers(() => view.close('invite'));
    for (const [name, type] of Object.entries(TABS))
      this.onClickNode(`window/tabs/${name}`, () => changeInviteType(type));
    this.onClickNode('window/btn_refresh', () => changeInviteType(InviteType.club));
  }

  refresh(): void {
    const { inviteType, candidates } = this.panel.data;
    for (const [name, type] of Object.entries(TABS)) this.setShown(`window/tabs/${name}/selected`, type === inviteType);
    this.setShown('window/btn_refresh', inviteType === InviteType.club);
    this.list.showFromStart(candidates);
  }

  private fillRow(row: Node, candidate: Candidate): void {
    const { playerName, playerLv, battlePoint, serverName, pic, invited } = candidate;
    const isOnline = candidate.onlineState === 1;
    setLabel(row.find('label_name'), getText('text01076', playerName, playerLv));
    setLabel(row.find('label_power'), getText('text00361', battlePoint));
    setLabel(row.find('label_server'), serverName);
    setLabel(row.find('label_state'), getText(isOnline ? 'text00956' : 'text01077'), isOnline ? '#16B400' : '#7E7E7E');
    Factory.Instance.createBadgeNodeByStr(pic, row.find('player')!, BADGE_SCALE);
    row.find('btn_invite')!.get(Sprite)!.gray = !!invited;
    setLabel(row.find('btn_invite/txt'), getText(invited ? 'text00505' : 'text00506'));
    this.onClickNode(row.find('player'), () => clickRole(candidate));
    this.onClickNode(row.find('btn_invite'), () => this.invite(candidate));
  }

  private invite(candidate: Candidate): void {
    if (candidate.invited) return toast('text01078');
    const invited = () => {
      candidate.invited = 1;
      this.list.show(this.list.records);
    };
    Network.Instance.send(Actions.TeamBattleInvite, this.whileOpen(invited), candidate.playerId);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'teambattle:prefab_teambattle_invite': TeamBattleInvite['args'];
  }
}
registerComponent('TeamBattleInvite', TeamBattleInvite);
