import { core } from '../../core/core';
import { platform } from '../../engine/platform/current';
import type { Node } from '../../engine/scene/Node';
import type { RoomUpdate, TournamentMatch } from '../../model/records/competitions/tournament';
import type { FormationRecord } from '../../model/records/squad/FormationRecord';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import type { BattleType } from '../../names/match/battle';
import { AUTO_PLAYED } from '../../names/squad/lineup';
import { type Reply, ReplyState } from '../../net/connection/Reply';
import { showFailure } from '../../net/connection/ReplyDesk';
import { Actions, Network } from '../../net/Network';
import { BattleManager } from '../battle/BattleManager';
import { openLineup } from '../goto/openLineup';
import type { LiveSettings } from './settings';

type RoomListener = (update: RoomUpdate) => void;

/** The network keeps one listener a push, and a room may be open over a page that listens too. */
const roomListeners = new Set<RoomListener>();

/** Hears what is told to those who wait for a match. Answers how to stop. */
export function listenToRoom(listener: RoomListener): () => void {
  roomListeners.add(listener);
  hearRoomPushes();
  return () => roomListeners.delete(listener);
}

/** Apart from `listenToRoom`: a closure made there would keep its listener, and the listener's screen. */
function hearRoomPushes(): void {
  Network.Instance.addPushListener(Actions.KFMatchPush, ({ data }) => {
    for (const tell of [...roomListeners]) tell(data.update);
  });
}

type LiveMatch = Pick<TournamentMatch, 'id' | 'deadline'>;

/** A match that was joined, by the user of which login, and from whose side it is seen. */
interface Joined {
  user: User;
  live: LiveSettings;
  match: LiveMatch;
  coachPlayerId?: string;
  /** There once the match has been on the screen. */
  record?: object;
}

/** The last one. */
let joined: Joined | undefined;

/** A match that is over refuses. Then what has shown it as running is to be fetched anew. */
export function joinMatch(live: LiveSettings, match: LiveMatch, onJoined: () => void, onRefused?: () => void): void {
  const answer = (reply: Reply) => {
    if (reply.state === ReplyState.Success) return onJoined();
    showFailure(reply);
    onRefused?.();
  };
  askToJoin(live, match, answer);
}

function askToJoin(live: LiveSettings, match: LiveMatch, answer: (reply: Reply) => void): void {
  const note = (reply: Reply) => {
    if (reply.state === ReplyState.Success) joined = { user: User.Instance, live, match };
    answer(reply);
  };
  Network.Instance.sendWithDirectCallback(live.join, note, match.id, live.matchType);
}

/** The user gives up the wait for a match that he has joined. */
export function leaveRoom({ leave }: LiveSettings): void {
  joined = undefined;
  Network.Instance.send(leave);
}

/** After a new login: a connection that was lost for good has torn the user from his match, which may still be running. */
export function returnToMatch(): void {
  if (!joined || joined.user === User.Instance) return;
  const { user, live, match, coachPlayerId, record } = joined;
  joined = undefined;
  const hasLeft = record && record !== BattleManager.Instance.unleft;
  const hasBegun = !!record || (match.deadline ?? 0) <= platform().clock.now();
  if (hasLeft || !hasBegun || user.playerId !== User.Instance.playerId) return;
  askToJoin(live, match, ({ state }) => state === ReplyState.Success && enterBattle(live, coachPlayerId));
}

/** Opens the match that has been joined, from the side of the one who plays it. */
export function enterBattle({ create }: LiveSettings, coachPlayerId = User.Instance.playerId, done?: () => void): void {
  if (joined) joined.coachPlayerId = coachPlayerId;
  BattleManager.Instance[create](coachPlayerId, () => {
    if (joined) joined.record = BattleManager.Instance.unleft;
    done?.();
  });
}

export function closeEditor({ closeMessage }: LiveSettings): void {
  core.message.dispatchEvent(Events.Event_EmbattleView_Func, closeMessage);
}

/** How the line-up editor is opened for a competition. */
export interface LineupLook {
  battleType: BattleType;
  parent?: Node;
  /** Flags of the user's side and of the other one. */
  flags?: [own?: string, other?: string];
}

/** Gives a line-up what the server leaves to the client. */
export const dressLineup = (formation: FormationRecord, { battleType, flags = [] }: LineupLook): FormationRecord => ({
  ...formation,
  battleType,
  attTeam: { ...formation.attTeam, countryPic: flags[0] },
  defTeam: { ...formation.defTeam, countryPic: flags[1] },
});

export function editLineup({ lineup: [type, args] }: LiveSettings, look: LineupLook): void {
  const refetch = (done: (formation: FormationRecord) => void) =>
    Network.Instance.send(Actions.FormationGetInfo, ({ data }) => done(dressLineup(data, look)), type, args ?? '', '');
  refetch(formation => void openLineup({ formation, editOnly: true, refetch, parent: look.parent }));
}

/** Both halves of the line-up for matches that nobody plays in person. */
export function editQualifierLineup(mode: keyof typeof AUTO_PLAYED): void {
  const { type, halves } = AUTO_PLAYED[mode];
  const open = ({ data }: { data: FormationRecord }) => void openLineup({ formation: data, editOnly: true, mode });
  Network.Instance.send(Actions.FormationGetInfo, open, type, halves[0], 0);
}

export const hasTips = (key: string): boolean => !!User.Instance.TipsMap[key]?.hasTips;

export function clickVedio(reportId = ''): void {
  Network.Instance.send(Actions.GetReport, ({ data }) => BattleManager.Instance.playVedio(data), reportId);
}
