import type { MatchId } from '../../../../src/model/records/match/MatchRecord';
import type { Account } from '../../Account';
import type { Play } from '../Play';

/** How far one client has followed a match. Clients count the frames in their own way; their numbers are echoed. */
export interface Seat {
  matchId: MatchId;
  /** The play that it is to get next. */
  next: number;
  /** The plays that it has got, by the numbers that it asked with. */
  served: Record<number, number>;
  lastFrameNum: number;
}

/** A request for a frame. */
export interface FrameRequest {
  frameNum: number;
  /** It begins a round. */
  opens: boolean;
}

export const newSeat = (matchId: MatchId, next = 0): Seat => ({ matchId, next, served: {}, lastFrameNum: 0 });

/** Set pieces and counter-attacks have openings, too, and belong to the round before. */
const beginsRound = (play: Play): boolean => play.kind === 'opening' && !!play.standing;

/** The play that a request is for; nothing when the match has none such. */
export function locate(seat: Seat, plays: Play[], { frameNum, opens }: FrameRequest): number | undefined {
  const known = seat.served[frameNum];
  if (known !== undefined) return known;
  const kind = plays[seat.next]?.kind;
  if (!opens) return kind === 'update' || kind === 'answer' ? seat.next : undefined;
  // A client that takes no rest passes over the break. One that passes over more has given up on an attack, set pieces and all.
  const hasGivenUp = kind === 'update' || kind === 'answer';
  if (hasGivenUp) console.error(`Match ${seat.matchId}: play ${seat.next} was never asked for.`);
  const isWanted = hasGivenUp ? beginsRound : ({ kind }: Play) => kind === 'opening';
  const opening = plays.findIndex((play, index) => index >= seat.next && isWanted(play));
  return opening < 0 ? undefined : opening;
}

/** Pushes a play, after the reply to the running request. */
export function serve(account: Account, seat: Seat, plays: Play[], index: number, frameNum: number): void {
  const play = plays[index];
  if (play.kind === 'break') {
    // Choices that were made since he has come to it may have left it fewer plays.
    seat.next = index + 1;
    return account.world.push(account, 'push@match', { halfTime: play.record });
  }
  seat.next = Math.max(seat.next, index + 1);
  seat.served[frameNum] = index;
  seat.lastFrameNum = Math.max(seat.lastFrameNum, frameNum);
  account.world.push(account, 'push@match', { event: { ...play.frame, matchId: seat.matchId, frameNum } });
}

/**
 * The break that a client is in. It asks again for the one that it has just ended when the answer was lost, and comes early
 * after an attack that it has given up.
 */
export function breakOf({ next }: Seat, plays: Play[]): number | undefined {
  const isBreak = (index: number) => plays[index]?.kind === 'break';
  const ahead = plays.findIndex(({ kind }, index) => index >= next && kind === 'break');
  return [next, next - 1, ahead].find(isBreak);
}
