import { fillSlots } from '../../../common/claim/fillSlots';
import { padEdges } from '../../../common/screen/padEdges';
import { askThen } from '../../../common/tips/askThen';
import { getText } from '../../../core/text/LanguageMgr';
import { setLabel, setShown } from '../../../core/view/widgets';
import { Sprite } from '../../../engine/draw/sprite/Sprite';
import type { Prefab } from '../../../engine/prefab/Prefab';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import { ActivityId } from '../../../names/activities/ActivityId';
import { CHAMPION, TeamState } from '../../../names/activities/summer';
import { arenaConst } from '../../../names/competitions/arenaConst';
import { type ActivitySettings, ActivityWindow } from '../../frame/ActivityWindow';
import type { GuessInfo, GuessTeam } from '../records';
import { FULL_SCREEN, openSummerView, showFlag } from '../screens';
import { adviceText, cardTexts, getRankName, getTitleRankName, mayPick, sortedTeams, stageTimeText } from './teams';

const CONTINENTS: [arenaConst, string][] = [
  [arenaConst.ouzhou, 'text01859'],
  [arenaConst.meizhou, 'text01860'],
  [arenaConst.yatai, 'text01861'],
  [arenaConst.feizhou, 'text01862'],
];
const CONTENT = 'board/teams/view/content';

/** The teams of the summer's tournament by continent; the player supports one of them. */
export class DLSGuessView extends ActivityWindow<GuessInfo> {
  protected readonly settings: ActivitySettings = { ...FULL_SCREEN, id: ActivityId.DLS_Guess, opening: 'dialogFirst' };
  private card?: Prefab;

  protected onOpen(): void {
    padEdges(this.node);
    this.onClickNode('mine/btn_tip', () => openSummerView('jingcai/prefab_jingcaidetail_tip'));
    this.onClickNode(
      'mine/btn_reward',
      () => this.info && openSummerView('jingcai/prefab_jingcai_rewardView', this.info),
    );
    this.loadPrefab('jingcai/prefab_countrychoose', this.module, card => {
      this.card = card;
      this.redraw();
    });
  }

  protected draw(info: GuessInfo): void {
    const teams = sortedTeams(info);
    this.updatetop(info);
    this.setLabel('board/label_time', stageTimeText(info));
    this.setLabel('mine/label_tip', adviceText(info));
    for (const [continent, title] of CONTINENTS) {
      this.setLabel(`${CONTENT}/title${continent}/txt`, getText(title));
      this.showTeams(
        this.getNode(`${CONTENT}/area${continent}`)!,
        teams.filter(team => team.continent === continent),
      );
    }
  }

  protected override hasTip(info: GuessInfo): boolean {
    return mayPick(info);
  }

  private updatetop({ round, myTeamInfo, teamInfo, reward }: GuessInfo): void {
    const champion = round === CHAMPION ? teamInfo.find(team => team.round === CHAMPION) : undefined;
    this.setLabel('mine/label_title', getText('text01858', getTitleRankName(round)));
    this.setShown('mine/label_none', !myTeamInfo && !champion);
    for (const [name, team] of Object.entries({ user: myTeamInfo, champion })) {
      this.setShown(`mine/${name}`, !!team);
      if (!team) continue;
      showFlag(this, this.getNode(`mine/${name}/sprite_flag`), team.pic);
      this.setLabel(`mine/${name}/label_round`, getRankName(team.round));
    }
    this.setShown('mine/prize', round !== CHAMPION);
    fillSlots(this.getNode('mine/prize/rewards'), reward);
  }

  private showTeams(area: Node, teams: GuessTeam[]): void {
    if (!this.card) return;
    while (area.children.length < teams.length) area.addChild(this.card.instantiate());
    for (const [index, card] of area.children.entries()) this.setcountryNode(card, teams[index]);
  }

  private setcountryNode(card: Node, team: GuessTeam | undefined): void {
    card.active = !!team;
    if (!team) return;
    const { pick = '', rate = '', time = '' } = cardTexts(this.info!, team);
    showFlag(this, card.find('sprite_flag'), team.pic);
    for (const part of ['sprite_flag', 'stage']) {
      const sprite = card.find(part)?.get(Sprite);
      if (sprite) sprite.gray = team.state === TeamState.out;
    }
    setLabel(card.find('label_name'), team.name);
    setLabel(card.find('stage/txt'), getRankName(team.round));
    setLabel(card.find('label_rate'), rate);
    setLabel(card.find('label_time'), time);
    setLabel(card.find('btn_pick/txt'), pick);
    setShown(card.find('btn_pick'), pick !== '');
    this.onClickNode(card.find('btn_pick'), () => askThen(getText('text01868'), () => this.claim(team.teamId)));
  }
}
registerComponent('DLSGuessView', DLSGuessView);
