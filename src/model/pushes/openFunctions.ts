import { core } from '../../core/core';
import { Events } from '../../names/Events';
import { FuncId } from '../../names/FuncId';
import type { Replies } from '../../net/Replies';
import { triggerGuide } from '../guideEvents';
import type { User } from '../User';

/** Functions whose opening starts a tutorial of their own. */
const WITH_GUIDE = new Set([
  FuncId.FormationGroup,
  FuncId.TimedChallenge,
  FuncId.NumberSkill,
  FuncId.Equip,
  FuncId.UnionTeam,
  FuncId.CoachGroup,
  FuncId.Coffee,
  FuncId.TeamBattle,
  FuncId.Union,
  FuncId.Laolunsi,
  FuncId.Hot,
  FuncId.SkillVideo,
]);

/** Only the first function of a push can start its tutorial: two at a time would be in each other's way. */
export function takeOpenFunctions(user: User, { openFunction, isRepeat }: Replies['push@openFunction']): void {
  if (!openFunction) return;
  const functionOpen = openFunction.functionOpen.filter(({ id }) => !(isRepeat && user.isFuncOpen(id)));
  if (isRepeat && !functionOpen.length) return;
  user.updateFuncList(functionOpen);
  core.message.dispatchEvent(Events.Event_UpdateOpenFunc, functionOpen);
  const [first] = functionOpen;
  if (first?.isOpen && WITH_GUIDE.has(first.id)) triggerGuide(Events.Event_Guide_Trigger_OpenFunc, first.id);
}
