/*
 * Guards the order of the catalogue lists, because saved accounts refer to their rows by id. Each
 * list is flattened into rows of list name, id and text, and the joined texts must begin with the
 * string saved for that list.
 */
import { expect, it } from 'vitest';
import { clubs } from './clubs';
import { avatarLooks, kitLooks, pitchLooks, titleLooks } from './looks';
import { players } from './players';
// By its list, what stood there when accounts were saved: the first id, and the rows from there on.
import saved from './savedRows.json';
import { skills } from './skills';
import { coaches } from './squad/coaches';
import { collectibles } from './squad/collectibles';
import { combinations } from './squad/combinations';
import { suits } from './squad/equipment';
import { formations } from './squad/formations';
import { greatMembers } from './squad/greatMembers';
import { skins } from './squad/skins';
import { vehicles } from './vehicles';

const looks = { titleLooks, kitLooks, pitchLooks };
/**
 * The shorthand keys become the list names, so they must match the keys of the JSON.
 */
const others = { clubs, collectibles, combinations, formations, greatMembers, skins, vehicles };
const rows = [
  ...players.map(({ memberId, name, quality, type }) => ['players', memberId, `${name}${quality}${type}`]),
  ...coaches.map(({ coachId, name, quality }) => ['coaches', coachId, `${name}${quality}`]),
  ...skills.map(({ id, type, action }) => [`skills of type ${type}`, id, action]),
  ...avatarLooks.map(({ id, type, pic }) => [`clothes of type ${type}`, id, pic]),
  ...suits.map(({ suitId, name }) => ['suits', suitId, name]),
  ...Object.entries({ ...looks, ...others }).flatMap(([list, things]) =>
    things.map(({ id, name }) => [list, id, name]),
  ),
];

it.each(Object.entries(saved))(
  'has the %s where saved accounts look for them: new ones go to the end',
  (list, known) => {
    const own = rows.filter(([name]) => name === list);
    // Only the first id goes in, and later rows count by their place: players start "1001 巴伦索夫20",
    // which is name, quality 2, type 0.
    const now = [own[0]?.[1], ...own.map(([, , row]) => row)].join(' ');
    // Cutting to the saved length lets appended rows pass, while one inserted earlier shifts the
    // text.
    expect(now.slice(0, known.length)).toBe(known);
  },
);
