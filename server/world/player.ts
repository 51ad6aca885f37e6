import { FIRST_BADGE } from '../../content/catalogue/clubs';
import { itemByPic } from '../../content/catalogue/items';
import { demand } from '../net/Refusal';
import { defineSlice, type Owner } from './Owner';
import { count } from './progress/counters';

/** What a new player owns and shows. Every field but the looks is pushed to the client when it changes. */
const NEW_PLAYER = {
  playerName: '',
  playerLv: 1,
  playerExp: 0,
  /** Of the main line-up; see `refresh`. */
  playerBattlePoint: 0,
  vipLv: 0,
  /** Badge, title, unused, stars of the title, stars of the badge. */
  playerRole: `${FIRST_BADGE},,,0,0`,
  /** Ten parts: hair, face, cloth, pant, skin, ride, three pets, suit. */
  avatar: 'hair_user,face_user,clothes_user_s,pants_user_s,skin_fleshcolor,,,,,',
  battleBg: '',
  useStreetAvatar: '0',
  clubName: '',
  /** The campaign stage that comes next. */
  armyId: 101,
  dlcVersion: 0,
  gold: 0,
  diam: 0,
  energy: 120,
  maxEnergy: 120,
  coachexp: 0,
  memberExp: 0,
  payPoint: 0,
  limitPayPoint: 0,
  brick: 0,
  kfCoin: 0,
  clubCoin: 0,
  zan: 0,
  redItemNum: 0,
  yellowItemNum: 0,
  purpleItemNum: 0,
  fifaPoint: 0,
  fifaContribution: 0,
  fifaArenaPoint: 0,
  kfPvpCoin: 0,
  guessPoint: 0,
  leagueTimes: 0,
  /** From when on the next point of energy comes back, in milliseconds. */
  energyTime: 0,
};

type Player = typeof NEW_PLAYER;

const VETERAN: Partial<Player> = {
  playerName: '绿茵老将',
  playerLv: 60,
  vipLv: 8,
  // One win short of the trip to the second town: once that is offered, its window opens at every login.
  armyId: 1009,
  gold: 50_000_000,
  diam: 100_000,
  coachexp: 500_000,
  memberExp: 5_000_000,
  payPoint: 5000,
  brick: 2000,
  kfCoin: 20_000,
  clubCoin: 20_000,
  zan: 50_000,
  redItemNum: 100,
  yellowItemNum: 100,
  purpleItemNum: 100,
  fifaPoint: 20_000,
  fifaContribution: 20_000,
  fifaArenaPoint: 20_000,
  kfPvpCoin: 20_000,
  guessPoint: 10_000,
};

export const playerOf = defineSlice<Player>('player', owner => ({
  ...NEW_PLAYER,
  ...(owner.start === 'veteran' ? VETERAN : undefined),
}));

/** What can be earned and spent, with the item of the catalogue that stands for it. */
export const currencies = {
  gold: 'icon_money',
  diam: 'icon_diam',
  energy: 'icon_energy',
  coachexp: 'icon_coachexp',
  memberExp: 'icon_memberexp',
  payPoint: 'icon_daibi',
  brick: 'icon_goldbrick',
  kfCoin: 'icon_kfmatch3',
  clubCoin: 'icon_union',
  zan: 'icon_pvppoint',
  redItemNum: 'icon_equipdraw03',
  yellowItemNum: 'icon_equipdraw02',
  purpleItemNum: 'icon_equipdraw01',
  fifaPoint: 'icon_FApoint',
  fifaContribution: 'icon_FAcontribution',
  fifaArenaPoint: 'icon_qualifying',
  kfPvpCoin: 'icon_matchpoint',
  guessPoint: 'icon_lotteryticket1',
} as const satisfies Partial<Record<keyof Player, string>>;

export type Currency = keyof typeof currencies;
const byPic = new Map(Object.entries(currencies).map(([currency, pic]) => [pic as string, currency as Currency]));

/** The currency that an item stands for, if it is one. */
export const currencyOf = (pic: string): Currency | undefined => byPic.get(pic);

export type Price = Partial<Record<Currency, number>>;

/** Takes a whole price, or refuses and takes nothing. */
export function pay(owner: Owner, price: Price): void {
  const player = playerOf(owner);
  const parts = Object.entries(price) as [Currency, number][];
  for (const [currency, amount] of parts) {
    if (!(amount >= 0)) throw new Error(`A price of ${amount} ${currency}`);
    demand(player[currency] >= amount, `${itemByPic(currencies[currency])?.name}不足`);
  }
  for (const [currency, amount] of parts) {
    player[currency] -= amount;
    count(owner, `spent:${currency}`, amount);
  }
}

export function earn(owner: Owner, currency: Currency, amount: number): void {
  if (!(amount >= 0)) throw new Error(`Earning ${amount} ${currency}`);
  playerOf(owner)[currency] += amount;
}

export const MAX_LEVEL = 200;

/** Team experience that leads from one level to the next. */
export const experienceFor = (level: number): number => Math.round(10 * level ** 1.3) * 10;

/** At each of these the level stands still until its cap is broken. */
export const LEVEL_CAPS = [40, 70, 100, 130, 160];

const caps = defineSlice('levelCaps', () => ({ broken: 0 }));

/** The level at which the next break is due; after the last, the highest there is. */
export const levelCap = (owner: Owner): number =>
  LEVEL_CAPS.find(cap => cap >= playerOf(owner).playerLv && cap > caps(owner).broken) ?? MAX_LEVEL;

/** What was gained at the cap counts from now on. */
export function breakLevelCap(owner: Owner): void {
  caps(owner).broken = levelCap(owner);
  gainExperience(owner, 0);
}

/** Adds team experience, over as many levels as it suffices for. */
export function gainExperience(owner: Owner, amount: number): void {
  const player = playerOf(owner);
  player.playerExp += amount;
  while (player.playerLv < levelCap(owner) && player.playerExp >= experienceFor(player.playerLv)) {
    player.playerExp -= experienceFor(player.playerLv);
    player.playerLv += 1;
  }
  if (player.playerLv === MAX_LEVEL) player.playerExp = Math.min(player.playerExp, experienceFor(MAX_LEVEL));
}

/** For developers: as `gainExperience`, breaking every cap on the way. */
export function gainExperiencePastCaps(owner: Owner, amount: number): void {
  gainExperience(owner, amount);
  while (playerOf(owner).playerLv === levelCap(owner) && levelCap(owner) < MAX_LEVEL) breakLevelCap(owner);
}
