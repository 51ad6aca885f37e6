import { players } from '../../../../content/catalogue/players';
import { equipmentReward } from '../../../../content/catalogue/rewards';
import { coaches } from '../../../../content/catalogue/squad/coaches';
import { equipment } from '../../../../content/catalogue/squad/equipment';
import { formations } from '../../../../content/catalogue/squad/formations';
import type { Performer } from '../../../../src/features/plaza/stage/records';
import type { PlayerRecord } from '../../../../src/model/records/PlayerRecord';
import { LaolunsiType } from '../../../../src/names/society/plazaScenes';
import { bots } from '../../../world/bots/bots';
import { between, pick, type Random, seeded, shuffled } from '../../../world/chance';
import type { World } from '../../../world/World';
import { luckyPlayers, performerOf } from './luckyPlayers';
import type { Show } from './programme';

const MOST_ON_STAGE = 12;
const GROUP_SIZES = [1, 1, 2, 3, 4, 6];
/** The least quality that is worth a stage. */
const SHOWY = 4;

const some = <T extends { quality: number }>(random: Random, things: readonly T[], count: number): T[] =>
  shuffled(
    random,
    things.filter(thing => thing.quality >= SHOWY),
  ).slice(0, count);

const cardsFor = (random: Random, count: number): PlayerRecord[] =>
  some(random, players, count).map(({ memberId, name, pic, quality, type, sp }) => ({
    memberId,
    name,
    pic,
    quality,
    type,
    sp,
    star: 3,
    lv: between(random, 40, 80),
  }));

const coachesFor = (random: Random, count: number): PlayerRecord[] =>
  some(random, coaches, count).map(({ coachId, name, pic, quality, sp }) => ({
    coachId,
    name,
    pic,
    quality,
    sp,
    star: 2,
    lv: between(random, 20, 60),
  }));

const feats: Record<LaolunsiType, (random: Random) => Partial<Performer>> = {
  [LaolunsiType.memberCall]: random => ({ cards: cardsFor(random, between(random, 2, 3)) }),
  [LaolunsiType.equipCall]: random => ({
    equips: some(random, equipment, between(random, 2, 4)).map(piece => equipmentReward(piece.id)),
  }),
  [LaolunsiType.coach]: random => ({ coaches: coachesFor(random, between(random, 1, 3)) }),
  [LaolunsiType.fifaArena]: random => ({
    num: between(random, 5, 20),
    info: {
      formationInfo: { pic: pick(random, formations).name, lv: between(random, 3, 10) },
      memberInfo: cardsFor(random, 1)[0],
      coachInfo: coachesFor(random, 1)[0],
    },
  }),
  [LaolunsiType.dianqiu]: random => ({ num: between(random, 8, 30), card: cardsFor(random, 1)[0] }),
};

const KINDS: LaolunsiType[] = Object.keys(feats).map(Number);

/** Whom a round of a show puts on the stage. No two rounds are of one kind; those with players come first, and bots fill the rest. */
export function performersOf(world: World, show: Show, round: number): { type: LaolunsiType; players: Performer[] } {
  const kinds = shuffled(seeded(`show ${show.start}`), KINDS)
    .map(type => ({ type, lucky: luckyPlayers(world, show, type) }))
    .sort((a, b) => b.lucky.length - a.lucky.length);
  const { type, lucky } = kinds[round - 1];
  const random = seeded(`show ${show.start} ${round}`);
  const extras = shuffled(random, bots).slice(0, Math.max(0, pick(random, GROUP_SIZES) - lucky.length));
  const players = [...lucky, ...extras.map(bot => performerOf(bot, feats[type](random)))];
  return { type, players: players.slice(0, MOST_ON_STAGE) };
}
