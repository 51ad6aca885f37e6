/*
 * Runs a quiz of ten questions for each day of a run and pays its tokens in one sum after the
 * tenth answer. Only the counts of answered and correct questions are stored; the question itself
 * is worked out again from the day and its index, so info and getReward agree on it. On each day
 * info has to come first, because it notes the day that getReward checks.
 */
import { quizQuestions } from '../../../../content/catalogue/quizQuestions';
import type { QuizAnswer, QuizHistory } from '../../../../src/activities/summer/records';
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { QuizState } from '../../../../src/names/activities/summer';
import { BAD_ARGUMENT } from '../../../net/Arguments';
import { demand } from '../../../net/Refusal';
import { defineActivity, defineRunState, type Run } from '../../../world/activities';
import { seeded, shuffled } from '../../../world/chance';
import { noonOf } from '../../../world/days';
import { give } from '../../../world/rewards';
import { demandShown, noteShown } from './shownDay';
import { tokens } from './tokens';

const A_DAY = 10;
const BASE_POINTS = 30;
const POINTS_AN_ANSWER = 5;
/**
 * The rewards are 5, 10, 15, 20 and 25 and add up: six right answers reach three stars, worth 5 +
 * 10 + 15 = 30.
 */
const STARS = [0.2, 0.4, 0.6, 0.8, 1].map((accuracy, index) => ({ accuracy, reward: 5 * (index + 1) }));

interface Play {
  answered: number;
  correct: number;
}

/** By the day of the run, from when its first question was seen. */
const plays = defineRunState('plays', () => ({}) as Record<number, Play>);

const todays = (run: Run): Play => plays(run)[run.day] ?? { answered: 0, correct: 0 };
const isComplete = ({ answered }: Play) => answered === A_DAY;

/** No question comes again until all have been asked. */
function questionOf(run: Run, index: number) {
  const place = (run.day - 1) * A_DAY + index;
  const round = `${run.span.start} ${Math.floor(place / quizQuestions.length)}`;
  const { title, options, story } = shuffled(seeded(round), quizQuestions)[place % quizQuestions.length];
  // The catalogue lists the right option first, so its place is looked up after mixing. The fixed
  // seed gives the same place when the question is shown and when it is answered.
  const mixed = shuffled(seeded(`${round} ${title}`), options);
  return { title, story, options: mixed, correctAnswer: mixed.indexOf(options[0]) };
}

function pointsOf({ correct }: Play) {
  const stars = STARS.filter(({ accuracy }) => correct / A_DAY >= accuracy);
  const processReward = stars.reduce((sum, { reward }) => sum + reward, 0);
  return { baseReward: BASE_POINTS, correctReward: correct * POINTS_AN_ANSWER, processReward, star: stars.length };
}

/**
 * Six right answers make 30 + 30 + 30 = 90, but an unfinished day counts as 0.
 */
function totalOf(play: Play): number {
  const { baseReward, correctReward, processReward } = pointsOf(play);
  return isComplete(play) ? baseReward + correctReward + processReward : 0;
}

defineActivity(ActivityId.DLS_ZSWD, {
  info(run) {
    noteShown(run);
    const play = todays(run);
    // After the tenth answer the index would run on into the next day's questions, so the last one
    // stays in view.
    const index = Math.min(play.answered, A_DAY - 1);
    const { title, options } = questionOf(run, index);
    const state = isComplete(play) ? QuizState.finished : QuizState.open;
    return {
      state,
      title,
      options,
      currentNum: index + 1,
      maxNum: A_DAY,
      correctNum: play.correct,
      process: STARS,
      ...pointsOf(play),
    };
  },
  hasTip: run => !isComplete(todays(run)),
  markFinish(run) {
    plays(run)[run.day] = todays(run);
    return {};
  },
  getReward(run, param): QuizAnswer {
    const before = todays(run);
    // Number('') is 0, so without the pattern an empty answer would pass for the first option.
    demand(/^[0-3]$/.test(param), BAD_ARGUMENT);
    demandShown(run);
    demand(!isComplete(before), '今天的题目已经答完了');
    const { correctAnswer, story } = questionOf(run, before.answered);
    const play = { answered: before.answered + 1, correct: before.correct + Number(correctAnswer === Number(param)) };
    plays(run)[run.day] = play;
    // A finished day is refused above, so this is reached complete just once a day.
    if (isComplete(play)) give(run.account, [tokens(totalOf(play))]);
    return { correctAnswer, storyContext: story };
  },
  getExploreRecord: (run): QuizHistory => ({
    startDate: noonOf(run.span.start),
    record: Object.entries(plays(run)).map(([day, play]) => ({
      day: Number(day),
      totalReward: totalOf(play),
      complete: Number(isComplete(play)),
      accuracy: play.correct / A_DAY,
    })),
  }),
});
