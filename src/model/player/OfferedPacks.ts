import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { popMgr } from '../../core/view/popup/popMgr';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { popType, popWeight } from '../../names/screens/popups';
import { Actions, Network } from '../../net/Network';
import { modelSlots } from '../modelSlots';
import { GUIDE_FINISHED, type PlayerState } from '../PlayerState';
import type { OfferedPack, PackDetail } from '../records/activities/OfferedPack';

type DetailCallback = (detail: PackDetail) => void;

/** Packs that are offered for a while, in a window that opens by itself. */
export class OfferedPacks {
  constructor(private readonly player: PlayerState) {}

  readonly updatePopBagList = (_unused?: unknown, callback?: (() => void) | null): void => {
    Network.Instance.sendWithoutModal(Actions.PopBagGetInfo, ({ data }) => {
      this.player.popBagListInfo = (data.bagsInfo ?? []).sort(byShowing);
      core.message.dispatchEvent(Events.Event_PopBag, data);
      callback?.();
    });
  };

  /** The first pack that was not looked at yet, or the first of all. */
  readonly getNeedPopBagInfo = (callback: DetailCallback): void => {
    const packs = this.player.popBagListInfo ?? [];
    const pack = packs.find(({ isRead }) => !isRead) ?? packs[0];
    if (pack) this.getPopBagDetailInfo(pack.id, callback);
  };

  readonly getPopBagDetailInfo = (id: number, callback: DetailCallback): void => {
    Network.Instance.sendWithoutModal(
      Actions.PopBagGetBag,
      ({ data }) => {
        for (const pack of this.player.popBagListInfo ?? []) if (pack.id === id) pack.isRead = true;
        callback(data);
      },
      id,
    );
  };

  /** Shows an offer that is new, unless the tutorial is at work. */
  readonly checkNeedPopBag = (onClosed?: () => void): void => {
    const { guides } = modelSlots;
    const isNew = this.player.popBagListInfo?.some(({ isRead }) => !isRead);
    if (!isNew || !(guides?.main.finish() ?? this.player.guide === GUIDE_FINISHED) || guides?.branch?.isGuiding())
      return;
    popMgr.Instance.addPopup(popType.tanlian, popWeight.normalActivity, () =>
      gcore.uiMgr.openUI('prefab_tanlian', GameModule.TanLian, null, onClosed),
    );
  };
}

/** Those that were read come first; in each group, the one that ends first. */
const byShowing = (a: OfferedPack, b: OfferedPack): number =>
  Number(b.isRead) - Number(a.isRead) || a.leftTime - b.leftTime;
