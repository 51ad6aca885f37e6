import type { SkillEffect, SkillInfo } from '../../../../content/catalogue/skills';

/** A skill's effect for one holder: points of stamina or strength, and chances. */
export type Amounts = Required<SkillEffect>;

/** Banners leave out their line for a skill without parameters. */
const NO_PARAMETERS = 'times=1';

export function amountsOf({ effect }: SkillInfo, stamina: number): Amounts {
  const points = (share = 0) => Math.round(share * stamina);
  const { kick, resist, keep, hp, dam, kicke = 0, weaken = 0, guard = 0 } = effect;
  return {
    kick: points(kick),
    resist: points(resist),
    keep: points(keep),
    hp: points(hp),
    dam: points(dam),
    kicke,
    weaken,
    guard,
  };
}

/** "kick=120&kicke=0.05", as records and frames tell a skill's parameters. */
export function effectText({ effect }: SkillInfo, amounts: Amounts): string {
  let text = '';
  for (const key in effect) text += `${text && '&'}${key}=${amounts[key as keyof Amounts]}`;
  return text || NO_PARAMETERS;
}
