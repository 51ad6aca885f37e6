import { itemByPic } from './items';
import { playerById } from './players';
import { coachById } from './squad/coaches';
import { equipmentById } from './squad/equipment';
import { GREAT_PIECE_DROP, greatMemberById } from './squad/greatMembers';
import { jerseyNumberById } from './squad/numberSkills';
import { SKIN_DROP, skinById } from './squad/skins';

/** A reward record: what the client needs to draw a card for it and to say what it is. */
export interface Reward {
  dropType: number;
  id: number;
  pic: string;
  name: string;
  quality: number;
  num: number;
  [field: string]: string | number;
}

const found = <T>(thing: T | undefined, what: string): T => {
  if (!thing) throw new Error(`The catalogue has no ${what}.`);
  return thing;
};

/** A player card; with `pieces`, that many pieces of it. */
export function playerReward(memberId: number, pieces = 0): Reward {
  const { name, pic, quality, sp, type, season } = found(playerById(memberId), `player ${memberId}`);
  const common = { id: memberId, memberId, pic, quality, sp, type, season };
  return pieces
    ? { ...common, dropType: 6, name: `${name}碎片`, num: pieces }
    : { ...common, dropType: 7, name, num: 1, star: 0 };
}

export function coachReward(coachId: number): Reward {
  const { name, pic, quality, sp } = found(coachById(coachId), `coach ${coachId}`);
  return { dropType: 40, id: coachId, coachId, pic, name, quality, sp, num: 1 };
}

/** Its `id` is 0: clients take any other for that of an owned piece. Without a number, it gets one when it is given. */
export function equipmentReward(equipId: number, numFlag = -1): Reward {
  const { name, pic, quality, intro, suit } = found(equipmentById(equipId), `equipment ${equipId}`);
  return {
    dropType: 26,
    id: 0,
    equipId,
    pic,
    name,
    quality,
    intro,
    num: 1,
    star: 0,
    numFlag,
    memberType: suit.memberType,
  };
}

/** Pieces that make an equipment. Bags know its slot as `param2`, shops and reward lists as `equipType`. */
export function equipmentPieceReward(equipId: number, num: number): Reward {
  const { name, pic, quality, type } = found(equipmentById(equipId), `equipment ${equipId}`);
  const intro = `用于合成${name}`;
  return { dropType: 54, id: equipId, pic, name: `${name}碎片`, quality, num, intro, param2: type, equipType: type };
}

/** A jersey number; with `pieces`, that many pieces of it. */
export function numberReward(skillId: number, pieces = 0): Reward {
  const { name, pic, quality, number } = found(jerseyNumberById(skillId), `number ${skillId}`);
  const common = { id: skillId, pic, quality, action: String(number), skillName: name };
  return pieces
    ? { ...common, dropType: 17, name: `${number}号球衣碎片`, num: pieces, intro: `用于合成${name}，或为它升星。` }
    : { ...common, dropType: 16, name, num: 1, intro: '让合适的球员穿上它，就能在比赛中施展号码技能。' };
}

const CHEST_COLOURS = ['绿色', '蓝色', '紫色', '橙色', '红色'];

/** Express chests of a grade from 1 to 5. */
export const chestReward = (grade: number, num = 1): Reward => ({
  dropType: 29,
  id: grade,
  pic: `icon_expressbox0${grade}`,
  name: `${found(CHEST_COLOURS[grade - 1], `chest ${grade}`)}快递`,
  quality: grade,
  num,
  intro: '在快递站一脚踢开它，看看里面装着什么。',
});

/** An amount of an item, as rewards, costs and bags list it. */
export function itemReward(itemPic: string, num: number): Reward {
  const { dropType, id, pic, name, quality, intro } = found(itemByPic(itemPic), `item "${itemPic}"`);
  return { dropType, id, pic, name, quality, num, intro };
}

export function skinReward(id: number): Reward {
  const { name, pic, quality, memberId } = found(skinById(id), `skin ${id}`);
  return { dropType: SKIN_DROP, id, pic, name, quality, num: 1, intro: `${playerById(memberId)?.name}的皮肤。` };
}

/** Pieces of a great member. */
export function greatPieceReward(id: number, num: number): Reward {
  const { name, pic, quality } = found(greatMemberById(id), `great member ${id}`);
  return {
    dropType: GREAT_PIECE_DROP,
    id,
    pic,
    name: `${name}碎片`,
    quality,
    num,
    intro: `用于合成${name}，或为他升星。`,
  };
}
