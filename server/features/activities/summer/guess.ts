/*
 * Runs a guessing game on an invented cup, where a player backs a team and gets a letter with a
 * prize for each further stage it reaches. No results are stored: they are drawn from a seed made
 * of the start of the run, so every request and every player sees the same cup. The clock of the
 * run tells the current stage, and standings show only what has been played by then. A pick
 * schedules all its letters at once.
 */
import { type Country, countries } from '../../../../content/catalogue/countries';
import type { GuessTeam } from '../../../../src/activities/summer/records';
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { CHAMPION, TeamState } from '../../../../src/names/activities/summer';
import { arenaConst } from '../../../../src/names/competitions/arenaConst';
import { demand } from '../../../net/Refusal';
import { defineActivity, defineRunState, type Run, shown, things } from '../../../world/activities';
import { seeded } from '../../../world/chance';
import { sendMailAt } from '../../../world/society/laterMail';
import { DAY, HOUR } from '../../../world/time/periods';

/** For each continent of the catalogue: its region, and how many of its first countries take part. */
const QUOTAS: Record<Country['continent'], [arenaConst, number]> = {
  EU: [arenaConst.ouzhou, 16],
  SA: [arenaConst.meizhou, 7],
  NA: [arenaConst.meizhou, 5],
  AS: [arenaConst.yatai, 10],
  OC: [arenaConst.yatai, 2],
  AF: [arenaConst.feizhou, 8],
};
/** So many teams reach each stage, from the first on. */
const FIELD = [48, 32, 16, 8, 4, 2, 1];
/**
 * Matches start two of these lengths before the end of a stage and last one, so the result shows
 * for the last two hours.
 */
const MATCH_LENGTH = 2 * HOUR;

const TIERS = [
  things({ icon_cur: 50, icon_money: 50_000 }),
  things({ icon_cur: 100, icon_diam: 50 }),
  things({ icon_cur: 150, icon_diam: 100 }),
  things({ icon_cur: 250, icon_diam: 200 }),
  things({ icon_cur: 400, icon_greatdraw: 2 }),
  things({ icon_cur: 1000, icon_greatdraw: 5 }),
];
/** What reaching a stage brings; the final counts among the last four. */
const prizeOf = (stage: number) => TIERS[stage >= CHAMPION ? TIERS.length - 1 : Math.min(stage - 1, TIERS.length - 2)];

/**
 * The quotas add up to 48, the first number of FIELD, and the two must stay equal. Fame falls with
 * the place in the catalogue and grows with the quota: the first European team has 16 / 2 = 8, the
 * second 16 / 3, the first of Oceania 2 / 2 = 1.
 */
const teams = Object.entries(QUOTAS)
  .flatMap(([key, [continent, quota]]) =>
    countries
      .filter(country => country.continent === key)
      .slice(0, quota)
      .map(({ code, name }, place) => ({ pic: code, name, continent, fame: quota / (place + 2) })),
  )
  .map((team, index) => ({ ...team, teamId: index + 1 }));
const ALL_FAME = teams.reduce((sum, { fame }) => sum + fame, 0);

/** The team that the player supports, and the last stage that it will reach. */
const pickState = defineRunState('pick', () => ({ teamId: 0, reach: 0 }));

/**
 * Stages are whole days, at least one, and the time after the final counts as a stage too. Days
 * left over by the division lengthen the last one.
 */
const stageLength = ({ span }: Run) => Math.max(1, Math.floor((span.end - span.start) / DAY / (CHAMPION + 1))) * DAY;
const startOf = (run: Run, stage: number) => run.span.start + stage * stageLength(run);
const stageOf = (run: Run) => Math.min(CHAMPION, Math.floor((run.now - run.span.start) / stageLength(run)));

/** How far each team gets follows from the run alone, and the famous ones tend to get farther. */
function reachesOf(run: Run): Map<number, number> {
  // Numbers are drawn in the order of the teams, so reordering the catalogue or the quotas changes
  // the results of a run under way.
  const random = seeded(`summer cup ${run.span.start}`);
  const order = teams.map(({ teamId, fame }) => ({ teamId, form: fame * random() })).sort((a, b) => b.form - a.form);
  // The reach is the number of field sizes above the place: place 0 is inside all 7, place 5
  // inside 48, 32, 16 and 8, which makes 4, and place 40 only inside 48, which makes 1.
  return new Map(order.map(({ teamId }, place) => [teamId, FIELD.filter(size => place < size).length]));
}

function mayPick(run: Run): boolean {
  const { teamId, reach } = pickState(run);
  // A new pick is open once the old team is out, but only from the next stage on: a team that
  // reaches stage 3 blocks it until stage 4 begins.
  return stageOf(run) < CHAMPION && (!teamId || reach < stageOf(run));
}

/** All matches of a stage are played late in it. */
function standingOf(run: Run, reach: number): Pick<GuessTeam, 'round' | 'state' | 'leftMatchTime'> {
  const round = stageOf(run);
  const untilKickoff = startOf(run, round + 1) - 2 * MATCH_LENGTH - run.now;
  // Before the first stage everyone waits for its matches, which lie one stage length later than
  // the kickoff worked out above.
  if (round === 0) return { round: 1, state: TeamState.playing, leftMatchTime: untilKickoff + stageLength(run) };
  if (reach < round) return { round: reach, state: TeamState.out, leftMatchTime: -1 };
  // Until the matches end, a team shows as playing even if it is about to lose. During them the
  // time left is held at 0, which also closes the team for picks.
  if (round < CHAMPION && untilKickoff > -MATCH_LENGTH)
    return { round, state: TeamState.playing, leftMatchTime: Math.max(0, untilKickoff) };
  // The champion has no further stage to reach, so the comparison with the round alone would show
  // it as out.
  return { round, state: reach > round || reach === CHAMPION ? TeamState.through : TeamState.out, leftMatchTime: -1 };
}

function teamsOf(run: Run): GuessTeam[] {
  const reaches = reachesOf(run);
  return teams.map(({ fame, ...team }) => {
    const standing = standingOf(run, reaches.get(team.teamId)!);
    const chooseState = Number(mayPick(run) && standing.leftMatchTime > 0);
    return { ...team, ...standing, chooseState, supportRate: Math.round((fame / ALL_FAME) * 1000) / 10 };
  });
}

defineActivity(ActivityId.DLS_Guess, {
  info(run) {
    const [round, teamInfo] = [stageOf(run), teamsOf(run)];
    return {
      round,
      leftTime: round < CHAMPION ? startOf(run, round + 1) - run.now : 0,
      teamInfo,
      myTeamInfo: teamInfo.find(({ teamId }) => teamId === pickState(run).teamId),
      reward: shown(run, prizeOf(round + 1)),
      rewardList: TIERS.map(tier => ({ reward: shown(run, tier) })),
    };
  },
  hasTip: mayPick,
  getReward(run, param) {
    const team = teamsOf(run).find(({ teamId }) => teamId === Number(param));
    demand(team?.chooseState === 1, '现在不能支持这支球队');
    const reach = reachesOf(run).get(team.teamId)!;
    Object.assign(pickState(run), { teamId: team.teamId, reach });
    // The letters wait for the start of their stages: a pick in stage 2 of a team that reaches 4
    // sends one for 3 and one for 4, and a team that goes no further brings none. Starting after
    // the current stage also keeps prizeOf from getting 0, for which it has no tier.
    for (let stage = stageOf(run) + 1; stage <= reach; stage++) {
      const feat = stage === CHAMPION ? '夺得了盛夏杯冠军' : `进入了盛夏杯${FIELD[stage - 1]}强`;
      const letter = {
        title: '冠军竞猜晋级奖励',
        content: `你支持的${team.name}队${feat}，请收下奖励！`,
        items: prizeOf(stage),
      };
      sendMailAt(run.account, startOf(run, stage), letter);
    }
    return {};
  },
});
