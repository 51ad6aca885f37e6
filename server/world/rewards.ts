import type { RewardRecord } from '../../src/model/records/RewardRecord';
import { DropTypes } from '../../src/names/DropTypes';
import type { Owner } from './Owner';
import { type Currency, currencies, earn, gainExperience, playerOf } from './player';

/** What is to be given. `id` names the thing within its kind. */
export interface Reward {
  dropType: number;
  num: number;
  id?: number;
}

/** How one kind of thing is shown and given. */
interface RewardKind {
  /** What is particular about the record. */
  show(owner: Owner, reward: Reward): Partial<RewardRecord> & Pick<RewardRecord, 'name' | 'pic'>;
  give(owner: Owner, reward: Reward): void;
}

const kinds = new Map<number, RewardKind>();

/** Features that keep things add how a reward of their kind is shown and given. */
export function defineReward(dropType: number, kind: RewardKind): void {
  if (kinds.has(dropType)) throw new Error(`Rewards of kind ${dropType} are defined twice.`);
  kinds.set(dropType, kind);
}

/** Kinds of reward that are mere numbers of the player. */
export const Drop = {
  experience: 1,
  gold: DropTypes.Gold,
  diam: 3,
  energy: 4,
  coachexp: 5,
  memberExp: 8,
  brick: 12,
  kfCoin: 13,
  clubCoin: 14,
  fifaPoint: 15,
  fifaContribution: 18,
  zan: 19,
  kfPvpCoin: 20,
} as const;

const PICTURES: Partial<Record<Currency, string>> = { gold: 'icon_money', brick: 'icon_brick' };

defineReward(Drop.experience, {
  show: owner => ({ name: '球队经验', pic: 'icon_exp', currNum: playerOf(owner).playerExp }),
  give: (owner, { num }) => gainExperience(owner, num),
});

for (const [key, dropType] of Object.entries(Drop)) {
  if (key === 'experience') continue;
  const currency = key as Currency;
  defineReward(dropType, {
    show: owner => ({
      name: currencies[currency],
      pic: PICTURES[currency] ?? `icon_${currency}`,
      currNum: playerOf(owner)[currency],
    }),
    give: (owner, { num }) => earn(owner, currency, num),
  });
}

function kindOf({ dropType }: Reward): RewardKind {
  const kind = kinds.get(dropType);
  if (!kind) throw new Error(`Rewards of kind ${dropType} are not defined.`);
  return kind;
}

/** The record of a reward that may be had, with what the player holds now. */
export const showReward = (owner: Owner, reward: Reward): RewardRecord => ({
  quality: 4,
  currNum: 0,
  intro: '',
  effect: '',
  gotoType: '',
  gotostr: '',
  mustDrop: true,
  ...reward,
  ...kindOf(reward).show(owner, reward),
});

/** Gives all rewards. Answers their records, to be put into the reply. */
export function give(owner: Owner, rewards: readonly Reward[]): RewardRecord[] {
  return rewards.map(reward => {
    const record = showReward(owner, reward);
    kindOf(reward).give(owner, reward);
    return record;
  });
}
