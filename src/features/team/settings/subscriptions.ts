import { gcore } from '../../../core/gcore';
import type { BaseView } from '../../../core/view/BaseView';
import type { Node } from '../../../engine/scene/Node';
import { GameModule } from '../../../names/GameModule';
import type { SubscribeType } from '../../../names/hosts/host';
import { SdkManager } from '../../../platform/sdk/SdkManager';

const KNOB_X = { on: 17.455, off: -17.193 };
const Answer = { agreed: 1, refused: 2 };

/** Fetches the host's messages that the player can get, and shows a switch for each. */
export function updateSubscribe(view: BaseView, area: Node): void {
  const { subcribeData } = SdkManager.Instance;
  const show = () => {
    const list = subcribeData.detailData?.subscribeList ?? [];
    area.active = list.length > 0;
    for (const [i, item] of area.find('scrollView/view/content')!.children.entries()) {
      item.active = i < list.length;
      if (item.active) fillItem(view, item, list[i].subType);
    }
  };
  subcribeData.getSubcribeInfo(view.whileOpen(show));
}

function fillItem(view: BaseView, item: Node, type: SubscribeType): void {
  const manager = SdkManager.Instance;
  let isOn = false;
  const turn = (on: boolean) => {
    isOn = on;
    const knob = item.find('trigger/sprite_choose_bg');
    if (knob) knob.x = on ? KNOB_X.on : KNOB_X.off;
    view.setShown(item.find('trigger/on'), on);
  };
  const answered = (answer: number) => {
    if (answer === Answer.agreed) turn(true);
    if (answer === Answer.refused) void gcore.uiMgr.openUI('prefab_subscribe_openpush', GameModule.Wechatoperations);
  };
  view.setLabel(item.find('label'), manager.subcribeData.getSubcribeStr(type));
  turn(manager.subcribeData.isSubcribe(type));
  view.onClickNode(item.find('trigger'), () =>
    isOn ? manager.cancelSubscribe(type, () => turn(false)) : manager.subscribe(type, answered, true),
  );
}
