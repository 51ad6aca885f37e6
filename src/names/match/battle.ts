/** Kind of a match in the match records; the last two are bets on matches. */
export enum BattleType {
  Fuben = 1, // campaign stage
  Match = 2, // league
  Arena = 3,
  TiaoZhan = 4, // weekly challenge
  Rank = 5, // ranked ladder
  Team = 6, // team battle
  Tanhe = 7, // impeachment of a club's captain
  Hot = 8,
  KFMatch = 9, // cross-server club league
  SpCup = 10, // cross-server cup
  SPCup_xiaozu = 11, // its group stage
  SPCup_taotai = 12, // its knockout stage
  WorldCup = 13,
  WorldCup_xiaozu = 14,
  WorldCup_taotai = 15,
  Pipei = 16, // matchmaking ladder
  KFMatch2 = 17, // second generation of the club league and the cup
  SpCup2 = 18,
  SPCup_xiaozu2 = 19,
  SPCup_taotai2 = 20,
  Guess_SPCup = 1000,
  Guess_WorldCup = 1001,

  // The same twenty under the names that they have inside a match
  instance = Fuben,
  league = Match,
  arena = Arena,
  tiaozhan = TiaoZhan,
  rank = Rank,
  team = Team,
  tanhe = Tanhe,
  hot = Hot,
  kfMatch = KFMatch,
  spcup_ruwei = SpCup,
  spcup_xiaozu = SPCup_xiaozu,
  spcup_taotai = SPCup_taotai,
  worldcup_ruwei = WorldCup,
  worldcup_xiaozu = WorldCup_xiaozu,
  worldcup_taotai = WorldCup_taotai,
  pipei = Pipei,
  kfMatch2 = KFMatch2,
  spcup_ruwei2 = SpCup2,
  spcup_xiaozu2 = SPCup_xiaozu2,
  spcup_taotai2 = SPCup_taotai2,
}

/** What sets a kind of match apart. Ask `traitsOf`, and list no kinds elsewhere. */
export interface MatchTraits {
  /** Runs on the server's clock, by the "rtmatch@" commands, and is always shown at the higher speed. */
  realtime: boolean;
  /** Has the spectator bar, which counts down each choice; its result is a text of both scores. */
  live: boolean;
  /** Others may watch, from the side that `coachPlayerId` names. */
  watchable: boolean;
  /** Shows what cheering has brought each side. */
  cheering: boolean;
  /** Group or knockout match of the cup or the world event. */
  cup: boolean;
  /** Only ever replayed, and left without a result screen. */
  qualifier: boolean;
  /** A ladder match: it opens behind the cover that shows both ranks. */
  ranked: boolean;
  /** Offers the switch for automatic play. */
  autoPlay: boolean;
  /** The tactics panel comes once more before a pushed result: always, or after full matches only. */
  closingPanel: 'always' | 'full' | 'never';
}

const PLAIN: MatchTraits = {
  realtime: false,
  live: false,
  watchable: false,
  cheering: false,
  cup: false,
  qualifier: false,
  ranked: false,
  autoPlay: false,
  closingPanel: 'never',
};
const LIVE: MatchTraits = { ...PLAIN, realtime: true, live: true };
const CUP: MatchTraits = { ...LIVE, watchable: true, cheering: true, cup: true };
const QUALIFIER: MatchTraits = { ...PLAIN, qualifier: true };

const TRAITS: Partial<Record<BattleType, MatchTraits>> = {
  [BattleType.instance]: { ...PLAIN, autoPlay: true, closingPanel: 'full' },
  [BattleType.league]: { ...PLAIN, closingPanel: 'always' },
  [BattleType.arena]: { ...PLAIN, closingPanel: 'always' },
  [BattleType.tiaozhan]: PLAIN,
  [BattleType.rank]: { ...PLAIN, ranked: true },
  [BattleType.team]: { ...PLAIN, realtime: true, autoPlay: true },
  [BattleType.tanhe]: PLAIN,
  [BattleType.hot]: { ...PLAIN, closingPanel: 'always' },
  [BattleType.kfMatch]: { ...LIVE, watchable: true, cheering: true },
  [BattleType.spcup_ruwei]: QUALIFIER,
  [BattleType.spcup_xiaozu]: CUP,
  [BattleType.spcup_taotai]: CUP,
  [BattleType.worldcup_ruwei]: QUALIFIER,
  [BattleType.worldcup_xiaozu]: CUP,
  [BattleType.worldcup_taotai]: CUP,
  [BattleType.pipei]: { ...LIVE, ranked: true, autoPlay: true },
  [BattleType.kfMatch2]: { ...LIVE, watchable: true },
  [BattleType.spcup_ruwei2]: QUALIFIER,
  [BattleType.spcup_xiaozu2]: CUP,
  [BattleType.spcup_taotai2]: CUP,
};

/** The traits of a kind; one that is not known is a plain match. */
export const traitsOf = (kind: BattleType): Readonly<MatchTraits> => TRAITS[kind] ?? PLAIN;

/** How long a match is: the `attType` of its record. */
export enum MatchForm {
  /** At most `attTurn` attacks; the first goal of the left team ends it. */
  untilGoal = 1,
  /** The attacks of `turns`. */
  attacks = 2,
  /** With clock, tactics panel and half time; it can be skipped. */
  full = 3,
  /** As `full`, without skipping, and each choice has a time limit. */
  timed = 4,
}

/** Whether a match has a clock, the tactics panel between rounds, and half time. */
export const isFullMatch = (form: MatchForm): boolean => form === MatchForm.full || form === MatchForm.timed;

/** Half time, in seconds of the match clock. No round begins exactly there. */
export const HALF_TIME = 2700;

/** What a side chooses before a shot: `arg` of a frame request, `attOpt` and `defOpt` of the frame. */
export enum Choice {
  left = 1,
  skill = 2,
  right = 3,
  link = 4,
}

/** What came of a shot, as frames say it. */
export enum ShotCode {
  goal = 1,
  saved = 2,
  wide = 3,
  post = 4,
  ownGoal = 5,
  /** The keeper does not even dive. */
  openGoal = 6,
  corner = 13,
  parried = 15,
}

/** How a match has ended for the user, in kinds whose result is a number. */
export enum Outcome {
  lost = 0,
  won = 1,
  draw = 2,
}

/** Kind of a match inside an activity. */
export enum ActivityBattleType {
  Dianqiu = 1,
}

/** The scripted matches of the tutorial. */
export enum GuideBattle {
  partice = 1,
  skill = 2,
  upLevel = 3,
  countrySide = 4,
  guestFight = 5,
}
