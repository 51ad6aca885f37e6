import { core } from '../../../core/core';
import { getText } from '../../../core/text/LanguageMgr';
import { DateUtil } from '../../../core/util/DateUtil';
import { Tool } from '../../../core/util/Tool';
import type { BaseView } from '../../../core/view/BaseView';
import { stopCountDown } from '../../../core/view/countDown';
import { User } from '../../../model/User';
import { Events } from '../../../names/Events';
import { GameModule } from '../../../names/GameModule';
import { popType, popWeight } from '../../../names/screens/popups';
import { view } from '../../goto/openers';
import { Rack } from '../buttons/HudButton';
import { queued } from '../buttons/rules';

const BUTTON = `${Rack.right}/btn_popbag`;

/** Fetches the offered packs, and keeps their button and its time current. */
export function watchPacks(hud: BaseView): void {
  const user = User.Instance;
  const fetch = () => user.updatePopBagList();
  hud.onClickNode(
    BUTTON,
    queued(popType.tanlian, popWeight.normalActivity, view('prefab_tanlian', GameModule.TanLian)),
  );
  core.message.on(Events.Event_PopBag, () => updatePopBagNode(hud, fetch), hud);
  core.message.on(Events.Event_Reconnect, fetch, hud);
  user.updatePopBagList(
    undefined,
    hud.whileOpen(() => user.checkNeedPopBag()),
  );
}

function updatePopBagNode(hud: BaseView, onEnd: () => void): void {
  const times = (User.Instance.popBagListInfo ?? []).map(({ leftTime }) => leftTime);
  const label = hud.getNode(`${BUTTON}/txt`);
  hud.setShown(BUTTON, times.length > 0);
  if (times.length === 0) return stopCountDown(label);
  // It ends a second after it has shown 0: by then the pack is gone on the server, too.
  const textOf = (left: number) => getText('text00290', Tool.ms2HMS(Math.max(0, left - DateUtil.SEC_MS)));
  hud.countDown(label, Math.max(0, Math.min(...times)) + DateUtil.SEC_MS, textOf, onEnd);
}
