import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import { atLeastAMinute } from '../../core/util/texts/durationTexts';
import type { BaseView } from '../../core/view/BaseView';
import { setText } from '../../core/view/widgets';

/** The line of a window that says how long its activity still runs. */
export interface TimeLine {
  /** Of a label or a rich text. */
  path: string;
  /** A text with one placeholder. */
  key: string;
  /** It reads the entry of the list, and not the details. */
  fromList?: boolean;
  /** `Tool.ms2DHM3` when absent, which then names a minute in the last one: a sentence needs its end. */
  format?(ms: number): string;
  /** It counts down, and closes the window in the end. */
  ticks?: boolean;
}

/** The line on the `headerTime` of the kit. */
export const onHeader = (key: string, options: Omit<TimeLine, 'path' | 'key'> = {}): TimeLine => ({
  path: 'window/cd/txt',
  key,
  ...options,
});

/** The bare duration there, of which nothing is left in the last minute. */
export const durationOnHeader = (options: Pick<TimeLine, 'fromList'> = {}): TimeLine =>
  onHeader('text00290', { format: Tool.ms2DHM3, ...options });

export function showTimeLine(view: BaseView, line: TimeLine, leftTime: number, onEnd: () => void): void {
  const format = line.format ?? (ms => Tool.ms2DHM3(atLeastAMinute(ms)));
  const textOf = (ms: number) => getText(line.key, format(ms));
  if (line.ticks) view.countDown(line.path, Math.max(1, leftTime), textOf, onEnd);
  else setText(view.getNode(line.path), textOf(leftTime));
}
