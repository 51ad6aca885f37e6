import { core } from '../../core/core';
import type { Node } from '../../engine/scene/Node';
import type { RoomUpdate } from '../../model/records/competitions/tournament';
import type { FormationRecord } from '../../model/records/squad/FormationRecord';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import type { BattleType } from '../../names/match/battle';
import { AUTO_PLAYED } from '../../names/squad/lineup';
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

export function joinMatch({ join, matchType }: LiveSettings, matchId: string, onJoined: () => void): void {
  Network.Instance.send(join, onJoined, matchId, matchType);
}

/** Opens the match that has been joined, from the side of the one who plays it. */
export function enterBattle({ create }: LiveSettings, coachPlayerId = User.Instance.playerId, done?: () => void): void {
  BattleManager.Instance[create](coachPlayerId, done);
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
