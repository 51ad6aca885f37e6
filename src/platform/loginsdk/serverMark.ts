import type { BaseView } from '../../core/view/BaseView';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';
import { ServerStatus } from '../entry/ServerRecord';

/** Recommended servers have a badge of their own beside the mark of open ones. */
const lamps: Record<ServerStatus, number> = {
  [ServerStatus.notOpen]: 1,
  [ServerStatus.open]: 2,
  [ServerStatus.recommended]: 2,
  [ServerStatus.busy]: 4,
  [ServerStatus.maintenance]: 5,
};

/** Shows on the node's child "sprite_point" how a server is. */
export function showMark(view: BaseView, node: Node, status: ServerStatus): void {
  view.setSpriteNode(node.find('sprite_point'), `server/icon_point${lamps[status]}`, GameModule.LoginSdk);
}
