import { itemByPic } from '../../content/catalogue/items';
import { itemReward } from '../../content/catalogue/rewards';
import { demand, refuse } from '../net/Refusal';
import { register } from '../net/registry';
import type { Account } from '../world/Account';
import { type Currency, currencies, earn, gainExperience } from '../world/player';
import { give } from '../world/rewards';
import type { World } from '../world/World';

const UNITS: Record<string, number> = { s: 1000, m: 60_000, h: 3_600_000, d: 86_400_000 };

/** Reads "90m", "12h" or "3d". */
function readTime(text: string): number {
  const [, count, unit] = /^(\d{1,4})([smhd])$/.exec(text) ?? [];
  return unit ? Number(count) * UNITS[unit] : refuse('时间格式：30s、90m、12h 或 3d');
}

function readAmount(text: string): number {
  demand(/^\d{1,9}$/.test(text), '请输入数量');
  return Number(text);
}

type Command = (account: Account, world: World, param: string) => void;

const earned =
  (currency: Currency): Command =>
  (account, _world, param) =>
    earn(account, currency, readAmount(param));

/** What the client's developer console may ask for: nothing but these. */
const commands: Record<string, Command> = {
  /** Takes the whole world into the future, once this request is answered. */
  clock: (_account, world, param) => {
    const time = readTime(param);
    world.whenKept(() => world.moveClock(time));
  },
  /** "box_gold 5": things for the bag, by the names of their pictures. */
  item: (account, _world, param) => {
    const [pic = '', count = '1'] = param.split(/\s+/);
    demand(itemByPic(pic), `没有物品“${pic}”`);
    give(account, [itemReward(pic, readAmount(count))]);
  },
  exp: (account, _world, param) => gainExperience(account, readAmount(param)),
  ...Object.fromEntries(Object.keys(currencies).map(currency => [currency, earned(currency as Currency)])),
};

register('gm@gmcommand', ({ account, world, args }) => {
  const name = args.text('cmd');
  demand(Object.hasOwn(commands, name), `可用指令：${Object.keys(commands).join('、')}`);
  commands[name](account, world, args.text('param').trim());
  return {};
});
