import { getText } from '../../../core/text/LanguageMgr';
import type { PanelInfo } from '../../../model/records/match/Frame';
import { effectPairs } from '../../rules/effectPairs';
import { percent } from '../figures';

/** What changes a shot, in words, and what remains of it. An empty line is not shown. */
export interface ShotLines {
  effects: string;
  markers: string;
  strength: number;
  /** Per cent. */
  chance: number;
}

function markersLine(count: number, strength: number, chance: number): string {
  if (!strength && !chance) return '';
  if (!strength) return getText('text01328', count, percent(chance));
  return chance ? getText('text01330', count, strength, percent(chance)) : getText('text01329', count, strength);
}

/** Works the shooter's effects and his markers into the shot. */
export function shotLines(info: PanelInfo): ShotLines {
  const added = { kick: 0, kicke: 0 };
  const items = effectPairs(info.shootEffect).map(([name, text]) => {
    if (name !== 'kick' && name !== 'kicke') return '';
    const value = Number.parseFloat(text) || 0;
    added[name] = value;
    if (name === 'kick') return `${getText(value > 0 ? 'text01324' : 'text01325')}${value}`;
    return `${getText(value > 0 ? 'text01326' : 'text01327')}${percent(value)}%`;
  });
  const [lostStrength, lostChance] = info.defNum > 0 ? [Math.floor(info.defValue), info.defProb] : [0, 0];
  return {
    effects: items.join(' '),
    markers: markersLine(info.defNum, lostStrength, lostChance),
    strength: Math.max(info.minValue, info.shootValue + added.kick - lostStrength),
    chance: Math.max(0, percent(info.shootProb + added.kicke - lostChance)),
  };
}
