/*
 * Sets up four activities for the spring festival, tied together by the firecracker item. One is a
 * prize board paid for with firecrackers, and the sign-in days, the shop with its recharge ladder
 * and the greetings all give some out. The greetings also collect red bags over the run, which
 * decide a ranking that bots take part in.
 */
import { avatarReward } from '../../../../content/catalogue/looks';
import { itemReward } from '../../../../content/catalogue/rewards';
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { SlotKind } from '../../../../src/names/activities/activity';
import { BAD_ARGUMENT } from '../../../net/Arguments';
import { demand } from '../../../net/Refusal';
import {
  defineActivity,
  defineRunState,
  drawFromBoard,
  PackShelf,
  prizeBoard,
  type Run,
  rechargeLadder,
  runOf,
  shown,
  signIn,
  things,
} from '../../../world/activities';
import { between, seeded } from '../../../world/chance';
import { canAfford, give, take } from '../../../world/rewards';
import { type Place, placeOf, type Ranking, top } from '../../../world/society/rankings';
import { moneyPacks } from '../offers/packs';

const FIRECRACKER = 'icon_firecracker';

/**
 * These must come first in prizes, because slotAt tells special slots from normal ones by position
 * alone.
 */
const SPECIAL = [
  ...['ride2_ride2', 'hair_tianma2', 'face_tianma1', 'clothes_tianma_l', 'pants_tianma_l'].map(pic =>
    avatarReward(pic),
  ),
  itemReward('piece_any5', 20),
];

const NORMAL = things({
  icon_diam: 300,
  icon_draw: 5,
  icon_money: 300_000,
  item_star: 5,
  icon_greatdraw: 2,
  icon_memberexp: 50_000,
  box_gold: 1,
  icon_energy: 120,
  piece_any4: 10,
});

/**
 * The 6 special prizes weigh 6 in all and the 9 normal ones 36, so on a fresh board the special
 * ones hold a seventh of the weight.
 */
const prizes = [...SPECIAL.map(reward => ({ reward, weight: 1 })), ...NORMAL.map(reward => ({ reward, weight: 4 }))];

/**
 * Places count from 0 and the index sent out from 1. Place 6, the first normal prize, becomes
 * index 7.
 */
const slotAt = (place: number) => ({
  index: place + 1,
  type: place < SPECIAL.length ? SlotKind.special : SlotKind.normal,
});

const DRAWS_A_PRICE = 3;
const drawsMade = (run: Run) => prizeBoard(run).taken.length;
/**
 * The price rises by one firecracker after every three draws. Draws 1 to 3 cost 1 each and draws
 * 13 to 15 cost 5, which makes 45 for the whole board.
 */
const drawPrice = (run: Run) => itemReward(FIRECRACKER, 1 + Math.floor(drawsMade(run) / DRAWS_A_PRICE));

/**
 * A price can still be worked out for a full board, 6 after 15 draws, so the tip also has to check
 * that a prize is left.
 */
const canDraw = (run: Run) => canAfford(run.account, drawPrice(run)) && drawsMade(run) < prizes.length;

const firecrackerPacks = new PackShelf(ActivityId.CNYbianPao, [
  { id: 1, name: '每日爆竹', price: 'free', per: 'day', reward: things({ [FIRECRACKER]: 1 }) },
  ...moneyPacks(FIRECRACKER, 6).slice(0, 4),
]);

defineActivity(ActivityId.CNYbianPao, {
  info: run => ({
    rewardList: prizes.map(({ reward }, place) => ({
      ...slotAt(place),
      state: Number(prizeBoard(run).taken.includes(place)),
      reward: shown(run, [reward]),
    })),
    costItem: shown(run, [drawPrice(run)]),
    exploreTimes: drawsMade(run),
    maxExploreTimes: prizes.length,
    packList: firecrackerPacks.list(run),
  }),
  hasTip: run => firecrackerPacks.hasFree(run) || canDraw(run),
  getReward(run) {
    // The price is worked out before the draw is made, so it rests on the draws already taken and
    // matches the one info showed.
    const { index, reward } = drawFromBoard(run, prizes, drawPrice(run));
    return { ...slotAt(index), reward };
  },
  buyDiamGift: firecrackerPacks.buy,
});

/**
 * Firecrackers come to 1 on days 1 to 3, 2 on days 4 to 6 and 3 on days 7 to 9, which is 18 in
 * all.
 */
const signDays = signIn(
  things({
    icon_money: 100_000,
    icon_diam: 66,
    icon_draw: 2,
    icon_energy: 60,
    item_star: 3,
    icon_greatdraw: 1,
    box_silver: 2,
    piece_any4: 10,
    box_gold: 1,
  }).map((reward, index) => [itemReward(FIRECRACKER, 1 + Math.floor(index / 3)), reward]),
);

defineActivity(ActivityId.CNYSign, signDays);

const market = new PackShelf(ActivityId.CNYshop, [
  { id: 1, name: '开门红包', price: 'free', per: 'day', reward: things({ icon_diam: 18, icon_money: 88_000 }) },
  { id: 2, name: '爆竹一串', price: { diam: 288 }, per: 'day', discount: 80, reward: things({ [FIRECRACKER]: 1 }) },
  {
    id: 3,
    name: '团圆年夜饭',
    price: { diam: 188 },
    max: 3,
    discount: 50,
    reward: things({ icon_energy: 120, food_steak: 2, food_sushi: 2 }),
  },
  ...moneyPacks('icon_draw', 3),
]);

const spending = rechargeLadder([
  [6, things({ [FIRECRACKER]: 2 })],
  [30, things({ icon_draw: 5 })],
  [68, things({ [FIRECRACKER]: 5 })],
  [128, things({ icon_greatdraw: 5 })],
  [328, things({ box_gold: 3 })],
  [648, things({ piece_any5: 20 })],
  [1000, [avatarReward('ride_car3')]],
]);

defineActivity(ActivityId.CNYshop, {
  ...spending,
  // This and the tip below replace those of the ladder, so each calls the ladder's version and
  // adds the shop to it. They must stay after the spread to take effect.
  info: run => ({ ...spending.info(run), packList: market.list(run) }),
  hasTip: run => spending.hasTip(run) || market.hasFree(run),
  leavesDotToList: true,
  buyDiamGift: market.buy,
});

const GREETED = 3;
const RANKED = 50;
/**
 * One exchange is worth as much as 11 greetings.
 */
const RED_BAGS = { greeting: 8, exchange: 88 };
/**
 * Three days in minutes, 4320.
 */
const FLOAT_MINUTES = 3 * 24 * 60;
const FLOAT = [avatarReward('ride_car3', FLOAT_MINUTES), itemReward(FIRECRACKER, 1)];
const FLOAT_PRICE = things({ icon_FAcontribution: 500 });

const redBags = defineRunState('redBags', () => ({ count: 0 }));
/**
 * The greeted places start afresh each day, while the red bags above add up over the whole run.
 */
const greetings = defineRunState('greetings', () => ({ places: [] as number[] }), 'day');

/**
 * The score of an account is read from its own run and is undefined when it has none.
 */
const rankingOf = ({ day, span }: Run): Ranking => ({
  scoreOf(account) {
    const run = runOf(account, ActivityId.CNYbaiNian);
    return run && redBags(run).count;
  },
  // The seed is made from the bot and the start of the run, so a bot keeps the same number
  // throughout and its score grows evenly with the days. At level 30 the upper bound is 8; a bot
  // that gets 2 has 8 * 3 * 2 = 48 red bags on day 3.
  botScore: bot => RED_BAGS.greeting * day * between(seeded(`${bot.playerId} ${span.start}`), 0, Math.ceil(bot.lv / 4)),
});

const rankRow = ({ rank, score, person: { playerId, name, avatar } }: Place) => ({
  rank,
  playerId,
  avatar,
  playerName: name,
  rankValue: score,
});

defineActivity(ActivityId.CNYbaiNian, {
  info: run => ({
    rankInfo: top(run.account.world, rankingOf(run), RANKED).map(rankRow),
    myRank: rankRow(placeOf(run.account, rankingOf(run))),
    hasGreetingsRank: greetings(run).places.join(','),
    cost: shown(run, FLOAT_PRICE),
    carReward: shown(run, FLOAT),
  }),
  hasTip: run => greetings(run).places.length < GREETED,
  getReward(run, param) {
    const place = Number(param);
    // Number turns odd text into NaN or a fraction, and both fail here before anything is
    // recorded.
    demand(Number.isInteger(place) && place >= 1 && place <= GREETED, BAD_ARGUMENT);
    demand(!greetings(run).places.includes(place), '今天已经拜过年了');
    greetings(run).places.push(place);
    redBags(run).count += RED_BAGS.greeting;
    // The first place gives 24 diamonds, the second 16 and the third 8. Greeting all three brings
    // 48 diamonds and 24 red bags a day.
    return give(run.account, things({ icon_diam: 8 * (GREETED + 1 - place), icon_money: 18_888 }));
  },
  buy(run) {
    // Payment comes first, so an exchange that is refused here adds no red bags.
    take(run.account, FLOAT_PRICE);
    redBags(run).count += RED_BAGS.exchange;
    return give(run.account, FLOAT);
  },
});
