import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import type { Grouped, GroupMatch, StandingRecord } from '../../model/records/competitions/tournament';
import { Stage } from '../../names/competitions/tournament';
import { Events } from '../../names/Events';
import { Network } from '../../net/Network';
import { padEdges } from '../screen/padEdges';
import type { CupHost } from './CupHost';
import { deadlineOf, KickoffClock, type KickoffPhase, withDeadline } from './KickoffClock';
import { closeEditor, editLineup, enterBattle, hasTips, joinMatch } from './live';
import { SubView } from './SubView';
import type { GroupSettings } from './settings';
import { isPlayedOut, showFixture, showStandings } from './standings';
import { countdownText } from './times';

const LAST_ROUND = 6;

/** The letters of the groups, from the first on. */
export const GroupIndex = [...'ABCDEFGHIJKLMNOP'];

/** The user's next group match, and the table of any group. */
export class GroupView extends SubView<CupHost> {
  private data!: GroupMatch & Grouped;
  private currGroup = 1;
  private readonly clock = new KickoffClock({
    onPhase: (phase, before) => this.updateCD(phase, before),
    onTick: left => this.setLabel('top/label_countdown', countdownText(left)),
  });

  constructor(
    root: CupHost,
    private readonly groups: GroupSettings,
  ) {
    super(root, `${root.cup.prefab}_xiaozu`);
  }

  fetch(ready: (show: () => void) => void): void {
    Network.Instance.send(this.groups.fetch, ({ data }) => ready(() => this.open(data)), this.root.cup.matchId);
  }

  override hide(): void {
    this.clock.cancelTask();
    super.hide();
  }

  protected build(): void {
    const { cup } = this.root;
    this.ui.parent = this.root.getNode('xiaozu')!;
    padEdges(this.ui);
    this.onClick('btn_matchinfo', () => cup.openSchedule(Stage.groups));
    this.onClick('top/btn_format', () => editLineup(cup.live, { battleType: this.groups.kind }));
    this.onClick('top/btn_enter', () => this.clickEnterMatch());
    this.onClick('mid/bot/group/btn_left', () => this.browse(this.currGroup - 1 || this.groups.count));
    this.onClick('mid/bot/group/btn_right', () => this.browse((this.currGroup % this.groups.count) + 1));
    this.onClick('mid/bot/btn_my', () => this.browse(this.data.group));
    core.message.on(this.groups.endEvent, this.refresh, this);
    core.message.on(Events.Event_TipsPushInfoHasInit, this.updateTip, this);
  }

  private open(data: GroupMatch & Grouped): void {
    const isOver = isPlayedOut(data, LAST_ROUND);
    this.data = withDeadline(data);
    this.ui.active = true;
    this.setLabel('top/label_round', getText(this.groups.roundText, data.round));
    showFixture(this.ui, data, isOver);
    this.setShown('top/label_end', isOver);
    this.updateGroup(data.group, data.teamRankList);
    this.updateTip();
    if (isOver) this.clock.cancelTask();
    else this.clock.start(deadlineOf(this.data));
  }

  /** A hidden tab fetches when it is next shown. */
  private refresh(): void {
    const isShown = () => this.ui.isValid && this.ui.active;
    if (isShown()) this.fetch(show => isShown() && show());
  }

  private updateCD(phase: KickoffPhase, before?: KickoffPhase): void {
    const isOpen = phase === 'waiting';
    this.setShown('top/btn_format', isOpen);
    this.setShown('top/btn_enter', !isOpen);
    this.setShown('top/label_countdown', !isOpen);
    this.setLabel('top/btn_enter/label_btn', getText(phase === 'kickoff' ? 'text00779' : 'text00778'));
    if (phase === 'kickoff') this.setLabel('top/label_countdown', getText('text00780'));
    if (before === 'waiting') closeEditor(this.root.cup.live);
  }

  private updateGroup(group: number, lines: StandingRecord[]): void {
    this.currGroup = group;
    showStandings(this.ui.find('mid/teams/view/content'), lines, this.groups.rowColor);
    this.setLabel('mid/bot/group/label_group', getText('text01001', GroupIndex[group - 1]));
  }

  private updateTip(): void {
    for (const button of ['btn_format', 'btn_enter'])
      this.setShown(`top/${button}/sprite_tip`, hasTips(this.root.cup.live.formationTip));
  }

  private browse(group: number): void {
    const show = this.root.whileOpen((lines: StandingRecord[]) => this.updateGroup(group, lines));
    Network.Instance.send(this.groups.standings, ({ data }) => show(data.teamRankList), this.root.cup.matchId, group);
  }

  private clickEnterMatch(): void {
    const { cup } = this.root;
    const enter = () =>
      this.clock.phase === 'kickoff' ? enterBattle(cup.live) : cup.openRoom(this.data, Stage.groups);
    joinMatch(cup.live, this.data.id, this.root.whileOpen(enter));
  }
}
