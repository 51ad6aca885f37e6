import { clubs } from '../catalogue/clubs';
import { countries } from '../catalogue/countries';
import { playerById, playerByPic } from '../catalogue/players';
import { skinByPic } from '../catalogue/squad/skins';
import type { Look } from './figure';
import { hash } from './hash';
import { tones } from './palette';

const shorts = ['#ffffff', '#2f3a4a', '#2c6cb0', '#b5382f', '#1f7a41'];

/** Skin colours by continent, the more usual ones more often. */
const skins: Record<string, string[]> = {
  EU: ['ffdbb4', 'f2c79c', 'edb98a', 'ffdbb4', 'ae5d29'],
  SA: ['edb98a', 'd08b5b', 'ae5d29', 'f2c79c'],
  NA: ['edb98a', 'd08b5b', 'ffdbb4', '7a4a2e'],
  AF: ['7a4a2e', 'ae5d29', '7a4a2e', '614335'],
  AS: ['ffdbb4', 'f2c79c', 'edb98a'],
  OC: ['ffdbb4', 'edb98a', 'd08b5b'],
};
const continents = new Map(countries.map(({ code, continent }) => [code, continent]));

/** In a skin, a player keeps his face and wears one of these. */
const SKIN_SHIRTS = ['purple', 'pink', 'night', 'orange', 'cream', 'red', 'blue'] as const;

/** People of the town who join the team, with the cards that they become. */
const RECRUITS = new Map(Object.entries({ sevtan: 1004, nubrik: 1005, folmet: 1006, pirwalt: 1007 }));

/** As they walk through the town. */
const TOWNSFOLK: Look[] = [
  {
    seed: 'user',
    role: 'player',
    skin: 'ffdbb4',
    haircut: { hair: '7a4a2a', top: 'dreads01' },
    shirt: tones.green,
    shorts: '#ffffff',
  },
  {
    seed: 'mimei',
    role: 'player',
    skin: 'ffdbb4',
    haircut: { hair: 'b8692f', top: 'bob' },
    shirt: tones.pink,
    shorts: '#c8447a',
  },
];

/** The look behind a portrait's key. A key that no table knows gets a look of its own too. */
export function lookOf(pic: string, role: Look['role'] = 'player'): Look {
  const known = TOWNSFOLK.find(({ seed }) => seed === pic);
  if (known) return known;
  const recruit = playerById(RECRUITS.get(pic) ?? 0);
  if (recruit) return lookOf(recruit.pic, role);
  const seed = hash(pic);
  const player = playerByPic(pic);
  const wearer = playerById(skinByPic(pic)?.memberId ?? 0);
  if (wearer)
    return { ...lookOf(wearer.pic), shirt: tones[SKIN_SHIRTS[seed % SKIN_SHIRTS.length]!], shorts: '#ffc93c' };
  if (role === 'coach') return { seed: pic, role, shirt: tones[seed % 2 ? 'night' : 'blue'], shorts: '#2f3a4a' };
  const club = clubs[player ? player.clubId - 1 : seed % clubs.length]!;
  const skin = player && skins[continents.get(player.country) ?? 'EU'];
  return {
    seed: pic,
    role: player?.type === 0 ? 'keeper' : role,
    shirt: tones[player?.type === 0 ? club.second : club.main],
    shorts: shorts[club.id % shorts.length]!,
    ...(skin && { skin: skin[seed % skin.length]! }),
  };
}
