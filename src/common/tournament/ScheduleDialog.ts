import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import { type MaybeNode, setLabel, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import type { ScheduleReply, ScheduleRow, ScoredTeam } from '../../model/records/competitions/tournament';
import { ColorAuto } from '../../names/ColorAuto';
import { MatchState } from '../../names/competitions/tournament';
import type { ArgumentValue } from '../../net/frame/argumentText';
import { Network } from '../../net/Network';
import type { ActionAnswering } from '../../net/Replies';
import { type CellPrefab, RecordList } from '../screen/RecordList';
import { WindowDialog } from '../screen/WindowDialog';
import { nameOf, serverText, showEmblem } from './teams';

/** What a schedule asks for, and how it heads a row. */
export interface ScheduleSettings {
  action: ActionAnswering<ScheduleReply>;
  values: ArgumentValue[];
  row: CellPrefab;
  caption(round: number): string;
}

/** The goals of a shoot-out count in a schedule. */
const totalOf = ({ score, spotScore }: ScoredTeam): number => (score ?? 0) + (spotScore ?? 0);

type MarkedRow = ScheduleRow & { next: boolean };

/** By round and group. A match that follows a played one is the next, and so is the first while nothing has begun. */
export function markNext(rows: readonly ScheduleRow[]): MarkedRow[] {
  const sorted = [...rows].sort((a, b) => a.round - b.round || (a.group ?? 0) - (b.group ?? 0));
  const isDue = (i: number) =>
    i === 0
      ? (sorted[1]?.state ?? MatchState.pending) === MatchState.pending
      : sorted[i - 1].state === MatchState.played;
  return sorted.map((row, i) => ({ ...row, next: row.state === MatchState.pending && isDue(i) }));
}

function setTeamNode(node: MaybeNode, team: ScoredTeam): void {
  setLabel(node?.find('txtName'), nameOf(team));
  showEmblem(node?.find('icon'), team);
  setLabel(node?.find('txtServer'), serverText(team.serverId));
}

function updateTbNode(cell: Node, { attTeam, defTeam, state, matchTime, next }: MarkedRow): void {
  const isPending = state === MatchState.pending;
  const score = getText('text00363', ...[attTeam, defTeam].map(totalOf));
  const color = next ? `#${ColorAuto.White}` : '#8F8F8F';
  setTeamNode(cell.find('attTeam'), attTeam);
  setTeamNode(cell.find('defTeam'), defTeam);
  setShown(cell.find('next'), next);
  setShown(cell.find('iconVs'), isPending);
  setLabel(cell.find('txtPoint'), isPending ? '' : score);
  setLabel(cell.find('time/txtTime'), Tool.ms2HM1(matchTime), color);
  setLabel(cell.find('time/txtDate'), Tool.ms2MD1(matchTime), color);
}

/** The matches of a stage, with their scores or their kickoffs. */
export abstract class ScheduleDialog extends WindowDialog {
  /** From the arguments. */
  protected abstract describe(): ScheduleSettings;

  protected onOpen(): void {
    const { action, values, row, caption } = this.describe();
    const list = new RecordList<MarkedRow>(this, 'window/tableview', row, (cell, match) => {
      setLabel(cell.find('txtRound'), caption(match.round));
      updateTbNode(cell, match);
    });
    const show = this.whileOpen(({ results, matchList }: ScheduleReply) =>
      list.show(markNext(results ?? matchList ?? [])),
    );
    Network.Instance.send(action, ({ data }) => show(data), ...values);
  }
}
