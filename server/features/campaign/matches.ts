/*
 * Starts campaign matches and settles them when they end. power@createPowerMatch checks and
 * charges, then hands startMatch a fixture with a context; that context comes back to the
 * stageMatch callback, which tells lessons from stages by it and pays out. The attempt is checked
 * at the start but used up only by a win, while the energy is paid at the start.
 */
import { stageIds, stageKind } from '../../../content/catalogue/stages';
import { BattleType } from '../../../src/names/match/battle';
import { demand } from '../../net/Refusal';
import { register } from '../../net/registry';
import { stageTeam } from '../../world/bots/botTeam';
import { advanceTask } from '../../world/mainTask';
import { defineMatchKind, dropOwnMatch, startMatch } from '../../world/match';
import { pay, playerOf } from '../../world/player';
import { noteStars, starsAt } from '../../world/progress/campaign';
import { left, use } from '../../world/progress/limits';
import { defineLineupKind, openLineup } from '../../world/squad/formationRecords';
import { MAIN } from '../../world/squad/lineups';
import { type LessonContext, planLesson, settleLesson } from '../../world/tutorial/lessons';
import { lessonOf } from '../../world/tutorial/progress';
import { stageFixture, starsFor } from './fixtures';
import { attemptsAt, attemptsLeft, checkLevel, checkOpen, energyCost, firstWinBonus, giveDrops } from './rules';

const stageMatch = defineMatchKind<{ stageId: number } | LessonContext>(BattleType.Fuben, match => {
  const account = match.world.account(match.fixture.host.id)!;
  if ('lesson' in match.context) return settleLesson(account, match.context);
  const { stageId } = match.context;
  const star = starsFor(stageId, match);
  // A defeat ends here: no attempt is used, nothing drops and the task does not advance.
  if (!star) return { star, addStar: 0 };
  const attempts = attemptsAt(stageId);
  // The attempt was not set aside at the start, so none may be left by now. The win then still
  // counts, without asking for one more.
  if (attempts && left(account, attempts)) use(account, attempts);
  // The old stars must be read before noteStars stores the new ones, or the first win would look
  // like a repeated one and lose its bonus.
  const reward = giveDrops(account, stageId, 1, starsAt(account, stageId) ? [] : firstWinBonus(stageId));
  const addStar = noteStars(account, stageId, star);
  advanceTask(account, `power_army:${stageId}`, 1);
  return { star, addStar, reward };
});

defineLineupKind(BattleType.Fuben, (_account, stageId) =>
  stageId ? { opponent: stageTeam(Number(stageId)), attType: stageKind(Number(stageId)) } : {},
);

// In both commands the stage 0 is the one that comes next.
register('formation@getPowerFormationInfo', ({ account, args }) => {
  // Without a stage the main lineup is opened with no opponent.
  if (!args.has('armyId')) return openLineup(account, MAIN);
  const stageId = args.int('armyId') || playerOf(account).armyId;
  demand(stageIds.includes(stageId), '没有这个关卡');
  // The stage travels in args to the lineup kind above, which finds the opponent by it. MAIN is
  // copied, as it is shared.
  return openLineup(account, { ...MAIN, args: stageId });
});

register('power@createPowerMatch', ({ account, args }) => {
  // A lesson can take the place of the match only if the next stage is asked for; a stage named by
  // its number is played as such.
  const lesson = args.int('armyId') ? undefined : lessonOf(account);
  if (lesson) {
    // The client counts only those that it has played to their end, and asks again when it hears no answer.
    dropOwnMatch(account);
    return startMatch(account, stageMatch, planLesson(account, lesson));
  }
  const stageId = args.int('armyId') || playerOf(account).armyId;
  // Settles a left match first, which can use up an attempt or raise the level, so the checks
  // below must follow it.
  checkOpen(account, stageId);
  checkLevel(account, stageId);
  // Compared with exactly 0, because a drill answers UNLIMITED instead of a count.
  demand(attemptsLeft(account, stageId) !== 0, '今日的挑战次数已用完');
  pay(account, { energy: energyCost(stageId) });
  return startMatch(account, stageMatch, { ...stageFixture(stageId), context: { stageId } });
});
