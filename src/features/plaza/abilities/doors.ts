import { core } from '../../../core/core';
import { gcore } from '../../../core/gcore';
import { User } from '../../../model/User';
import { Events } from '../../../names/Events';
import { FuncId } from '../../../names/FuncId';
import { GameModule } from '../../../names/GameModule';
import type { UnionShopTag } from '../../../names/society/plaza';
import { UI } from '../../../names/UI';
import { Actions, Network } from '../../../net/Network';
import { Ability } from '../field/Ability';
import { Door } from '../field/Door';
import type { UnionField } from '../street/UnionField';
import { GatedDoor } from './GatedDoor';

const BEFORE_PARK = { x: 1462, y: 134 };

/** The lottery booth, which opens the football quiz. */
export class UnionAbilityCaipiao extends GatedDoor {
  protected readonly func = FuncId.Guess;

  protected enter(): void {
    Network.Instance.send(
      Actions.QuizGetInfo,
      this.field.whileThere(({ data }) => void gcore.uiMgr.openUI(UI.guess, GameModule.Guess, null, data)),
    );
  }
}

/** The park, whose panel takes the plaza's place. */
export class UnionAbilityPark extends GatedDoor {
  protected readonly func = FuncId.Hot;

  protected enter(): void {
    const { field } = this;
    Network.Instance.send(
      Actions.HotGetPowerInfo,
      field.whileThere(({ data }) => {
        field.joystick.stop();
        field.user.setPos(BEFORE_PARK);
        field.user.hide();
        void gcore.uiMgr.openPanel('prefab_hot', GameModule.Hot, data).then(field.whileThere(() => this.stay()));
      }),
      0,
    );
  }

  /** The panel has not come. */
  private stay(): void {
    this.field.user.show();
    this.field.joystick.resume();
  }
}

/** The hall. The association's head in the top bar opens it, too. */
export class UnionAbilityUnion extends Door<UnionField> {
  override init(): void {
    core.message.on(Events.Event_Union_EnterUnionView, () => this.excuteTrigger(), this.field);
  }

  protected enter(): void {
    void gcore.uiMgr.openUI('prefab_unionView', GameModule.UnionUI, null, this.field.association);
  }
}

const SHOP_DOORS = {
  sprite_diamshop: FuncId.UnionDiamShop,
  sprite_normalshop: FuncId.UnionNormalShop,
  sprite_teamshop: FuncId.UnionTeamShop,
};

/** The arcade, in which the shutters of closed shops are down. */
export class UnionAbilityShops extends Ability<UnionField> {
  override init(): void {
    for (const [door, func] of Object.entries(SHOP_DOORS)) {
      const picture = `buildings/sprite_union_shop_door${User.Instance.isFuncOpen(func) ? 'open' : 'close'}`;
      this.field.setSpriteFrame2(this.node.find(door), picture, GameModule.Union);
    }
  }
}

/** The door to one tab of the shop. */
export const shopDoor = (func: FuncId, tag: UnionShopTag): typeof Ability<UnionField> =>
  class extends Door<UnionField> {
    override excuteTrigger(): void {
      if (User.Instance.isFuncOpen(func)) super.excuteTrigger();
    }

    protected enter(): void {
      void gcore.uiMgr.openUI('prefab_unionShop', GameModule.UnionShop, null, tag);
    }
  };
