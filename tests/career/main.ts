import { parseArgs } from 'node:util';
import { items } from '../../content/catalogue/items';
import { stageLabel, stageStrength } from '../../content/catalogue/stages';
import { usualStrength } from '../../server/world/bots/bots';
import { CLAIMS, stopsOf } from './audit/findings';
import type { Flow } from './audit/Ledger';
import { Career, DAYS, type Day } from './Career';

const HELP = `npm run career -- [--seed N] [--days N] [--ledger]

Plays a new account for ${DAYS} days, and prints how it stands after each, and what holds of a whole career.
"usual" is what the server's tables take for usual at that level, "needs" the strength of the next stage.
--ledger adds where each currency and item came from, and where it went.`;

const thousands = (amount: number) => `${Math.round(amount / 1000)}k`;

const COLUMNS: Record<string, (day: Day) => string | number> = {
  day: ({ day }) => day,
  level: ({ level }) => level,
  points: ({ battlePoints }) => thousands(battlePoints),
  usual: ({ level }) => thousands(usualStrength(level)),
  stage: ({ stage }) => stageLabel(stage),
  needs: ({ stage }) => thousands(stageStrength(stage)),
  defeats: ({ defeats }) => defeats,
  tier: ({ tier }) => tier,
  gold: ({ gold }) => thousands(gold),
  diamonds: ({ diamonds }) => diamonds,
  minutes: ({ minutes }) => minutes,
  requests: ({ requests }) => requests,
};

const row = (cells: (string | number)[], rest: string) =>
  `${cells.map(cell => String(cell).padStart(9)).join('')}  ${rest}`;

/** The sum, and the commands that have moved the most. */
function flowText(flow: Flow = new Map()): string {
  const largest = [...flow].sort(([, a], [, b]) => b - a);
  const parts = largest.slice(0, 4).map(([command, amount]) => `${command} ${amount}`);
  return `${largest.reduce((sum, [, amount]) => sum + amount, 0)} (${parts.join(', ')})`;
}

const { values } = parseArgs({
  options: {
    seed: { type: 'string', default: '1' },
    days: { type: 'string', default: String(DAYS) },
    ledger: { type: 'boolean' },
    help: { type: 'boolean' },
  },
});

if (values.help) console.log(HELP);
else {
  const career = new Career(values.seed);
  await career.live(Number(values.days));
  console.log(row(Object.keys(COLUMNS), 'opened'));
  for (const day of career.days)
    console.log(
      row(
        Object.values(COLUMNS).map(cell => cell(day)),
        day.opened.join(' '),
      ),
    );
  const { earned, spent } = career.ledger;
  if (values.ledger)
    for (const { pic, name } of items)
      console.log(`${pic} ${name}\n  + ${flowText(earned.get(pic))}\n  - ${flowText(spent.get(pic))}`);
  const longest = stopsOf(career)
    .sort((a, b) => b.hours - a.hours)
    .slice(0, 3);
  console.log(
    `Longest stops: ${longest.map(({ stage, hours }) => `${stageLabel(stage)} ${Math.round(hours)} h`).join(', ')}`,
  );
  if (career.days.length >= DAYS)
    for (const [claim, faultsOf] of CLAIMS) console.log(`${claim}: ${faultsOf(career).join('; ') || 'holds'}`);
}
