import { getText } from '../../../core/text/LanguageMgr';
import { type MaybeNode, setLabel, setShown } from '../../../core/view/widgets';
import type { Prefab } from '../../../engine/prefab/Prefab';
import type { Node } from '../../../engine/scene/Node';
import type { BetRecord, BetRecords, TournamentTeam } from '../../../model/records/competitions/tournament';
import { MatchState, Side } from '../../../names/competitions/tournament';
import { Network } from '../../../net/Network';
import { RecordList } from '../../screen/RecordList';
import { WindowDialog } from '../../screen/WindowDialog';
import type { BetRecordSettings } from '../settings';
import { nameOf, serverText, showEmblem } from '../teams';

const ROUND_NAMES = ['text01809', 'text01810', 'text01811', 'text01812', 'text01813', 'text01814'];
const USUAL_ODDS = 2;

function setTeamInfo(panel: MaybeNode, team: TournamentTeam, isBacked: boolean): void {
  showEmblem(panel?.find('sprite_badge'), team);
  setLabel(panel?.find('lb_server'), serverText(team.serverName));
  setLabel(panel?.find('lb_playerName'), nameOf(team));
  setShown(panel?.find('sprtie_supportted'), isBacked);
}

function createTableNode(cell: Node, { matchInfo, guessInfo }: BetRecord): void {
  const { round, attTeam, defTeam, matchState, winSide } = matchInfo;
  const { guessSide, guessPoints, winNum, ratio } = guessInfo;
  const isPlayed = matchState === MatchState.played;
  const part = (path: string) => cell.find(`content/${path}`);
  const name = ROUND_NAMES[round - 1];
  setLabel(part('lb_title'), name ? getText(name) : '');
  setTeamInfo(part('attTeam'), attTeam, guessSide === Side.host);
  setTeamInfo(part('defTeam'), defTeam, guessSide !== Side.host);
  setShown(part('sprite_right'), isPlayed && guessSide === winSide);
  setShown(part('sprite_wrong'), isPlayed && guessSide !== winSide);
  setShown(part('lb_state'), !isPlayed);
  setShown(part('lb_ratio'), isPlayed);
  setLabel(part('lb_ratio'), getText('text00993', ratio ?? USUAL_ODDS));
  setLabel(part('reward/label'), getText(isPlayed ? 'text00992' : 'text00991'));
  setLabel(part('reward/lb_value'), getText('text00303', isPlayed ? (winNum ?? 0) : guessPoints));
}

/** The user's bets in one cup, the latest first. */
export abstract class BetRecordDialog extends WindowDialog {
  /** Set by prefabs: a row. */
  itemNodePrefab!: Prefab;

  /** From the arguments. */
  protected abstract describe(): BetRecordSettings;

  protected onOpen(): void {
    const { fetch, values } = this.describe();
    const list = new RecordList(this, 'window/ItemList', this.itemNodePrefab, createTableNode);
    const show = this.whileOpen(({ recordList }: BetRecords) =>
      list.show((recordList ?? []).sort((a, b) => b.matchInfo.matchTime - a.matchInfo.matchTime)),
    );
    Network.Instance.send(fetch, ({ data }) => show(data), ...values);
  }
}
