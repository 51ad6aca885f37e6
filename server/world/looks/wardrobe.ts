import {
  avatarLooks,
  headLooks,
  KIT_DROP,
  kitLooks,
  type Look,
  pitchLooks,
  titleLooks,
} from '../../../content/catalogue/looks';
import { itemReward } from '../../../content/catalogue/rewards';
import { AvatarType } from '../../../src/names/avatar';
import { DropTypes } from '../../../src/names/DropTypes';
import { demand } from '../../net/Refusal';
import { onEveryVisit, onNewDay } from '../accounts/visits';
import type { Owner } from '../Owner';
import { playerOf } from '../player';
import { standingOf } from '../progress/standing';
import { defineTeamBonus, flatGain, sumAttrs } from '../squad/strength';
import { kitOf } from '../squad/teams';
import { Collection } from './Collection';

export const avatars = new Collection('avatars', avatarLooks, DropTypes.avatar, itemReward('icon_diam', 100));
export const heads = new Collection('heads', headLooks, DropTypes.badge);
export const titles = new Collection('titles', titleLooks, DropTypes.title);
export const kits = new Collection('kits', kitLooks, KIT_DROP);
export const pitches = new Collection('pitches', pitchLooks);

const { hair, face, cloth, pant, skin, ride, pet, suit } = AvatarType;
/** The parts of an avatar's text, in its order. */
export const PLACES = [hair, face, cloth, pant, skin, ride, pet, pet, pet, suit];
const MAY_BE_EMPTY = [ride, pet, suit];

/** Places in the role's text. */
export const RolePart = { badge: 0, title: 1, titleStars: 3, badgeStars: 4 };

export const rolePart = (owner: Owner, part: number): string => playerOf(owner).playerRole.split(',')[part];

/** A title has a star for each time that it was won. */
export const titleStars = (owner: Owner, title: Look | undefined): number =>
  title ? titles.timesGiven(owner, title) : 0;

/** All badges of a club have as many stars as the highest league that it has won has levels. */
export const badgeStars = (owner: Owner): number => standingOf(owner).wonLv ?? 0;

function showStars(owner: Owner): void {
  const player = playerOf(owner);
  const parts = player.playerRole.split(',');
  parts[RolePart.titleStars] = String(titleStars(owner, titles.withPic(parts[RolePart.title])));
  parts[RolePart.badgeStars] = String(badgeStars(owner));
  player.playerRole = parts.join(',');
}

onEveryVisit(showStars);

export function setRolePart(owner: Owner, part: number, pic: string): void {
  const player = playerOf(owner);
  player.playerRole = player.playerRole
    .split(',')
    .map((old, i) => (i === part ? pic : old))
    .join(',');
  showStars(owner);
}

export const homeShirt = ({ pic }: Look): string => pic.split(',')[0];

export const wornKit = (owner: Owner): Look | undefined =>
  kitLooks.find(kit => homeShirt(kit) === kitOf(owner).clothes);

const plainPart = (type: AvatarType): string =>
  MAY_BE_EMPTY.includes(type) ? '' : avatarLooks.find(look => look.type === type)!.pic;

/** Refuses what the player has never had. A loan that has run out gives way to the plain part. */
export function dress(owner: Owner, avatar: string): void {
  const parts = avatar.split(',');
  const worn = playerOf(owner).avatar.split(',');
  demand(parts.length === PLACES.length, '形象数据有误');
  const checked = PLACES.map((type, i) => {
    const look = avatars.withPic(parts[i]);
    if (look && avatars.hasRunOut(owner, look)) return plainPart(type);
    if (parts[i] === worn[i] || (parts[i] === '' && MAY_BE_EMPTY.includes(type))) return parts[i];
    demand(look?.type === type, '形象数据有误');
    return avatars.owned(owner, look.id).pic;
  });
  playerOf(owner).avatar = checked.join(',');
}

/** Takes off what was only lent, once its time is over. */
export function returnLoans(owner: Owner): void {
  const title = titles.withPic(rolePart(owner, RolePart.title));
  if (title && titles.hasRunOut(owner, title)) setRolePart(owner, RolePart.title, '');
  dress(owner, playerOf(owner).avatar);
}

onNewDay(returnLoans);

const bonusOf = (look?: Look) => look?.bonus && { [look.bonus[0]]: look.bonus[2] };

defineTeamBonus('attrTitle', owner => flatGain(bonusOf(titles.withPic(rolePart(owner, RolePart.title)))));
defineTeamBonus('attrSkin', owner => flatGain(bonusOf(wornKit(owner))));
defineTeamBonus('attrSkin', owner =>
  flatGain(sumAttrs([...new Set(playerOf(owner).avatar.split(','))].map(pic => bonusOf(avatars.withPic(pic))))),
);
