import { GotoUtil } from '../../common/goto/GotoUtil';
import { applyFriend, openPrivateChat } from '../../common/tips/people';
import { toast } from '../../common/tips/toast';
import type { BaseView } from '../../core/view/BaseView';
import { setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { isUser } from '../../model/isUser';
import type { ClubPerson } from '../../model/records/society/ClubInfo';
import { User } from '../../model/User';

/** Shows or hides one entry of the menu in a `grid`, and gives it its action. */
export function setEntry(view: BaseView, grid: Node, name: string, isShown: boolean, action: () => void): void {
  const entry = grid.find(`btnList/${name}`);
  setShown(entry, isShown);
  view.onClickNode(entry, action);
}

/** Opens the menu with what may be done with anybody: look, befriend, talk. A tap beside it hides it. */
export function openPersonMenu(view: BaseView, grid: Node, person: ClubPerson): void {
  const { playerId, playerName: name, playerLv: lv } = person;
  const hide = () => setShown(grid, false);
  const look = () => {
    GotoUtil.Instance.gotoPlayerDetail(playerId);
    hide();
  };
  const befriend = () => (isUser(playerId) ? toast('text00729') : applyFriend(playerId, hide));
  grid.active = true;
  view.onClickNode(grid, hide, false);
  setEntry(view, grid, 'btnInfo', true, look);
  setEntry(view, grid, 'btnFriend', !User.Instance.social?.getFriend(playerId), befriend);
  setEntry(view, grid, 'btnChat', !isUser(playerId), () => openPrivateChat({ ...person, name, lv }, hide));
}
