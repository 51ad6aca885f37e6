import type { Duel, Frame, PassRecord } from '../../model/records/match/Frame';
import type { BattleEngine } from '../BattleEngine';

/** What the player on the ball takes from all who go at him. */
export const damageTaken = ({ defDam = 0, def2Dam = 0, assitorDam = 0 }: Duel): number => defDam + def2Dam + assitorDam;

/** Notes a pass as the one that is being played. */
export function notePass({ blackBoard, field }: BattleEngine, pass: PassRecord | undefined): void {
  if (!pass) return;
  blackBoard.passResult = pass;
  blackBoard.passType = pass.passType ?? blackBoard.passType;
  blackBoard.pass_to_actor = field.getActor(pass.toPlayer ?? -1);
  blackBoard.panelInfo = pass.panelInfo;
}

/** Notes what a forward and his marker deal to each other. */
export function noteBreakDamage({ blackBoard }: BattleEngine, duel: Duel = {}): void {
  blackBoard.break_att_dam = duel.attDam ?? 0;
  blackBoard.break_def_dam = damageTaken(duel);
}

/** Where there was no pass, the choice panel still looks for its figures in one. */
export function notePanel({ blackBoard }: BattleEngine, frame: Frame): void {
  const panelInfo = frame.panelInfo ?? frame.pass?.panelInfo;
  const none = { skills: [], numSkills: [], coachSkills: [], equipSkills: [], videoSkills: [] };
  blackBoard.passEvent ??= { matchId: frame.matchId, frameNum: frame.frameNum, ...none };
  blackBoard.passEvent.pass = { ...blackBoard.passEvent.pass, panelInfo };
  blackBoard.panelInfo = panelInfo;
}
