import { getText } from '../../text/LanguageMgr';
import { DateUtil } from '../DateUtil';

/** A duration in whole units: all of each, and what is left of the smaller one within the larger one. */
function unitsOf(ms: number) {
  const days = Math.floor(ms / DateUtil.DAY_MS);
  const hours = Math.floor(ms / DateUtil.HOUR_MS);
  const minutes = Math.floor(ms / DateUtil.MINUTE_MS);
  const seconds = Math.floor(ms / DateUtil.SEC_MS);
  return {
    days,
    hours,
    minutes,
    seconds,
    hoursOfDay: hours - 24 * days,
    minutesOfHour: minutes - 60 * hours,
    secondsOfMinute: seconds - 60 * minutes,
  };
}

type Unit = keyof ReturnType<typeof unitsOf>;
/** A text key and the numbers that fill it; null shows nothing. */
type Form = [key: string, ...units: Unit[]] | null;

/** The form for a duration of at least a day, an hour, a minute, and for a shorter one. */
type Forms = [day: Form, hour: Form, minute: Form, rest: Form];

const D_H: Form = ['text01694', 'days', 'hoursOfDay'];
const D_H_SHORT: Form = ['text01686', 'days', 'hoursOfDay'];
const H_M: Form = ['text01695', 'hours', 'minutesOfHour'];
const M: Form = ['text01693', 'minutes'];
const S: Form = ['text01799', 'seconds'];

const FORMS = {
  ms2DHM: [['text01687', 'days'], ['text01688', 'hours'], ['text01689', 'minutes'], ['text01690']],
  ms2DHM2: [['text01691', 'days'], ['text01692', 'hours'], M, null],
  ms2DH: [D_H, H_M, ['text01696'], ['text01696']],
  ms2DHM3: [D_H_SHORT, H_M, M, null],
  ms2DHM4: [D_H_SHORT, ['text01798', 'hours', 'minutesOfHour'], ['text01697', 'minutes'], null],
  ms2DHM5: [D_H, H_M, M, S],
} satisfies Record<string, Forms>;

/** The text of a duration in one of the forms; empty where the form has none. */
export function durationText(name: keyof typeof FORMS, ms: number): string {
  const units = unitsOf(ms);
  const [day, hour, minute, rest]: Forms = FORMS[name];
  if (units.days >= 1) return fill(day, units);
  if (units.hours >= 1) return fill(hour, units);
  return fill(units.minutes >= 1 ? minute : rest, units);
}

/** For a sentence that names what is left: most forms have no words for less than a minute. */
export const atLeastAMinute = (ms: number): number => Math.max(ms, DateUtil.MINUTE_MS);

/** HH:MM:SS, or days and hours from a day on. */
export function clockText(ms: number): string {
  const units = unitsOf(ms);
  if (units.days >= 1) return fill(D_H_SHORT, units);
  if (units.days < 0) return '';
  return [units.hours, units.minutesOfHour, units.secondsOfMinute].map(pad2).join(':');
}

/** Minutes and seconds without the hours, or days and hours from a day on. */
export function shortClockText(ms: number): string {
  const units = unitsOf(ms);
  if (units.days >= 1) return fill(D_H_SHORT, units);
  return units.days < 0 ? '' : getText('text00363', pad2(units.minutesOfHour), pad2(units.secondsOfMinute));
}

/** Hours, minutes and seconds with their units. */
export function longText(ms: number): string {
  const units = unitsOf(ms);
  if (units.hours >= 1) return fill(['text01699', 'hours', 'minutesOfHour', 'secondsOfMinute'], units);
  if (units.minutes >= 1) return fill(['text01700', 'minutes', 'secondsOfMinute'], units);
  return units.seconds >= 0 ? fill(S, units) : '';
}

/** The largest fitting unit alone. Sixty minutes are still minutes, and 24 hours still hours. */
export function largestUnitText(ms: number): string {
  const { minutes } = unitsOf(ms);
  if (minutes <= 60) return getText('text01693', minutes);
  if (minutes <= 1440) return getText('text01698', Math.floor(minutes / 60));
  return getText('text01691', Math.floor(minutes / 1440));
}

export function pad2(value: number): string {
  return value < 10 ? `0${value}` : String(value);
}

function fill(form: Form, units: ReturnType<typeof unitsOf>): string {
  if (!form) return '';
  const [key, ...names] = form;
  return getText(key, ...names.map(name => units[name]));
}
