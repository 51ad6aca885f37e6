import { getText } from '../../../core/text/LanguageMgr';
import { Tool } from '../../../core/util/Tool';
import { setLabel, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import type { BracketMatch, TournamentMatch, TournamentTeam } from '../../../model/records/competitions/tournament';
import { type BracketPageNo, MatchState, Stage } from '../../../names/competitions/tournament';
import { clickRole } from '../../tips/people';
import type { CupHost } from '../CupHost';
import { deadlineOf, KickoffClock, type KickoffPhase, withDeadline } from '../KickoffClock';
import { clickVedio, enterBattle, hasTips, joinMatch } from '../live';
import { SubView } from '../SubView';
import { nameOf, serverText, showEmblem } from '../teams';

const OWN_COLOR = '#ffda2e';

/** One page of a bracket, with the button of the user's own match. */
export abstract class BracketPage extends SubView<CupHost> {
  /** Keys of the button's text before the kickoff, and when the page is opened after it. */
  protected readonly labels = { before: 'text00999', after: 'text00779' };
  private readonly clock = new KickoffClock({
    onPhase: (phase, before) => this.updateButton(phase, before),
    onTick: left => this.setLabel('btn_match/label_time', getText('text00998', Tool.ms2MS2(left))),
  });

  constructor(
    root: CupHost,
    prefab: string,
    private readonly host: Node,
    readonly type: BracketPageNo,
  ) {
    super(root, prefab);
  }

  protected abstract updateView(matchList: BracketMatch[]): void;

  open(matchList: BracketMatch[]): void {
    this.clock.cancelTask();
    this.ui.active = true;
    this.setShown('btn_match', false);
    // Servers that don't say what is left until a match of a knockout may send 0.
    this.updateView(matchList.map(match => withDeadline({ ...match, cd: match.cd || null })));
    this.updateTip();
  }

  override hide(): void {
    this.clock.cancelTask();
    super.hide();
  }

  updateTip(): void {
    if (this.ui) this.setShown('btn_match/sprite_tip', hasTips(this.root.cup.live.formationTip));
  }

  protected build(): void {
    this.ui.parent = this.host;
  }

  /** Puts the button at a place, if this is a match that the user has yet to play. */
  protected updateSelfMatch(match: TournamentMatch, { x, y }: { x: number; y: number }): void {
    if (match.matchState !== MatchState.pending || !(match.attTeam.isSelf || match.defTeam.isSelf)) return;
    this.setShown('btn_match', true);
    this.ui.find('btn_match')!.setPosition(x, y);
    this.onClick('btn_match', () => this.clickMatch(match));
    this.clock.start(deadlineOf(match));
  }

  protected updateReplay(path: string, { reportId }: TournamentMatch, isThere: boolean): void {
    this.setShown(path, isThere);
    this.onClick(path, () => clickVedio(reportId));
  }

  /** A team that is out is grey. */
  protected updateNode(node: Node, team: TournamentTeam, isOut = false): void {
    const color = team.isSelf ? OWN_COLOR : undefined;
    setLabel(node.find('label_name'), nameOf(team), color);
    setLabel(node.find('label_server'), serverText(team.serverName), color);
    setShown(node.find('sprite_empty'), false);
    setShown(node.find('way'), !!team.isSelf && !isOut);
    showEmblem(node.find('sprite_head'), team, isOut);
    this.root.onClickNode(node, () => clickRole(team, false));
  }

  private updateButton(phase: KickoffPhase, before?: KickoffPhase): void {
    const begun = before ? 'text00997' : this.labels.after;
    this.setLabel('btn_match/label_btn', getText(phase === 'kickoff' ? begun : this.labels.before));
    this.setShown('btn_match/sprite_bg_time', phase === 'counting');
    this.setShown('btn_match/label_time', phase === 'counting');
  }

  private clickMatch(match: TournamentMatch): void {
    const { live, openRoom } = this.root.cup;
    if (this.clock.phase === 'kickoff') joinMatch(live, match.id, () => enterBattle(live));
    else openRoom(match, Stage.knockout);
  }
}
