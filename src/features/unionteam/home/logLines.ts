import { getText } from '../../../core/text/LanguageMgr';
import { Tool } from '../../../core/util/Tool';
import { escapeText } from '../../../engine/draw/richtext/escapeText';
import { ColorAuto } from '../../../names/ColorAuto';
import { ClubEvent, ClubPos } from '../../../names/society/club';
import type { LogEntry } from '../records';

/** A day's header, or the rich text of an entry. */
export type LogLine = { day: string } | { text: string };

const positionName = (field: string) => getText(Number(field) === ClubPos.cap ? 'text00759' : 'text00758');

const TEXTS: Record<ClubEvent, (...fields: string[]) => string> = {
  [ClubEvent.founded]: (...all) => getText('text01584', all.join()),
  [ClubEvent.joined]: (...all) => getText('text01585', all.join()),
  [ClubEvent.quit]: (...all) => getText('text01586', all.join()),
  [ClubEvent.kicked]: (by, who) => getText('text01587', who, by),
  [ClubEvent.appointed]: (by, who, position) => getText('text01588', by, positionName(position), who),
  [ClubEvent.transferred]: (by, who) => getText('text01589', by, who),
  [ClubEvent.demoted]: (by, who) => getText('text01590', who, by),
  [ClubEvent.impeached]: (by, who) => getText('text01591', who, by),
  [ClubEvent.grew]: level => getText('text01592', ColorAuto.green, level),
};

/** The newest first, each day below its header. */
export function logLines(entries: readonly LogEntry[]): LogLine[] {
  const days = new Set<string>();
  return [...entries]
    .reverse()
    .sort((a, b) => b.time - a.time)
    .flatMap(({ time, type, param }) => {
      const day = Tool.ms2MDW(time);
      const line = { text: TEXTS[type]?.(...escapeText(param ?? '').split(',')) ?? '' };
      if (days.has(day)) return [line];
      days.add(day);
      return [{ day }, line];
    });
}
