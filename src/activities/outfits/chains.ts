import { showStorePrice } from '../../common/shop/prices';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { AdType } from '../../names/hosts/AdType';
import { CHAIN, type ChainSettings, ChainWindow } from './ChainWindow';

/** The weekly chain. */
export class HaoLi extends ChainWindow {
  protected readonly settings: ChainSettings = {
    ...CHAIN,
    id: ActivityId.HaoLi,
    adType: AdType.Activity_HaoLi,
    preview: 'prefab_haoliPreview',
    hasArrows: false,
  };
}

/** The chain to the comet's skin. */
export class HaoLi2 extends ChainWindow {
  protected readonly settings: ChainSettings = {
    ...CHAIN,
    id: ActivityId.HaoLi2,
    adType: AdType.Activity_HaoLi2,
    preview: 'prefab_haoliPreview',
  };
}

/** The chain to the magician's skin. */
export class MagicMan extends ChainWindow {
  protected readonly settings: ChainSettings = {
    ...CHAIN,
    id: ActivityId.MagicMan,
    adType: AdType.Activity_MagicMan,
    preview: 'prefab_magicmanPreview',
    showPrice: showStorePrice,
  };
}

registerComponent('HaoLi', HaoLi);
registerComponent('HaoLi2', HaoLi2);
registerComponent('MagicMan', MagicMan);
