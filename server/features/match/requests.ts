import type { FrameReply } from '../../../src/model/records/match/MatchRecord';
import { Choice } from '../../../src/names/match/battle';
import type { Arguments } from '../../net/Arguments';

/** Clients leave the match when they are told this. */
export const NO_MATCH: FrameReply = { succ: 0, msg: '比赛已经结束' };

export const replyOf = (isServed: boolean | undefined): FrameReply => (isServed ? { succ: 1 } : NO_MATCH);

export const frameNumOf = (args: Arguments<'frameNum'>): number => args.int('frameNum', { min: 1 });

/** Refuses what is none of the four options. */
export const choiceOf = (args: Arguments<'arg'>): Choice | undefined =>
  args.has('arg') ? args.int('arg', { min: Choice.left, max: Choice.link }) : undefined;
