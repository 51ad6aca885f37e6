import { RecordList } from '../../common/screen/RecordList';
import { clickRole } from '../../common/tips/people';
import { toast } from '../../common/tips/toast';
import { getText } from '../../core/text/LanguageMgr';
import { setLabel, setRichText, setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { User } from '../../model/User';
import { ColorAuto } from '../../names/ColorAuto';
import { ArmyState, TeamState } from '../../names/competitions/teamBattle';
import { Events } from '../../names/Events';
import { Factory } from '../../widgets/cards/Factory';
import { nameText, STRENGTH_UNIT, seatsOf } from './members';
import type { ListedTeam } from './records';
import { TeamPopup } from './TeamPopup';

const BADGE_SCALE = 0.66;
const RED = `#${ColorAuto.Red}`;
const DARK = '#3F485F';

/** The teams that are forming for one army. */
export class TeamBattleJoin extends TeamPopup {
  protected override readonly guideEvent = Events.Event_Guide_Trigger_EnterTeamBattleRoom;
  private teams!: RecordList<ListedTeam>;

  override onCreate(): void {
    const { view } = this.panel;
    this.teams = new RecordList(this, 'window/tableview', 'prefab_teambattle_joinnode', (row, team) =>
      this.fillRow(row, team),
    );
    this.onClosers(() => view.close('join'));
    this.onClickNode('window/btn_create', () => view.open('create'));
  }

  refresh(): void {
    const { currArmyData, missionData, teamList } = this.panel.data;
    const { name, cost, reward, state } = currArmyData!;
    const { createTimes } = missionData;
    this.showArmy(name, cost, reward, state === ArmyState.cleared);
    setLabel(this.getNode('window/label_num'), getText('team.timesLeft', createTimes), createTimes ? DARK : RED);
    this.teams.show(teamList.filter(team => team.state === TeamState.forming));
  }

  private fillRow(row: Node, team: ListedTeam): void {
    const { host, guest, places } = seatsOf(team);
    const { needBattlePoint } = team;
    setRichText(row.find('rich_name'), nameText(host));
    setLabel(row.find('label_power'), getText('text00361', host.battlePoint));
    for (const [place, member] of Object.entries(places)) {
      const slot = row.find(`players/${place}`)!;
      setShown(slot.find('sprite_badge'), !!member);
      setShown(slot.find('sprite_wait'), !member);
      if (member) Factory.Instance.createBadgeNodeByStr(member.role, slot.find('sprite_badge')!, BADGE_SCALE);
      this.onClickNode(slot, () => member && clickRole(member));
    }
    const request = row.find('right/label_request');
    const color = needBattlePoint > User.Instance.playerBattlePoint ? RED : DARK;
    setShown(request, needBattlePoint > 0);
    setLabel(request, getText('text01081', Math.floor(needBattlePoint / STRENGTH_UNIT)), color);
    const button = row.find('right/btn_join')!;
    button.get(Sprite)!.gray = !!guest;
    setLabel(button.find('txt'), getText(guest ? 'text01082' : 'text01083'));
    this.onClickNode(button, () => (guest ? toast('text01084') : this.panel.ctrl.joinTeam(team)));
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'teambattle:prefab_teambattle_join': TeamBattleJoin['args'];
  }
}
registerComponent('TeamBattleJoin', TeamBattleJoin);
