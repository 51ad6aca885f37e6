import { BattleManager } from '../../common/battle/BattleManager';
import { claim } from '../../common/claim/claim';
import { fillSlots } from '../../common/claim/fillSlots';
import { RecordList } from '../../common/screen/RecordList';
import { toast } from '../../common/tips/toast';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import type { BaseView } from '../../core/view/BaseView';
import { setLabel, setPressable, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { ScrollView } from '../../engine/widgets/ScrollView';
import { triggerGuide } from '../../model/guideEvents';
import type { MatchEnd } from '../../model/records/match/MatchResult';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { Actions, Network } from '../../net/Network';
import type { Challenge, ChallengeDetail, Difficulty } from './records';

export const DETAIL = 'content/prefab_week/detail/prefab_weekDetail';

const PLAYABLE = 1;

const namesOf = (skills: { name: string }[]) => skills.map(({ name }) => name).join('、') || getText('text00304');

/** The window of one challenge: its difficulties, each to be fought or swept. */
export class WeekDetail {
  private readonly ui: Node;
  private readonly rows: RecordList<Difficulty>;
  private challenge?: Challenge;
  private freeTimes = 0;

  constructor(
    private readonly view: BaseView,
    private readonly refreshWeek: () => void,
  ) {
    this.ui = view.getNode(DETAIL)!;
    this.rows = new RecordList(view, `${DETAIL}/window/tbview`, 'prefab_lineNode', (row, army) =>
      this.fillRow(row, army),
    );
    const shows = (button: string, path: string, isShown: boolean) =>
      view.onClickNode(this.ui.find(button), () => setShown(this.ui.find(path), isShown));
    shows('mask', '', false);
    shows('window/btn_close', '', false);
    shows('window/top/intro/btn_tip', 'introWindow', true);
    shows('introWindow', 'introWindow', false);
    core.message.on(Events.Event_Battle_End, (_event, end) => this.endBattle(end), view);
  }

  show(challenge: Challenge): void {
    this.GetWeekPower(challenge, () => {
      const isFirst = !this.challenge;
      this.challenge = challenge;
      this.ui.active = true;
      this.view.addOnceTask(() => this.ui.find('window/tbview')!.get(ScrollView)!.scrollToRight(0.1));
      if (isFirst) triggerGuide(Events.Event_Guide_Trigger_EnterChallenge);
    });
  }

  /** The week and, where one has been looked at, the challenge. */
  refresh(): void {
    this.refreshWeek();
    if (this.challenge) this.GetWeekPower(this.challenge);
  }

  private GetWeekPower(challenge: Challenge, then?: () => void): void {
    const draw = ({ data }: { data: ChallengeDetail }) => {
      this.draw(challenge, data);
      then?.();
    };
    Network.Instance.send(Actions.GetWeekPower, this.view.whileOpen(draw), challenge.powerId);
  }

  private draw({ powerId, name }: Challenge, detail: ChallengeDetail): void {
    const { ui } = this;
    const { armyWeekList, banSkillList, banNumberSkillList } = detail;
    const [mission, skills = ''] = detail.info.split('|');
    this.freeTimes = detail.freeTimes;
    this.view.setSpriteNode(ui.find('window/bg'), `texture/week_${powerId}`, GameModule.BiSaiChallenge, false);
    setLabel(ui.find('window/label_title'), name ?? '');
    setLabel(ui.find('window/top/mission/txt'), mission);
    setLabel(ui.find('window/top/skill/txt'), skills);
    setShown(ui.find('window/top/intro'), banSkillList.length + banNumberSkillList.length > 0);
    setShown(ui.find('introWindow'), false);
    setLabel(ui.find('introWindow/grid/skillContent/txt'), namesOf(banSkillList));
    setLabel(ui.find('introWindow/grid/numberContent/txt'), namesOf(banNumberSkillList));
    fillSlots(ui.find('window/top/first/rewards'), armyWeekList[0]?.firstReward);
    this.rows.show(armyWeekList);
  }

  private fillRow(row: Node, army: Difficulty): void {
    const isPlayable = army.state === PLAYABLE;
    const action = army.isFirstPass ? 'text00463' : 'text00464';
    setLabel(row.find('label_difficulty'), getText('text00462', army.difficulty));
    this.view.setSpriteNode(row.find('sprite_country'), `texture/country/${army.teamName}`, GameModule.Common);
    fillSlots(row.find('baseRewards'), army.commReward);
    fillSlots(row.find('probRewards'), army.equipReward);
    setShown(row.find('label_firstpass'), !army.isFirstPass);
    setLabel(row.find('btn_fight/label_btn'), getText(isPlayable ? action : 'text00465'));
    this.view.onClickNode(row.find('btn_fight'), () => this.play(army));
    setPressable(row.find('btn_fight'), isPlayable);
  }

  private play({ armyId, isFirstPass }: Difficulty): void {
    if (this.freeTimes === 0) toast('text00282');
    else if (isFirstPass) BattleManager.Instance.createWeekBattle(armyId);
    else claim(Actions.PowerSweep, [armyId], { refetch: () => this.refresh() });
  }

  private endBattle(end: MatchEnd | 'quit'): void {
    if (end !== 'quit' && end.win) gcore.uiMgr.showDropReward(end.leagueResult?.reward);
    this.refresh();
  }
}
