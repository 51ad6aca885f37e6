import { isUser } from '../../../model/isUser';
import type { PanelInfo, SidePanel } from '../../../model/records/match/Frame';
import { User } from '../../../model/User';
import { BattleType } from '../../../names/match/battle';
import type { BattleEngine } from '../../BattleEngine';

/** What a side's record says of its skill. */
export enum SkillState {
  none = 0,
  ready = 2,
  used = 3,
  wrongBall = 12,
  forbidden = 16,
}

/** The tutorial's match in which skills are not yet known. */
export const isBeforeSkills = (): boolean => User.Instance.armyId === 1;

/** In a team battle one player chooses, and the other looks on. */
export const isSecondPlayer = ({ battleType, data }: BattleEngine): boolean =>
  battleType === BattleType.team && !isUser(data.attTeam.id);

/** What the server offers before this round's shot. */
export const decisionOf = ({ blackBoard }: BattleEngine): PanelInfo | undefined =>
  blackBoard.passEvent?.pass?.panelInfo ?? blackBoard.panelInfo;

/** The options of the user's side. */
export const usersOptions = (
  battle: BattleEngine,
  record: { attPanel?: SidePanel; defPanel?: SidePanel } | undefined,
): SidePanel | undefined => (battle.isUserAttSide() ? record?.attPanel : record?.defPanel);
