import { padEdges } from '../../../../common/screen/padEdges';
import { toast } from '../../../../common/tips/toast';
import { gcore } from '../../../../core/gcore';
import { DateUtil } from '../../../../core/util/DateUtil';
import { countDown } from '../../../../core/view/countDown';
import { LayerName } from '../../../../core/view/Layer';
import { setLabel, setShown } from '../../../../core/view/widgets';
import type { Node } from '../../../../engine/scene/Node';
import { GameModule } from '../../../../names/GameModule';
import { Actions, Network } from '../../../../net/Network';
import type { CoffeeField } from '../CoffeeField';

/** The coffee house's buttons: its ranking, and the one with which an orderer sends his maker away. */
export class SceneCoffeeBtns {
  private button?: Node;
  private isKickShown = false;
  /** Milliseconds until the maker may be sent away. */
  private kickCD = 0;

  constructor(private readonly field: CoffeeField) {}

  init(): void {
    const { field } = this;
    if (field.room.coffeeType !== 0) this.showKick(field.room.kickCd);
    field.loadPrefab('prefab_coffee_btns', GameModule.Scene_Coffee, prefab => {
      if (field.isGuided) return;
      const ui = field.addOverlay(prefab.instantiate(), LayerName.UI);
      padEdges(ui);
      this.button = ui.find('btn_stoporder');
      field.scene.onClickNode(
        ui.find('btn_rank'),
        () => void gcore.uiMgr.openUI('prefab_coffeerank', GameModule.CoffeeRank),
      );
      field.scene.onClickNode(this.button, () => this.stopOrder());
      this.draw();
    });
  }

  /** For the orderer only. Without a time, a countdown that runs goes on. */
  showKick(ms?: number | null): void {
    this.isKickShown = this.field.isOrderer;
    if (ms) {
      countDown(this.field.ui, ms, left => {
        this.kickCD = left;
        this.draw();
      });
    }
    this.draw();
  }

  hideKick(): void {
    this.isKickShown = false;
    this.draw();
  }

  private draw(): void {
    const { button, kickCD } = this;
    if (!button) return;
    button.active = this.isKickShown;
    setShown(button.find('sprite_icon'), kickCD <= 0);
    setShown(button.find('label_time'), kickCD > 0);
    setLabel(button.find('label_time'), Math.ceil(kickCD / DateUtil.SEC_MS));
  }

  private stopOrder(): void {
    if (this.kickCD > 0) toast('text00920');
    else Network.Instance.send(Actions.CoffeeCancelOrder, () => {});
  }
}
