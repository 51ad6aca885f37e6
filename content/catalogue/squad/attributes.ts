import type { AttrKey, Attrs } from '../../../src/names/squad/attrs';
import { hash } from '../../paint/hash';
import type { Player } from '../players';

/** As the texts of equipment and bonuses name them; clients find the attribute of a text by these words. */
export const attrNames: Readonly<Record<AttrKey, string>> = {
  hp: '体力',
  att: '盘带',
  keep: '扑救',
  intercept: '拦截',
  def: '防守',
  kick: '射门',
  resist: '抢点',
  pass: '传球',
};

/** All eight attributes, each by a rule. Written out, as every request makes hundreds of them. */
export const makeAttrs = (value: (key: AttrKey) => number): Attrs => ({
  hp: value('hp'),
  att: value('att'),
  keep: value('keep'),
  intercept: value('intercept'),
  def: value('def'),
  kick: value('kick'),
  resist: value('resist'),
  pass: value('pass'),
});

/** Stamina is counted this much higher than the other attributes. */
export const HP_SCALE = 3;

/** The best attribute of a player of level 1 without stars, by quality. */
export const qualityBase: readonly number[] = [0, 80, 100, 125, 160, 210, 270];

/** Shares of the best attribute: by position, and for forwards who head. */
const profiles: readonly Attrs[] = [
  { hp: 1, att: 0.3, keep: 1, intercept: 0.6, def: 0.7, kick: 0.2, resist: 0.3, pass: 0.4 },
  { hp: 1, att: 0.4, keep: 0.1, intercept: 1, def: 0.9, kick: 0.3, resist: 0.4, pass: 0.4 },
  { hp: 0.9, att: 0.5, keep: 0.1, intercept: 0.8, def: 1, kick: 0.3, resist: 0.3, pass: 0.6 },
  { hp: 0.9, att: 0.9, keep: 0.1, intercept: 0.3, def: 0.3, kick: 0.6, resist: 0.4, pass: 1 },
  { hp: 0.9, att: 0.8, keep: 0.1, intercept: 0.2, def: 0.3, kick: 1, resist: 0.7, pass: 0.5 },
];
const headerProfile: Attrs = { ...profiles[4]!, kick: 0.7, resist: 1 };

const SPECIAL_GAIN = 1.08;
/** How far a player differs from others of his position, up or down. */
const SPREAD = 0.06;

const talents = new WeakMap<Player, Attrs>();

/** What a player is good at: his attributes for a best attribute of about 1. */
export function talentOf(player: Player): Readonly<Attrs> {
  const talent = talents.get(player) ?? dealTalent(player);
  talents.set(player, talent);
  return talent;
}

function dealTalent({ memberId, type, attType, sp }: Player): Attrs {
  const profile = attType === 2 ? headerProfile : profiles[type]!;
  return makeAttrs(key => {
    const own = 1 + SPREAD * ((hash(`${key}${memberId}`) % 21) / 10 - 1);
    return profile[key] * own * (sp ? SPECIAL_GAIN : 1) * (key === 'hp' ? HP_SCALE : 1);
  });
}
