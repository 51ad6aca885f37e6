import type { BaseView } from '../../../core/view/BaseView';
import { setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { GameConst } from '../../../model/const/GameConst';
import { branchGuide } from '../../../model/guides';
import { User } from '../../../model/User';
import { GameModule } from '../../../names/GameModule';
import { Actions, Network } from '../../../net/Network';
import { view } from '../../goto/openers';
import { dotOf, Rack } from './HudButton';

const READY_TO_LEAVE = 2;

const openTrip = view('prefab_gotoBrazil', GameModule.GotoBrazil);

/** The way to the second town, of which only the server knows whether it is open. */
export class BrazilButton {
  /** The trip's screen has been seen, and no longer opens by itself. */
  hasOpenedGotoBrazil = false;
  private readonly node: Node;

  constructor(private readonly root: BaseView) {
    this.node = root.getNode(`${Rack.left}/btn_gotoBrazil`)!;
    root.onClickNode(this.node, openTrip);
  }

  updateBrazilNodeShow(): void {
    this.node.active = false;
    Network.Instance.send(
      Actions.PlayerGetViewDlcState,
      this.root.whileOpen(({ data }) => this.show(data.dlcStateArr?.[0] ?? 0)),
    );
  }

  updateDlc(): void {
    if (this.node.active) this.updateBrazilNodeShow();
  }

  private show(state: number): void {
    if (state <= 0) return;
    this.node.active = true;
    setShown(dotOf(this.node), state === READY_TO_LEAVE);
    const isGuided = !branchGuide.checkGuideDown(GameConst.guide_branch_gotoBrazil) || branchGuide.isGuiding();
    if (!isGuided && !this.hasOpenedGotoBrazil && !User.Instance.hasCoffeeRoom) void openTrip();
  }
}
