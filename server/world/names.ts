import { demand } from '../net/Refusal';

const PLACES = [
  '云港',
  '青川',
  '北辰',
  '星湾',
  '临江',
  '望海',
  '金岭',
  '白鹿',
  '东篱',
  '南屿',
  '松原',
  '晴岚',
  '碧湖',
  '红枫',
];
const SPIRITS = [
  '飞虎',
  '雄鹰',
  '蓝鲸',
  '烈马',
  '疾风',
  '雷霆',
  '赤狐',
  '银狼',
  '猎豹',
  '晨星',
  '铁壁',
  '火炬',
  '骑士',
  '追光',
];

/** A name for a club. When nearly all are taken it gets a number. */
export function randomClubName(random: () => number, isFree: (name: string) => boolean): string {
  const pick = (words: string[]) => words[Math.floor(random() * words.length)];
  for (let attempt = 0; ; attempt++) {
    const number = attempt < 20 ? '' : String(attempt - 18);
    const name = pick(PLACES) + pick(SPIRITS) + number;
    if (isFree(name)) return name;
  }
}

const NAME_LENGTH = { min: 2, max: 12 };
/** Characters that would act as markup or as separators where names are shown and sent. */
const NOT_IN_NAMES = /[<>&=|,{}\\\s\p{C}]/u;

/** Refuses what cannot be the name of a manager or a club. */
export function checkSpelling(name: string): void {
  const length = [...name].length;
  demand(
    length >= NAME_LENGTH.min && length <= NAME_LENGTH.max,
    `名称长度应为${NAME_LENGTH.min}到${NAME_LENGTH.max}个字`,
  );
  demand(!NOT_IN_NAMES.test(name), '名称含有不能使用的字符');
}
