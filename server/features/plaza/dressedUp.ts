import { avatarLooks, type Look, titleLooks } from '../../../content/catalogue/looks';
import { AvatarType } from '../../../src/names/avatar';
import { pick, seeded } from '../../world/chance';
import { PLACES, RolePart } from '../../world/looks/wardrobe';
import type { Person } from '../../world/people';

/** The chances that a bot shows off a ride, a pet or a title, once his level has brought him one. */
const CHANCE = { companion: 0.4, title: 0.3 };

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
  return { ...bot, avatar: avatar.join(','), role: role.join(',') };
}
