import { items } from '../../../content/catalogue/items';
import { stageIds, stageLabel, stagesBefore } from '../../../content/catalogue/stages';
import { HOUR } from '../../../server/world/time/periods';
import type { Career } from '../Career';
import { askBestPrices, tryRoundTrips } from './bargains';

const LONGEST_STOP_HOURS = 3 * 24;

/** In the catalogue for their pictures, or as scores that are only ever added to. */
const NEVER_HELD = [
  ...['icon_exp', 'icon_vippoint', 'icon_league', 'icon_daibi_small'],
  ...['icon_brick', 'icon_coffee', 'icon_tiaozhansai', 'item_grass', 'item_whistle'],
];

/** The first week leaves most of the campaign, and the sixty days use a good part of it. */
const PACE = { firstWeek: 0.3, atTheEnd: 0.5 };
/** So many stages at least have sent him away with defeats, and were won after he had grown. */
const LEAST_WALLS = 5;

function closedFunctions({ manager }: Career): string[] {
  return manager.me.func.filter(({ id }) => !manager.isOpen(id)).map(({ name, openIntro }) => `${name}: ${openIntro}`);
}

const tasksLeft = ({ manager }: Career): string[] =>
  manager.ask('task@getInfo').taskList.map(({ id, intro }) => `he is left at the main task ${id}: ${intro}`);

/** Each stage that he has come to, with the hours until he won it, or until the end. */
export const stopsOf = ({ arrivals, endedAt }: Career) =>
  arrivals.map(({ stage, time }, index) => ({ stage, hours: ((arrivals[index + 1]?.time ?? endedAt) - time) / HOUR }));

const longStops = (career: Career): string[] =>
  stopsOf(career)
    .filter(({ hours }) => hours > LONGEST_STOP_HOURS)
    .map(({ stage, hours }) => `stage ${stageLabel(stage)} stopped him for ${(hours / 24).toFixed(1)} days`);

function wrongPace({ days, manager }: Career): string[] {
  const [week, end] = [days[6], days.at(-1)!];
  const shareOf = (stage: number) => stagesBefore(stage) / stageIds.length;
  const walls = [...manager.gaveUpAt].filter(stage => stage < end.stage).length;
  return [
    shareOf(week.stage) > PACE.firstWeek ? [`the first week took him to stage ${stageLabel(week.stage)}`] : [],
    shareOf(end.stage) < PACE.atTheEnd ? [`he got no further than stage ${stageLabel(end.stage)}`] : [],
    walls < LEAST_WALLS ? [`only ${walls} stages were walls to him`] : [],
  ].flat();
}

const idleGoods = ({ ledger: { earned, spent } }: Career): string[] =>
  items.flatMap(({ pic, name }) => {
    if (NEVER_HELD.includes(pic)) return earned.has(pic) ? `${name} (${pic}) is given, and has no use` : [];
    if (!earned.has(pic)) return `${name} (${pic}) was never earned`;
    return spent.has(pic) ? [] : `${name} (${pic}) was never spent`;
  });

/** This takes his club apart. */
function gainfulTrades({ manager, account, prices }: Career): string[] {
  askBestPrices(manager);
  const ways = prices.waysBack();
  if (ways.length === 0) return ['no price was seen that leads back to its currency'];
  return [
    ...ways
      .filter(({ share }) => share > 1)
      .map(({ purchase, share }) => `${purchase}: ${Math.round(100 * share)} % come back`),
    ...tryRoundTrips(manager, account),
  ];
}

/** What must hold after a career, each with what is found against it. */
export const CLAIMS: [claim: string, faults: (career: Career) => string[]][] = [
  ['every function opens', closedFunctions],
  ['the main tasks come to their end', tasksLeft],
  ['the campaign never stops him for more than three days', longStops],
  ['the campaign has walls, and lasts', wrongPace],
  ['every currency and item is earned and spent', idleGoods],
  ['nothing is bought and sold back at a gain', gainfulTrades],
];
