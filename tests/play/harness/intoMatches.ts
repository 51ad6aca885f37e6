import { cupCalendar } from '../../../server/features/cups/cup/Cup';
import { calendar as worldCalendar } from '../../../server/features/worldCup/calendar';
import { easiestCountry } from '../../../server/features/worldCup/testing';
import { liveMatchOfPlayer } from '../../../server/world/match/running/liveMatches';
import { appoint, clubOf } from '../../../server/world/society/clubs';
import { defineBonus, scaleAttrs } from '../../../server/world/squad/strength';
import { ClubConst } from '../../../src/names/society/club';
import { Actions, Network } from '../../../src/net/Network';
import { shownIn, shows } from './findNode';
import type { Game } from './Game';
import { runningMatch } from './match';
import { gm, jump, type Move, play } from './moves';
import { answerYes } from './windows';

/** Starts the match from the line-up editor. */
export const START = 'prefab_embattle/bot/menu/btn_start';
const ARENA = 'prefab_arenaView/bg/sprite_ground_bg/content/prefab_competitorView';
const WEEK = 'prefab_challengeEnter/content/prefab_week';
const TEAM = 'prefab_teambattle_team/window';
const BRACKET = 'prefab_spcup_cup2/taotai/prefab_spcup_cup_taotai';
const WORLD_BRACKET = 'prefab_worldcup_cup/taotai/prefab_worldcup_cup_taotai';
const CLUB = 'prefab_club';
/** A live match begins so many seconds after the user has been let into its competition. */
const LEAD = 10;

const aSecond: Move = game => game.advance(1);
const onThePitch: Move = game => game.waitFor(runningMatch, 2 * LEAD);

/** A competition by its button in the hub: "page1/btnArena". */
export const competition = (button: string): Move[] => [
  'prefab_topnav/btn_bisai',
  ...(button.startsWith('page2') ? ['prefab_bisaiEnter/pageTag/page2', aSecond] : []),
  `prefab_bisaiEnter/pages/${button}`,
];

/** Before a league match, a player has a question. A tap counts once that can have been seen. */
export const ANSWER: Move[] = [
  game => game.waitFor('prefab_common_guide_dialog'),
  game => game.advance(0.3),
  'prefab_common_guide_dialog/btn_mask',
  game => game.advance(0.3),
  'prefab_buffView/choice/selectGroup/1',
  'prefab_buffView/choice/btnConfirm',
  game => game.advance(0.5),
  'prefab_buffView/result/btnMatch',
];

export const ARENA_FIGHT: Move[] = [`${ARENA}/ItemList/view/content/competitor3/btn_league`, START];

/** Into the ladder's queue. It asks first when there is no place for a further chest. */
const LADDER: Move[] = [
  ...competition('page2/btn_pipei'),
  'prefab_pipei/content/prefab_pipei_detail/btn_pipei',
  async game => {
    if (shows('prefab_tip_window')) await answerYes(game);
  },
];

/** Goes back in the second between the pairing and the match. */
const leaveLadder = (...way: string[]): Move[] => [
  ...LADDER,
  async game => {
    await game.waitFor(() => game.server.world.run(() => liveMatchOfPlayer(game.veteran)), 2 * LEAD);
    await play(game, ['prefab_pipei/top/btn_back', ...way]);
  },
  onThePitch,
];

/** Waits in a tournament's room for the kickoff. `name` is its `gm` command, `way` leads from its button in the hub to the room. */
const live = (name: string, button: string, ...way: Move[]): Move[] => [
  async game => game.gm(name, `kickoff ${LEAD}`),
  ...competition(`page2/${button}`),
  ...way,
  onThePitch,
];

/** By the steps of the tournament's calendar; the server plays what is passed over. */
const untilKnockout =
  (name: string, calendar: typeof cupCalendar | typeof worldCalendar): Move =>
  async game => {
    const { world } = game.server;
    while (world.run(() => calendar.phase(world).step) !== 'knockout') game.gm(name, 'step');
  };

/** Makes another member the club's captain, and challenges him. */
const impeach: Move[] = [
  async game =>
    game.change(({ world, playerId }) => {
      const club = clubOf(world, playerId)!;
      appoint(club, club.members.find(member => member.playerId !== playerId)!.playerId, ClubConst.cap);
    }),
  'prefab_toparound/left_bot/btn_club',
  aSecond,
  async game => game.finger.tap(shownIn(`${CLUB}/board/table/view/content`, 'head')[0]),
  `${CLUB}/grid/btnList/btnImpeach`,
  START,
];

/** From the town into each kind of match. Those of tournaments are for who has signed up. */
export const INTO = {
  friendly: [gm('match')],
  /** It shows a goal of the opponents, and none of the user's. */
  lost: [gm('match goal defending')],
  replay: [gm('replay corner')],
  watched: [gm('watch')],
  stage: [jump('Army:10:1:1001'), 'prefab_missionDetail/bottom/btnGroup/btn_league', START],
  league: [...competition('page1/btnMatch'), 'match/main/top/btn_challenge', START, ...ANSWER],
  arena: [...competition('page1/btnArena'), ...ARENA_FIGHT],
  weekly: [
    ...competition('page1/btnChallenge'),
    `${WEEK}/scroll/view/content/btnCard1`,
    aSecond,
    game => game.tapText(`${WEEK}/detail/prefab_weekDetail/window/tbview`, '挑战'),
    START,
  ],
  ranked: [...competition('page1/btnRank'), 'prefab_rankMain/bg/match/btnMatch'],
  ladder: [...LADDER, onThePitch],
  /** It begins over the hub, or over the town. */
  ladderFromHub: leaveLadder(),
  ladderFromTown: leaveLadder('prefab_topnav/btn_shequ'),
  team: [
    ...competition('page2/btnTeam'),
    'prefab_teambattle/mission/prefab_teambattle_mission/missions/tableview/view/content/0',
    'prefab_teambattle_join/window/btn_create',
    'prefab_teambattle_create/window/btn_create',
    `${TEAM}/back`,
    'prefab_teambattle_invite/window/tabs/btn_friend',
    aSecond,
    game => game.tapText('prefab_teambattle_invite/window/tableview', '邀请'),
    game => game.waitFor(`${TEAM}/back/sprite_ready`),
    `${TEAM}/btn_battle`,
    START,
  ],
  army: [
    'prefab_toparound/left_bot/btn_club',
    `${CLUB}/botBg/content1/btnHot`,
    'prefab_hot/tableview/view/content/2/btn_fight',
    START,
  ],
  impeach,
  clubLeague: live(
    'clubleague',
    'btn_kfmatch',
    'prefab_kfmatch_enter2/mid/enter/btn_enter',
    'prefab_kfmatch_match2/fixture/top/btn_enter',
  ),
  cup: live(
    'cup',
    'btn_supercup',
    'prefab_spcup_enter2/mid/cup/btn_cup1',
    'prefab_spcup_cup2/xiaozu/prefab_spcup_cup_xiaozu/top/btn_enter',
  ),
  knockout: [
    untilKnockout('cup', cupCalendar),
    ...live(
      'cup',
      'btn_supercup',
      'prefab_spcup_enter2/mid/cup/btn_cup1',
      `${BRACKET}/group_32_up/prefab_spcup_cup_taotai_32up/btn_match`,
    ),
  ],
  worldEvent: live(
    'worldcup',
    'btn_worldcup',
    'prefab_worldcup_enter/cup/btn_cup',
    'prefab_worldcup_cup/xiaozu/prefab_worldcup_cup_xiaozu/top/btn_enter',
  ),
  worldKnockout: [
    untilKnockout('worldcup', worldCalendar),
    ...live('worldcup', 'btn_worldcup', 'prefab_worldcup_enter/cup/btn_cup', async game => {
      const buttons = ['up', 'bot'].map(
        half => `${WORLD_BRACKET}/group_32_${half}/prefab_worldcup_cup_taotai_32${half}/btn_match`,
      );
      await game.tap((await game.waitFor(() => buttons.find(button => game.textOf(button))))!);
    }),
  ],
} satisfies Record<string, Move[]>;

/** From now on the user's team is one that nobody beats. */
export const beatEverybody = (): void => defineBonus('attrCoach', (_owner, _card, own) => scaleAttrs(own, 60));

/** Signs up for the club league, the cup and the world event, whose seasons all begin with the first look at them. */
export async function signUpForTournaments(game: Game): Promise<void> {
  Network.Instance.send(Actions.KKFMatchSignUp, null);
  Network.Instance.send(Actions.SSPCupSignUp, null);
  Network.Instance.send(Actions.WorldCupSignUp, null, easiestCountry(game.server.world, 1).countryId);
  await game.advance(0.5);
}
