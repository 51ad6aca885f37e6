import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import { setLabel, setShown } from '../../core/view/widgets';
import { platform } from '../../engine/platform/current';
import type { Node } from '../../engine/scene/Node';
import { FINAL_CALL } from '../../names/competitions/tournament';

const isToday = (time: number) => Tool.ms2ymd(time) === Tool.ms2ymd(platform().clock.now());

export const dayWord = (time: number): string => getText(isToday(time) ? 'text01414' : 'text01415');

/** Empty for today. */
export const dayPrefix = (time: number): string => (isToday(time) ? '' : getText('text01415'));

export const countdownText = (left: number): string => getText('text00756', Tool.ms2MS2(left));

/** The bubble of a screen's schedule button: when the line-up closes. Hidden without a kickoff. */
export function updateMatchBtn(screen: Node, matchTime?: number | null): void {
  setShown(screen.find('btn_matchinfo/tip'), !!matchTime);
  if (!matchTime) return;
  const closing = matchTime - FINAL_CALL;
  setLabel(screen.find('btn_matchinfo/tip/label_tip'), getText('text01419', dayWord(closing), Tool.ms2HM1(closing)));
}

/** A text that takes the first and the last day of a stage. */
export const datesText = (key: string, { startTime, endTime }: { startTime: number; endTime: number }): string =>
  getText(key, Tool.ms2ymd(startTime), Tool.ms2ymd(endTime));
