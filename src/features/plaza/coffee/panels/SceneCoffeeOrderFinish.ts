import { gcore } from '../../../../core/gcore';
import { getText } from '../../../../core/text/LanguageMgr';
import { DateUtil } from '../../../../core/util/DateUtil';
import { LayerName } from '../../../../core/view/Layer';
import { setLabel, setRichText, setShown } from '../../../../core/view/widgets';
import type { Node } from '../../../../engine/scene/Node';
import { User } from '../../../../model/User';
import { GameModule } from '../../../../names/GameModule';
import { PLAIN_ENERGY } from '../../../../names/society/plazaScenes';
import { Actions, Network } from '../../../../net/Network';
import { Factory } from '../../../../widgets/cards/Factory';
import type { CoffeeField } from '../CoffeeField';
import type { CoffeePlayer, CoffeeResult } from '../records';

/** The id of a partner who is nobody. */
const NOBODY = '-1';

/** What a right drink has brought the user. Closing it closes the scene. */
export class SceneCoffeeOrderFinish {
  constructor(
    private readonly field: CoffeeField,
    private readonly data: CoffeeResult,
  ) {}

  show(): void {
    const { field } = this;
    field.loadPrefab('ui/prefab_finishcoffee', GameModule.Scene_Coffee, prefab => {
      const ui = field.addOverlay(prefab.instantiate(), LayerName.Popup);
      const half = ui.find(field.isOrderer ? 'window/order' : 'window/maker')!;
      half.active = true;
      if (field.isOrderer) this.fillOrderer(half);
      else this.fillMaker(half);
      if (field.partner) this.fillPartner(half, field.partner);
      gcore.uiMgr.scaleWindowAnim(field.scene, ui, () => field.scene.onClickNode(ui.find('mask'), field.close));
    });
  }

  private fillOrderer(half: Node): void {
    const { reward, buffInfo } = this.data;
    const energy = reward[0]?.num ?? 0;
    const bonus = energy - PLAIN_ENERGY;
    setRichText(
      half.find('rich_energy'),
      bonus > 0 ? getText('text00921', energy, bonus) : getText('text00922', energy),
    );
    setRichText(
      half.find('rich_buff'),
      buffInfo ? getText('text00923', buffInfo.intro, Math.ceil(buffInfo.buffTime / DateUtil.HOUR_MS)) : '',
    );
  }

  private fillMaker(half: Node): void {
    const { reward, addExp, weekExp } = this.data;
    for (const part of ['label_title2', 'rich_reward']) setShown(half.find(part), reward.length > 0);
    if (reward[0]) setRichText(half.find('rich_reward'), getText('text00927', reward[0].pic, reward[0].num));
    setRichText(half.find('rich_record'), getText('text00928', addExp, weekExp));
  }

  private fillPartner(half: Node, { playerId, playerName, coffeeLv, pic, serverName }: CoffeePlayer): void {
    const button = half.find('btn_add')!;
    setLabel(half.find('label_name'), playerName);
    setLabel(half.find('label_lv'), getText('text00924', coffeeLv));
    setLabel(half.find('label_server'), serverName ?? '');
    Factory.Instance.createBadgeNodeByStr(pic, half.find('head/sprite_badge')!, 1);
    button.active = String(playerId) !== NOBODY && (!serverName || serverName === User.Instance.serverName);
    if (this.data.isFriend) return this.markButton(button, 'text00925');
    const asked = this.field.whileThere(() => this.markButton(button, 'text00929'));
    setLabel(button.find('label_btn'), getText('text00926'));
    this.field.scene.onClickNode(button, () => Network.Instance.send(Actions.FriendAddFriend, asked, playerId));
  }

  private markButton(button: Node, text: string): void {
    setLabel(button.find('label_btn'), getText(text));
    this.field.setSpriteFrame2(button.find('sprite_bg'), 'ui/btn/gray', GameModule.Common);
  }
}
