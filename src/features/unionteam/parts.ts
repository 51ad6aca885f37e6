import { askThen } from '../../common/tips/askThen';
import { gcore } from '../../core/gcore';
import type { BaseView } from '../../core/view/BaseView';
import type { ArgsOf } from '../../core/view/Views';
import { type MaybeNode, setShown } from '../../core/view/widgets';
import { parseRole } from '../../model/records/roleString';
import { User } from '../../model/User';
import { GameModule } from '../../names/GameModule';
import { CardFactory } from '../../widgets/cards/CardFactory';

/** Join conditions are shown and typed in ten thousands of battle points. */
export const POWER_UNIT = 10_000;

export const showFlag = (sprite: MaybeNode, pic: string): void => CardFactory.Instance.setCountry(sprite, pic);

export const showHead = (sprite: MaybeNode, role: string): void =>
  CardFactory.Instance.setHead(sprite, parseRole(role).badge);

/** Opens a view of the club's module. */
export const openClubView = <Path extends string>(
  path: Path,
  ...args: ArgsOf<typeof GameModule.UnionTeam, Path>
): void => void gcore.uiMgr.openUI(path, GameModule.UnionTeam, null, ...args);

export const openClubDetail = (clubId: number): void => openClubView('view/prefab_clubDetail', clubId);

/** With a warning, that comes first. */
export function confirmTwice(warning: string | false, question: string, then: () => void): void {
  if (warning) askThen(warning, () => askThen(question, then));
  else askThen(question, then);
}

/** While texts are under moderation, a cover lies over their field and says so. */
export function coverWhileModerated(view: BaseView, cover: MaybeNode, reason: string): void {
  setShown(cover, !!User.Instance.riskControlMode);
  view.onClickNode(cover, () => gcore.uiMgr.toast(reason));
}
