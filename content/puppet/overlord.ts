import { propSkeleton } from './propSkeleton';
import { puppetSkeleton } from './puppetSkeleton';

const TIERS = ['jin', 'yin', 'tong', 'putong'];

const forAllTiers = (nameOf: (tier: string) => string, clip: number) =>
  Object.fromEntries(TIERS.map(tier => [nameOf(tier), clip]));

/** The player who shoots before a draw of the overlord's pool. */
export function kickerSkeleton() {
  const puppet = puppetSkeleton('player');
  const { idle, line4_skill_shoot: shot } = puppet.animations;
  const animations = { ...forAllTiers(tier => `idle_${tier}`, idle), ...forAllTiers(tier => `attack_${tier}`, shot) };
  return { ...puppet, animations: { ...puppet.animations, ...animations } };
}

/** A golden burst and a rainbow, each on a bone of its own. An animation shrinks the other one to nothing. */
export function burstSkeleton() {
  const prop = propSkeleton('effect', '');
  const { frames, bones } = prop.clips[1]!;
  const nothing = Array<number>(frames + 1).fill(0);
  const hidden = { ...bones[0], scaleX: nothing, scaleY: nothing };
  const looks = ['plain', 'rainbow'];
  return {
    ...prop,
    bones: looks.map(name => ({ name, parent: -1, x: 0, y: 0 })),
    slots: looks.map((name, bone) => ({ ...prop.slots[0]!, name, bone, picture: `texture/bazhudrop/burst_${name}` })),
    clips: [
      { frames, bones: { 0: bones[0]!, 1: hidden } },
      { frames, bones: { 0: hidden, 1: bones[0]! } },
    ],
    animations: {
      idle: 0,
      ...forAllTiers(tier => `idle_${tier}`, 0),
      ...forAllTiers(tier => `idle_${tier}_caihong`, 1),
    },
  };
}
