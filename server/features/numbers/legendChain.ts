/*
 * Leads a jersey number through the first steps of its legend: questions, then tasks, then the
 * coronation step that refining takes over. Each request fetches the legend through legendAt,
 * which refuses when it stands at another step, so steps cannot be skipped or repeated. The last
 * right count of answers starts the tasks, and either finished tasks or a bought product ends
 * them. The info request gathers story, tasks and refining fields into one record.
 */
import { type LegendStory, legendStories } from '../../../content/catalogue/squad/legends';
import type { LegendRecord, LegendTask } from '../../../src/model/records/squad/LegendRecord';
import { LegendState } from '../../../src/names/squad/legend';
import { demand, refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import { seeded, shuffled } from '../../world/chance';
import { dayNumber } from '../../world/days';
import { defineProduct, payInfo } from '../../world/money/orders';
import type { Owner } from '../../world/Owner';
import { counted, type Deed } from '../../world/progress/counters';
import { type Legend, newLegend } from '../../world/squad/outfit/Legend';
import { canOpenLegend, legendOf } from '../../world/squad/outfit/legends';
import { findNumber } from '../../world/squad/outfit/numberSkills';
import { numberRecord } from '../../world/squad/outfit/outfitRecords';
import { legendAt, refiningFields } from './refining';

const TASKS: [deed: Deed, target: number, intro: string][] = [
  ['matchWon', 10, '赢得10场比赛'],
  ['goalScored', 20, '打进20个进球'],
  ['equipmentLevelUp', 15, '升级装备15次'],
];

const SKIP_PRICE = 30;
const skipId = (skillId: number) => `legendSkip_${skillId}`;

const storyOf = (skillId: number): LegendStory => legendStories[skillId] ?? refuse('该号码没有传奇故事');

const tasksOf = (owner: Owner, { tasksSince }: Legend): LegendTask[] =>
  TASKS.map(([deed, request, intro]) => {
    // Progress stops at the target, so equality is enough to mark a task done: 12 wins against a
    // target of 10 show as 10 and state 1, while 7 give state 0.
    const process = Math.min(request, counted(owner, deed, tasksSince));
    return { intro, process, request, state: Number(process === request) };
  });

function questionOf({ questions }: LegendStory, { answered }: Legend) {
  // With no answers given this is 1, the first question. Once all are answered it stays on the
  // last one, so the index never runs past the list.
  const index = Math.min(answered + 1, questions.length);
  const [title, answers, storyContext] = questions[index - 1];
  // The title is the seed, so a question shows its options in the same order at every request. The
  // right answer is the first in the story's list, and its place is looked up after shuffling.
  const options = shuffled(seeded(title), answers);
  return {
    index,
    maxIndex: questions.length,
    title,
    options,
    correctAnswer: options.indexOf(answers[0]),
    storyContext,
  };
}

register('member@getNumberSkillInfo', ({ account, args }) => {
  const skillId = args.int('numberSkillId');
  const record = numberRecord(account, skillId);
  // A number without a legend is described by a fresh one, which is not stored; only opening the
  // legend does that.
  const kept = legendOf(account, skillId) ?? newLegend();
  // Later spreads win over earlier ones, so the fields worked out here replace those of the same
  // name in the number's record.
  const legend: LegendRecord = {
    ...record.legend,
    ...questionOf(storyOf(skillId), kept),
    ...refiningFields(account, kept),
    branchInfo: record.branchInfo,
    taskInfo: tasksOf(account, kept),
    legendCardIntro: '立即完成全部传奇任务;马上为球衣加冕',
    cost: SKIP_PRICE,
    payInfo: payInfo(skipId(skillId)),
  };
  return { numSkillInfo: { ...record, legend } };
});

register('member@openLegend', ({ account, args }) => {
  const skillId = args.int('numberSkillId');
  demand(canOpenLegend(account, skillId), '该号码现在不能开启传奇之路');
  findNumber(account, skillId)!.legend = newLegend();
  return {};
});

register('member@finishLegendQuestion', ({ account, args, world }) => {
  const skillId = args.int('numberSkillId');
  const legend = legendAt(account, skillId, LegendState.questions);
  // The index counts from 1 and must be the next question, so a request sent twice moves the
  // legend on only once.
  demand(args.int('index') === legend.answered + 1, '这道题已经回答过了');
  legend.answered += 1;
  // The day the tasks begin is kept together with the new state, because tasksOf counts deeds from
  // it.
  if (legend.answered === storyOf(skillId).questions.length)
    Object.assign(legend, { state: LegendState.tasks, tasksSince: dayNumber(world.clock.now()) });
  return {};
});

register('member@doneLegendTask', ({ account, args }) => {
  const legend = legendAt(account, args.int('numberSkillId'), LegendState.tasks);
  demand(
    tasksOf(account, legend).every(({ state }) => state === 1),
    '还有任务没有完成',
  );
  legend.state = LegendState.coronation;
  return {};
});

// Each story has its own product, so that an order tells which number it is for. Both the check
// and the delivery demand the tasks step. Delivery moves the legend straight to coronation and
// hands over no goods, hence the empty list.
for (const skillId of Object.keys(legendStories).map(Number))
  defineProduct(
    skipId(skillId),
    SKIP_PRICE,
    ({ account, world }) => {
      legendAt(account, skillId, LegendState.tasks).state = LegendState.coronation;
      world.push(account, 'push@member', { update: { legendCardBuy: true } });
      return [];
    },
    { name: '传奇直通卡', check: ({ account }) => legendAt(account, skillId, LegendState.tasks) },
  );
