import type { Look } from '../../../content/catalogue/looks';
import type { ShelfRecord } from '../../../src/model/records/LookRecords';
import { FuncId } from '../../../src/names/FuncId';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { defineCommand } from '../../world/commands';
import { isFunctionOpen } from '../../world/functions';
import type { Collection } from '../../world/looks/Collection';
import {
  avatars,
  badgeStars,
  dress,
  heads,
  homeShirt,
  kits,
  pitches,
  RolePart,
  returnLoans,
  rolePart,
  setRolePart,
  titleStars,
  titles,
  wornKit,
} from '../../world/looks/wardrobe';
import { playerOf } from '../../world/player';
import { kitOf } from '../../world/squad/teams';
import { defineTip } from '../../world/tips';

const SPECIAL_QUALITY = 6;
const TitleState = { locked: 0, owned: 1, worn: 2 };
const TitleType = { plain: 1, special: 2 };

const wayTo = ({ from }: Look): string => (typeof from === 'number' ? `球队等级达到${from}级获得` : from);

const effectOf = ({ bonus }: Look): string => (bonus ? `使用时全队${bonus[1]}+${bonus[2]}` : '');

function shelfRecord(account: Account, shelf: Collection<Look>, look: Look, equip: boolean): ShelfRecord {
  const { id, name, pic, quality } = look;
  return {
    id,
    name,
    pic,
    quality,
    equip,
    unlock: shelf.has(account, look),
    newFlag: Number(shelf.isNew(account, look)),
  };
}

register('avatar@getInfo', ({ account }) => {
  const list = avatars.looks.map(look => {
    const { id, type, pic, name, quality } = look;
    const cd = avatars.timeLeft(account, look);
    const [unlock, isNew] = [avatars.has(account, look), avatars.isNew(account, look)];
    const unlockCondition = wayTo(look);
    return {
      id,
      type,
      pic,
      quality,
      unlock,
      isNew,
      cd,
      trial: Number(cd > 0),
      intro: `${name}\n${unlockCondition}`,
      unlockCondition,
    };
  });
  return { data: { list } };
});

register('avatar@save', ({ account, args }) => {
  dress(account, args.text('str', { max: 500 }));
  return {};
});

register('player@getHeadPicInfo', ({ account }) => ({
  headPicList: heads.looks.map(look => ({
    id: look.id,
    pic: look.pic,
    star: badgeStars(account),
    effectIntro: badgeStars(account) ? `队徽之星：曾夺得${badgeStars(account)}级联赛冠军` : '',
    have: heads.has(account, look),
    clickFlag: Number(!heads.isNew(account, look)),
  })),
}));

register('player@setRole', ({ account, args }) => {
  const { pic } = heads.owned(account, args.int('headPicId'));
  setRolePart(account, RolePart.badge, pic);
  return { headPic: pic, star: badgeStars(account) };
});

register('player@getTitleInfo', ({ account }) => {
  returnLoans(account);
  const worn = rolePart(account, RolePart.title);
  const stateOf = (look: Look) => (look.pic === worn ? 'worn' : titles.has(account, look) ? 'owned' : 'locked');
  return {
    titleList: titles.looks.map(look => ({
      titleId: look.id,
      pic: look.pic,
      star: titleStars(account, look),
      type: look.quality === SPECIAL_QUALITY ? TitleType.special : TitleType.plain,
      quality: look.quality,
      state: TitleState[stateOf(look)],
      newFlag: Number(titles.isNew(account, look)),
      expireTime: titles.timeLeft(account, look),
      effectIntro: effectOf(look),
      accessIntro: wayTo(look),
    })),
  };
});

register('player@useTitle', ({ account, args }) => {
  setRolePart(account, RolePart.title, titles.owned(account, args.int('titleId')).pic);
  return {};
});

register('teamdress@getInfo', ({ account }) => ({
  list: kits.looks.map(look => ({
    ...shelfRecord(account, kits, look, look === wornKit(account)),
    buffIntro: effectOf(look),
    intro2: wayTo(look),
  })),
}));

register('teamdress@save', ({ account, args }) => {
  kitOf(account).clothes = homeShirt(kits.owned(account, args.int('id')));
  return {};
});

register('teamfield@getInfo', ({ account }) => ({
  list: pitches.looks.map(look => ({
    ...shelfRecord(account, pitches, look, look.pic === playerOf(account).battleBg),
    intro: wayTo(look),
  })),
}));

register('teamfield@save', ({ account, args }) => {
  playerOf(account).battleBg = pitches.owned(account, args.int('id')).pic;
  return {};
});

function see(shelf: Collection<Look>, account: Account, id: number): object {
  shelf.markSeen(account, id);
  return {};
}

register('avatar@mark', ({ account, args }) => see(avatars, account, args.int('id')));
register('player@clickHeadPic', ({ account, args }) => see(heads, account, args.int('headPicId')));
register('player@viewTitle', ({ account, args }) => see(titles, account, args.int('titleId')));
register('teamdress@mark', ({ account, args }) => see(kits, account, args.int('id')));
register('teamfield@mark', ({ account, args }) => see(pitches, account, args.int('id')));

/** No dot for a page that the player can't open yet. */
const newsOf = (shelf: Collection<Look>, page: FuncId) => (account: Account) => ({
  hasTips: shelf.countNew(account) > 0 && isFunctionOpen(account, page),
});

defineTip('avatar', newsOf(avatars, FuncId.ChangeCloth));
defineTip('title', newsOf(titles, FuncId.Title));
defineTip('teamDress', newsOf(kits, FuncId.Duifu));
defineTip('teamField', newsOf(pitches, FuncId.Pitch));
defineTip('role', account => ({ headPicTips: heads.countNew(account) }));

/** Every look of every kind, for good. */
defineCommand('avatar', account => {
  const shelves: Collection<Look>[] = [avatars, heads, titles, kits, pitches];
  for (const shelf of shelves) for (const look of shelf.looks) shelf.grant(account, look);
});
