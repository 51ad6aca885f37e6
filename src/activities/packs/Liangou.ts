import { isFreePack } from '../../common/shop/packRow';
import { core } from '../../core/core';
import { registerComponent } from '../../engine/scene/registry';
import type { LinkedPacks } from '../../model/records/activities/ActivityRows';
import { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import { showLinkedProgress } from '../frame/linkedProgress';
import { PackList } from '../frame/PackList';
import { onHeader } from '../frame/timeLine';

const HEADERS: Partial<Record<ActivityId, string>> = {
  [ActivityId.BrazilLianGouGift]: 'sprite_bg_baxi',
  [ActivityId.JustarLianGouGift]: 'sprite_bg_justar',
  [ActivityId.mrt_gift]: 'sprite_bg_mrt',
};

/** The packs of a draw screen, of which seven bring a grand prize. */
export class Liangou extends ActivityWindow<LinkedPacks> {
  declare args: [onClosed?: (() => void) | null, id?: ActivityId];
  protected readonly settings: ActivitySettings = {
    id: ActivityId.LianGou,
    marksOpened: true,
    time: onHeader('text00301', { fromList: true }),
  };
  private packs!: PackList;

  override handleClose(): void {
    this.args[0]?.();
    super.handleClose();
  }

  protected override settingsFromArgs(): Partial<ActivitySettings> {
    return { id: this.args[1] ?? this.settings.id };
  }

  protected onOpen(): void {
    this.packs = new PackList(this, 'window/tableview', pack => this.buy(pack));
    this.setSpriteNode('window/sprite_bg', `${HEADERS[this.settings.id] ?? 'sprite_bg'}/spriteFrame`, this.module);
  }

  protected draw(info: LinkedPacks): void {
    core.message.dispatchEvent(Events.Event_TipsPushInfoHasInit);
    showLinkedProgress(this.getNode('window/liangou')!, info);
    this.packs.show(info.packList);
  }

  protected override hasTip({ packList }: LinkedPacks): boolean {
    return packList.some(isFreePack);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-liangou:prefab_liangou': Liangou['args'];
  }
}
registerComponent('Liangou', Liangou);
