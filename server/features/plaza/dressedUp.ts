import { avatarLooks, type Look, titleLooks } from '../../../content/catalogue/looks';
import { AvatarType } from '../../../src/names/avatar';
import { between, pick, seeded } from '../../world/chance';
import { PLACES, RolePart } from '../../world/looks/wardrobe';
import type { Person } from '../../world/people';

/** The chances that a bot shows off a ride, a pet or a title, once his level has brought him one. */
const CHANCE = { companion: 0.4, title: 0.3 };

/** Bots of this level have won a cup between the servers before, and wear its title with a star for each time. */
const CHAMPION_LEVEL = 85;
const CHAMPION_TITLES = ['super_cup_champion', 'world_cup_champion'];
const MOST_CUPS = 7;
/** The three pets that dance together. */
const DANCERS = ['pet_haidiao', 'pet_meizhoubao', 'pet_tuolu'];

/** A bot as he goes to the plaza: always with the same ride, pet and title, if any. */
export function dressedUp(bot: Person): Person {
  const random = seeded(`plaza ${bot.playerId}`);
  const maybe = (chance: number, looks: readonly Look[]) => {
    const owned = looks.filter(({ from }) => typeof from === 'number' && from <= bot.lv);
    return owned.length > 0 && random() < chance ? pick(random, owned).pic : '';
  };
  const [avatar, role] = [bot.avatar.split(','), bot.role.split(',')];
  for (const type of [AvatarType.ride, AvatarType.pet])
    avatar[PLACES.indexOf(type)] = maybe(
      CHANCE.companion,
      avatarLooks.filter(look => look.type === type),
    );
  role[RolePart.title] = maybe(CHANCE.title, titleLooks);
  if (bot.lv >= CHAMPION_LEVEL) {
    role[RolePart.title] = pick(random, CHAMPION_TITLES);
    role[RolePart.titleStars] = String(between(random, 1, MOST_CUPS));
    avatar.splice(PLACES.indexOf(AvatarType.pet), DANCERS.length, ...DANCERS);
  }
  return { ...bot, avatar: avatar.join(','), role: role.join(',') };
}
