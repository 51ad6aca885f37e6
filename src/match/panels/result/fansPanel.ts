import { getText } from '../../../core/text/LanguageMgr';
import type { MatchResult } from '../../../model/records/match/MatchResult';
import { share } from '../figures';
import type { PanelNodes } from '../PanelNodes';
import { barText, ProgressRun } from './ProgressRun';

const BAR_WIDTH = 540;

/** What a league match has changed in the club's fans. A new level offers the way to the league's rush. */
export function updateDlsl(screen: PanelNodes, record: MatchResult, dslsGoto: (gotoStr: string) => void): void {
  if (record.oldFansLv == null) return;
  const panel = screen.part('dsls');
  panel.root.active = true;
  panel.setText('label_lv', getText('text00010', record.oldFansLv));
  panel.onClick('btn_goto', () => dslsGoto('activity_collection'));
  dslsAnim(new ProgressRun(panel, BAR_WIDTH), record, () => {
    panel.setText('label_lv', getText('text00010', record.newFansLv));
    panel.show('sprite_arrow', 'btn_goto');
  });
}

function dslsAnim(run: ProgressRun, record: MatchResult, enterLevel: () => void): void {
  const {
    oldFansNum = 0,
    newFansNum = 0,
    oldNextFansNum = 0,
    nextFansNum = 0,
    oldFansLv,
    newFansLv,
    maxFansLv,
  } = record;
  const [wasTop, isTop] = [oldFansLv === maxFansLv, newFansLv === maxFansLv];
  const towardsNext = barText('text00428', nextFansNum);
  const newText = isTop ? barText('text00429') : towardsNext;
  run.showChange(newFansNum - oldFansNum);
  run.setBar(wasTop ? 1 : share(oldFansNum, oldNextFansNum));
  run.setText((wasTop ? barText('text00290') : towardsNext)(oldFansNum));
  if (newFansNum === oldFansNum) return;
  if (newFansLv === oldFansLv) {
    if (!isTop) run.runBar(share(newFansNum, oldNextFansNum));
    return run.runNumber(oldFansNum, newFansNum, newText);
  }
  run.runBar(1, () => {
    if (isTop) return;
    run.setBar(0);
    run.runBar(share(newFansNum, nextFansNum));
  });
  run.runNumber(oldFansNum, oldNextFansNum, towardsNext, () => {
    enterLevel();
    run.setText((isTop ? barText('text00430') : towardsNext)(newFansNum));
    run.runNumber(oldNextFansNum, newFansNum, newText);
  });
}
