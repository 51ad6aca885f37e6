import { isFreePack } from '../../common/shop/packRow';
import { core } from '../../core/core';
import { registerComponent } from '../../engine/scene/registry';
import type { LinkedPacks } from '../../model/records/activities/ActivityRows';
import { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import type { ActivitySettings } from '../frame/ActivityWindow';
import { showLinkedProgress } from '../frame/linkedProgress';
import { onHeader } from '../frame/timeLine';
import { PackWindow } from './PackWindow';

const HEADERS: Partial<Record<ActivityId, string>> = {
  [ActivityId.BrazilLianGouGift]: 'sprite_bg_baxi',
  [ActivityId.JustarLianGouGift]: 'sprite_bg_justar',
  [ActivityId.mrt_gift]: 'sprite_bg_mrt',
};

/** The packs of a draw screen, of which seven bring a grand prize. */
export class Liangou extends PackWindow<LinkedPacks> {
  declare args: [onClosed?: (() => void) | null, id?: ActivityId];
  protected readonly settings: ActivitySettings = {
    id: ActivityId.LianGou,
    marksOpened: true,
    time: onHeader('text00301', { fromList: true }),
  };

  override handleClose(): void {
    this.args[0]?.();
    super.handleClose();
  }

  protected override settingsFromArgs(): Partial<ActivitySettings> {
    return { id: this.args[1] ?? this.settings.id };
  }

  protected override onOpen(): void {
    super.onOpen();
    this.setSpriteNode('window/sprite_bg', `${HEADERS[this.settings.id] ?? 'sprite_bg'}/spriteFrame`, this.module);
  }

  protected override draw(info: LinkedPacks): void {
    core.message.dispatchEvent(Events.Event_TipsPushInfoHasInit);
    showLinkedProgress(this.getNode('window/liangou')!, info);
    super.draw(info);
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
