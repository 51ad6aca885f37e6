import { getText } from '../../../core/text/LanguageMgr';
import { Tool } from '../../../core/util/Tool';
import { CHAMPION, TeamState } from '../../../names/activities/summer';
import type { GuessInfo, GuessTeam } from '../records';

/** Both by the stage, from 0. */
const TITLES = ['text01878', 'text01869', 'text01870', 'text01871', 'text01872', 'text01873', 'text01874', 'text01875'];
const NAMES = ['text01878', 'text01876', 'text01850', 'text01849', 'text018481', 'text01877', 'text01877', 'text01875'];
const STATE_WEIGHTS = { [TeamState.playing]: 100_000, [TeamState.through]: 1000, [TeamState.out]: 10 };
const FIRST_KNOCKOUT = 2;

export const getTitleRankName = (round: number): string => getText(TITLES[round] ?? TITLES[0]!);
export const getRankName = (round: number): string => getText(NAMES[round] ?? NAMES[0]!);

const isMine = ({ myTeamInfo }: GuessInfo, { teamId }: GuessTeam) => myTeamInfo?.teamId === teamId;

/** Those that still have to play come first. */
export function sortedTeams(info: GuessInfo): GuessTeam[] {
  const timeWeight = (left: number) => (left > 0 ? 1000 : left === 0 ? 100 : 0);
  const score = (team: GuessTeam) =>
    1000 * team.round + STATE_WEIGHTS[team.state] + timeWeight(team.leftMatchTime) + (isMine(info, team) ? 100 : 0);
  return [...info.teamInfo].sort((a, b) => score(b) - score(a));
}

function timeText({ round }: GuessInfo, { leftMatchTime, state }: GuessTeam): string {
  if (round < FIRST_KNOCKOUT) return '';
  if (leftMatchTime > 0) return getText('text01864', Tool.ms2DHM2(leftMatchTime));
  if (state === TeamState.through) return getText('text01866');
  return getText(leftMatchTime === 0 ? 'text01865' : 'text01867');
}

/** The words on a team's card; a part without any is hidden. */
export function cardTexts(info: GuessInfo, team: GuessTeam): { pick?: string; rate?: string; time?: string } {
  const plain = getText('text00013', team.supportRate);
  const rate = isMine(info, team) ? getText('text01863', team.supportRate) : plain;
  if (team.state === TeamState.out)
    return info.round !== CHAMPION && (isMine(info, team) || team.round === info.round) ? { rate } : {};
  if (team.round === CHAMPION) return {};
  const time = timeText(info, team);
  return team.chooseState === 1 && team.state === TeamState.playing ? { pick: plain, time } : { rate, time };
}

export function stageTimeText({ leftTime, round }: GuessInfo): string {
  if (leftTime !== 0) return getText('text01852', Tool.ms2DHM3(leftTime));
  if (round === 0) return '';
  return getText(round === CHAMPION ? 'text01854' : 'text01853');
}

export function adviceText({ myTeamInfo, round }: GuessInfo): string {
  if (myTeamInfo) return myTeamInfo.state === TeamState.out && round !== CHAMPION ? getText('text01855') : '';
  if (round < FIRST_KNOCKOUT) return '';
  return getText(round === CHAMPION ? 'text01857' : 'text01856');
}

/** Whose team is out may pick again from the next stage on. */
export const mayPick = ({ myTeamInfo, round }: GuessInfo): boolean =>
  round !== CHAMPION && (!myTeamInfo || (myTeamInfo.state === TeamState.out && myTeamInfo.round !== round));
