import { getText } from '../../../core/text/LanguageMgr';
import type { MatchResult, RankInfo } from '../../../model/records/match/MatchResult';
import { share } from '../figures';
import { ladderPicture, matchmakingBadge } from '../media';
import type { PanelNodes } from '../PanelNodes';
import { barText, ProgressRun } from './ProgressRun';

const BAR_WIDTH = 484;
/** The place of whoever is outside the ranking. */
const UNRANKED = 201;

type ShowBadge = (panel: PanelNodes, division: RankInfo) => void;

const placeOf = (place: number | undefined): number => (place == null || place === -1 ? UNRANKED : place);

/** The new place, with how far it lies from the old one. */
function moveText(before: number, after: number): string {
  if (after < before) return getText('text00421', after, before - after);
  if (after === before) return after === UNRANKED ? getText('text00419') : getText('text00420', after);
  return after === UNRANKED ? getText('text00417', after - before) : getText('text00418', after, after - before);
}

/** What a match of the ranked ladder has changed. */
export function updateRank(screen: PanelNodes, record: MatchResult): void {
  if (record.repeatWinTimes) screen.setText('txtWin', getText('text00414', record.repeatWinTimes));
  showLadder(screen.part('rank'), record, (panel, { rankPic, rankPicNum }) => {
    panel.setPicture('sprite_rank', ladderPicture(rankPic));
    panel.setShown('sprite_rankfont', !!rankPicNum);
    if (rankPicNum) panel.setPicture('sprite_rankfont', ladderPicture(`lv${rankPicNum}`));
  });
}

/** What a match of the matchmaking ladder has changed. */
export function updatePipeiRank(screen: PanelNodes, record: MatchResult): void {
  screen.move('rank', -2.4, -334);
  screen.hide('rank/sprite_rankfont');
  showLadder(screen.part('rank'), record, (panel, { rank }) => panel.setPicture('sprite_rank', matchmakingBadge(rank)));
}

function showLadder(panel: PanelNodes, record: MatchResult, showBadge: ShowBadge): void {
  const { beforeRankInfo, afterRankInfo } = record;
  if (!beforeRankInfo || !afterRankInfo) return;
  const [before, after] = [placeOf(record.beforeRankNo), placeOf(record.afterRankNo)];
  const showDivision = (division: RankInfo) => {
    panel.setText('label_rank', division.rankName);
    showBadge(panel, division);
  };
  panel.root.active = true;
  panel.setText('rank/label_from', before === UNRANKED ? getText('text00415') : getText('text00416', before));
  panel.setText('rank/rich_to', moveText(before, after));
  showDivision(beforeRankInfo);
  rankAnim(new ProgressRun(panel, BAR_WIDTH), record, beforeRankInfo.rank, afterRankInfo.rank, () =>
    showDivision(afterRankInfo),
  );
}

/** The top division has no next one: its bar is full, and its text is the points alone. */
function rankAnim(run: ProgressRun, record: MatchResult, from: number, to: number, enterDivision: () => void): void {
  const { beforePoint = 0, afterPoint = 0, needPoint = 0, nextNeedPoint = 0, maxRank } = record;
  const textIn = (rank: number, need: number) => (rank === maxRank ? barText('text00290') : barText('text00217', need));
  run.showChange(afterPoint - beforePoint);
  run.setBar(from === maxRank ? 1 : share(beforePoint, needPoint));
  run.setText(textIn(from, needPoint)(beforePoint));
  if (afterPoint === beforePoint) return;
  if (from === to) {
    if (from !== maxRank) run.runBar(share(afterPoint, needPoint));
    return run.runNumber(beforePoint, afterPoint, textIn(from, needPoint));
  }
  const isPromoted = to > from;
  run.runBar(isPromoted ? 1 : 0, () => {
    enterDivision();
    if (to === maxRank) return;
    run.setBar(isPromoted ? 0 : 1);
    run.runBar(share(afterPoint, nextNeedPoint));
  });
  run.runNumber(beforePoint, afterPoint, barText('text00217', needPoint), () =>
    run.runNumber(needPoint, afterPoint, textIn(to, nextNeedPoint)),
  );
}
