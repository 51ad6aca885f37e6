import { anyDot } from '../../common/bars/dots';
import { BattleManager } from '../../common/battle/BattleManager';
import { CommonUtil } from '../../common/ui/CommonUtil';
import { gcore } from '../../core/gcore';
import { User } from '../../model/User';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import type { RoleView } from './RoleView';

interface RoleButton {
  /** It shows once this is open. */
  func?: FuncId;
  dots: string[];
  open(list: RoleView): unknown;
}

/** Opens the collection of jerseys, or tells what opens it. */
export const openJerseys = (): void =>
  CommonUtil.clickFuncBtn(FuncId.NumberSkill, () => void gcore.uiMgr.openCommUI('role/cloth/prefab_clothTotalView'));

const BUTTONS: Record<string, RoleButton> = {
  btn_tujian: {
    dots: ['handbook.hasReward', 'coachHandbook.hasReward', 'coachHandbook.canUpTalent'],
    open: list => gcore.uiMgr.openUI('tuJian/prefab_tujian', GameModule.Tujian, null, list.node),
  },
  btn_autoUp: {
    func: FuncId.AutoUp,
    dots: [],
    open: list => gcore.uiMgr.openUI('upStar/prefab_upStarAuto', GameModule.Role, null, list),
  },
  btn_formation: {
    func: FuncId.Formation,
    dots: ['coachGroup.hasTips'],
    open: () => BattleManager.Instance.enterFormation(),
  },
  btn_coach: {
    func: FuncId.FormationGroup,
    dots: ['fmLv.hasTips'],
    open: () => gcore.uiMgr.openUI('prefab_coachFormat', GameModule.Coach),
  },
  btn_qiuyi: { func: FuncId.NumberSkill, dots: ['numberSkill.hasTips'], open: openJerseys },
  btn_skillVideo: {
    func: FuncId.SkillVideo,
    dots: ['videoSkill.hasTips', 'videoSkill.hasUpStarTips'],
    open: () => gcore.uiMgr.openUI('prefab_skillvideo', GameModule.SkillVideo),
  },
};

/** The ways from the player list into other features, as they stand now. */
export function showRoleButtons(list: RoleView): void {
  for (const [name, { func, dots, open }] of Object.entries(BUTTONS)) {
    list.setShown(`btnGroup/${name}`, func === undefined || User.Instance.isFuncOpen(func));
    list.setShown(`btnGroup/${name}/redTip`, anyDot(...dots));
    list.onClickNode(`btnGroup/${name}`, () => open(list));
  }
}
