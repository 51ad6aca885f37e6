import type { ResLoader } from '../../core/assets/ResLoader';
import { gcore } from '../../core/gcore';
import { LayerName } from '../../core/view/Layer';
import type { Node } from '../../engine/scene/Node';
import type { ShowWindow } from '../../model/modelSlots';
import { User } from '../../model/User';
import { Actions, Network } from '../../net/Network';
import { tapNode } from '../tips/tapNode';
import { toast } from '../tips/toast';
import { RenameBox } from './RenameBox';

const MALE = 1;

/** Renames the player's club. A die proposes names. */
export class RenameView extends RenameBox {
  constructor(loader: ResLoader, ask: ShowWindow) {
    super(loader, 'prefab_rename', LayerName.Popup, Actions.SetName, ask);
  }

  /** The box shows when the server has said whether the name may be changed. */
  show(onDone?: () => void, showBlocker = false): void {
    this.kept.use(node => {
      this.begin(node, onDone, showBlocker);
      this.setTime();
    });
  }

  random(): void {
    Network.Instance.send(
      Actions.RandomName,
      ({ data }) => {
        this.name = data.playerName;
      },
      MALE,
    );
  }

  setTime(): void {
    Network.Instance.send(Actions.TeamInfo, ({ data }) => {
      gcore.statMgr?.report('createPlayer');
      this.kept.show();
      this.showCooldown((data.afterNameTime ?? 0) - data.nowTime);
    });
  }

  override close(): void {
    super.close();
    this.name = '';
  }

  protected override setUp(node: Node): void {
    super.setUp(node);
    tapNode(node.find('sprite_sz'), () => this.random());
    const locked = node.find('btn_riskcontrolmode')!;
    locked.active = !!User.Instance.riskControlMode;
    tapNode(locked, () => toast('text18559'));
    this.random();
  }
}

declare module '../../net/Replies' {
  interface Replies {
    'player@getRandomName': { playerName: string };
  }
}
