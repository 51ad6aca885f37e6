import { fillSlots } from '../../common/claim/fillSlots';
import { RecordList } from '../../common/screen/RecordList';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import { setLabel, setRichText, setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Node } from '../../engine/scene/Node';
import { Button } from '../../engine/widgets/Button';
import { GameConst } from '../../model/const/GameConst';
import { triggerGuide } from '../../model/guideEvents';
import { branchGuide } from '../../model/guides';
import { ArmyState } from '../../names/competitions/teamBattle';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import type { Army, Power } from './records';
import type { TeamBattle } from './TeamBattle';

const PATH = 'mission/prefab_teambattle_mission';
const DIMMED = '#969696';

/** The armies of a weekday, below the formations of that day and its neighbours. */
export class TeamMissionView {
  private readonly ui: Node;
  private readonly armies: RecordList<Army>;

  constructor(private readonly panel: TeamBattle) {
    this.ui = panel.getNode(PATH)!;
    this.armies = new RecordList(
      panel,
      `${PATH}/missions/tableview`,
      'prefab_teambattle_missionnode',
      (cell, army, index) => {
        cell.name = `${index}`;
        this.fillArmy(cell, army);
      },
    );
    panel.onClickNode(this.ui.find('formations/btn_left'), () => this.turn(-1));
    panel.onClickNode(this.ui.find('formations/btn_right'), () => this.turn(1));
    panel.onClickNode(
      this.ui.find('infos/btn_tip'),
      () => void gcore.uiMgr.openUI('prefab_rules', GameModule.TeamBattle),
    );
  }

  show(): void {
    this.refresh();
    triggerGuide(Events.Event_Guide_Trigger_EnterTeamBattle);
  }

  refresh(): void {
    const { ui } = this;
    const { data } = this.panel;
    const { createTimes, maxCreateTimes } = data.missionData;
    const { totalStar, reward, armyList } = data.currChooseMissionData;
    const rewards = reward.map(({ pic, num }) => getText('team.reward', pic, num)).join(' ');
    ui.active = true;
    setRichText(ui.find('infos/stars/rich_star'), getText('text01089', totalStar));
    setRichText(ui.find('infos/rewards/rich_reward'), getText('text00335', rewards));
    setRichText(
      ui.find('infos/times/rich_num'),
      getText(createTimes ? 'text01091' : 'text01090', createTimes, maxCreateTimes),
    );
    setLabel(ui.find('infos/times/label_tip'), getText('text01092', maxCreateTimes));
    for (const offset of [-1, 0, 1]) {
      const card = ui.find(`formations/formation${offset + 2}`)!;
      this.fillFormation(card, data.powerAt(offset));
      this.panel.onClickNode(card, () => offset && this.turn(offset));
    }
    this.armies.show(armyList);
  }

  private turn(by: number): void {
    const { data } = this.panel;
    data.getCurrMissionData(() => this.refresh(), data.powerAt(by));
  }

  private fillFormation(card: Node, { open, formationInfo: { pic, name } }: Power): void {
    const isToday = open === this.panel.data.missionData.dayWeek;
    const color = isToday ? '#ffffff' : DIMMED;
    const picture = card.find('sprite_formation')!;
    this.panel.setSpriteNode(picture, `formation/sprite_embattle_${pic}`, GameModule.FormationCommon, false);
    picture.get(Sprite)!.color = color;
    setShown(card.find('sprite_lock'), !isToday);
    setLabel(card.find('label_top'), isToday ? getText('text01561') : getText('text01093', Tool.getDay(open)), color);
    setLabel(card.find('label_formation'), name, color);
  }

  private fillArmy(cell: Node, army: Army): void {
    const { data, ctrl } = this.panel;
    const isToday = data.currDay === data.missionData.dayWeek;
    const isLocked = army.state === ArmyState.locked;
    const isEarly = data.currChooseMissionData.serverOpenDay < army.openDay;
    setLabel(cell.find('label_name'), army.name);
    setLabel(cell.find('label_tip'), isEarly ? getText('text01094', army.openDay) : getText('text01095'));
    setLabel(cell.find('teams/label_num'), army.teamSize);
    for (const part of ['label_tip', 'sprite_lock']) setShown(cell.find(part), isLocked);
    setShown(cell.find('stars'), !isLocked);
    setShown(cell.find('teams'), isToday && !isLocked && army.teamSize > 0);
    setShown(cell.find('sprite_mask'), !isToday);
    for (const [index, star] of cell.find('stars')!.children.entries()) setShown(star.find('light'), index < army.star);
    const rewards = cell.find('rewards')!;
    fillSlots(rewards, army.reward, army.hasPass);
    const isGuided = branchGuide.isCurrGuideEqual(GameConst.guide_branch_TeamBattle);
    for (const button of rewards.getAllBelow(Button)) button.interactable = !isGuided;
    this.panel.onClickNode(cell, () => isToday && !isLocked && ctrl.openTeamList(army));
  }
}
