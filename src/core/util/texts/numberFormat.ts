import { SdkConfig } from '../../config/SdkConfig';
import { getText } from '../../text/LanguageMgr';

interface Row {
  from: number;
  unit: number;
  /** The quotient is cut to this part of one. */
  part: number;
  key: string;
}

const CHINA: Row[] = [
  { from: 1e8, unit: 1e8, part: 100, key: 'text01712' },
  { from: 1e5, unit: 1e4, part: 100, key: 'text01713' },
];
const OVERSEAS: Row[] = [
  { from: 1e9, unit: 1e9, part: 100, key: 'text01819' },
  { from: 1e6, unit: 1e6, part: 10, key: 'text01818' },
  { from: 1e5, unit: 1e3, part: 10, key: 'text01817' },
];

/** A short text for a large number, cut and never rounded. Smaller and negative ones are written out. */
export function numberFormat(n: number): string {
  const row = (SdkConfig.isBR ? OVERSEAS : CHINA).find(({ from }) => n >= from);
  // One division, so that no rounding error takes a hundredth away.
  return row ? getText(row.key, Math.floor(n / (row.unit / row.part)) / row.part) : String(n);
}
