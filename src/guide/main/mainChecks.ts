import { gcore } from '../../core/gcore';
import { GameConst } from '../../model/const/GameConst';
import type { GuideFunc } from '../../model/guides';
import { User } from '../../model/User';

interface TaskCheck {
  taskId: number;
  state?: number;
  compareFunc?: string;
}

/** By the sign of the difference. */
const COMPARISONS: Partial<Record<string, number>> = { less: -1, equal: 0, greater: 1 };

function checkTask({ taskId, state, compareFunc = '' }: TaskCheck): boolean {
  const task = User.Instance.getMainTaskData();
  if (task && state !== undefined && state !== task.state) return false;
  const sign = Math.sign(User.Instance.getTaskId() - taskId);
  return sign === (COMPARISONS[compareFunc] ?? sign);
}

/** What steps of the main guide may ask about the player; screens add their own. */
export const mainChecks: Record<string, GuideFunc> = {
  [GameConst.Guide_Check_BattleLv]: ({ battleLv }: { battleLv: number }) => User.Instance.armyId <= battleLv,
  [GameConst.Guide_Check_ArmyId]: ({ armyId }: { armyId: number }) => User.Instance.armyId === armyId,
  [GameConst.Guide_Check_Task]: checkTask,
  [GameConst.Guide_Check_CurPanel]: ({ panel }: { panel: string }) => gcore.uiMgr.getCurPanel() !== panel,
};
