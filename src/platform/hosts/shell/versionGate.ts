import { gcore } from '../../../core/gcore';

/** Android shells before this one carry no adverts. */
const FIRST_WITH_ADVERTS = '1.0.3';

/** Of dotted versions. Missing parts are 0, and parts that are no numbers are passed over. */
export function compareVersionGreaterOrEqual(a: string, b: string): boolean {
  if (!a || !b) return false;
  const [left, right] = [a.split('.').map(Number), b.split('.').map(Number)];
  for (let at = 0; at < Math.max(left.length, right.length); at++) {
    const lead = (left[at] ?? 0) - (right[at] ?? 0);
    if (lead) return lead > 0;
  }
  return true;
}

export const shellHasAdverts = (): boolean => compareVersionGreaterOrEqual(gcore.config.appVersion, FIRST_WITH_ADVERTS);
