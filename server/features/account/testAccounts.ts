import { items } from '../../../content/catalogue/items';
import { itemReward } from '../../../content/catalogue/rewards';
import { CHAPTERS } from '../../../src/names/competitions/stages';
import { demand, refuse } from '../../net/Refusal';
import { defineCommand, readAmount, runCommand } from '../../world/commands';
import { openFunction } from '../../world/functions';
import { skipToTask } from '../../world/mainTask';
import { currencyOf, earn, gainExperiencePastCaps } from '../../world/player';
import { skipToStage } from '../../world/progress/campaign';
import { standingOf } from '../../world/progress/standing';
import { give } from '../../world/rewards';
import { breaksFor, maxLevelOf } from '../../world/squad/cards/Card';
import { cardsOf, singleCard } from '../../world/squad/roster';
import { isBagKind } from '../../world/things/items';

// The words that the console's "super" and "admin" send. None of them takes an account back.

const STAGES_PER_CHAPTER = 100;
const MOST_STARS = 5;

defineCommand('代币', (account, _world, param) => earn(account, 'payPoint', readAmount(param)));
defineCommand('钻石', (account, _world, param) => earn(account, 'diam', readAmount(param)));
defineCommand('经验', (account, _world, param) => gainExperiencePastCaps(account, readAmount(param)));
defineCommand('任务', (account, _world, param) => skipToTask(account, readAmount(param)));
defineCommand('功能', (account, _world, param) => openFunction(account, readAmount(param)));

defineCommand('关卡', (account, _world, param) => skipToStage(account, readAmount(param)));

defineCommand('副本章节', (account, _world, param) => {
  const chapter = readAmount(param);
  demand(chapter <= CHAPTERS, '没有这个章节');
  skipToStage(account, chapter * STAGES_PER_CHAPTER + 1);
});

defineCommand('联赛等级', (account, world, param) => {
  if (readAmount(param) > standingOf(account).leagueLv) runCommand('tier', account, world, param);
});

defineCommand('球员满级满星', account => {
  for (const { id } of [...cardsOf(account)]) {
    const card = singleCard(account, id);
    const lv = maxLevelOf(card);
    Object.assign(card, { lv, breakNum: breaksFor(lv), star: Math.max(card.star, MOST_STARS) });
  }
});

// "gold:3:1:500", or "item:3:1:500:90001" for the one item that has no id of the catalogue: football players' experience.
defineCommand('掉落', (account, _world, param) => {
  const [kind, , , amount = '', id] = param.split(':');
  const item = id === '90001' ? 'icon_memberexp' : items.find(one => `${one.id}` === id)?.pic;
  const pic =
    (kind === 'gold' ? 'icon_money' : kind === 'item' && item) ||
    refuse('掉落格式：gold:3:1:数量 或 item:3:1:数量:编号');
  return give(account, [itemReward(pic, readAmount(amount))]);
});

// "1 5": five of each box; "2 5": five of each other thing that the bag holds.
defineCommand('页签掉落', (account, _world, param) => {
  const [tab, amount = ''] = param.split(/\s+/);
  const inBag = items.filter(({ pic, dropType }) => isBagKind(dropType) && !currencyOf(pic));
  const chosen = inBag.filter(({ pic }) => pic.startsWith('box_') === (tab === '1'));
  give(
    account,
    chosen.map(({ pic }) => itemReward(pic, readAmount(amount))),
  );
});
