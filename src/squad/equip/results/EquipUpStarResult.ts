import { SHARE_DELAY, showStepStars } from '../../../common/growth/resultMotion';
import { NUMBER_EFFECT, showSuitBlock, suitLine } from '../../../common/growth/suitLines';
import { offerShare, SDKShareType } from '../../../common/share/SDKShareCompt';
import { Logger } from '../../../core/log/Logger';
import { registerComponent } from '../../../engine/scene/registry';
import type { EquipRecord } from '../../../model/records/squad/EquipRecord';
import { BEST_QUALITY } from '../../../names/squad/equip';
import type { AttrStep } from '../forge/ForgeTab';
import { ForgeResult } from './ForgeResult';

/** A star that came with a break tells only of itself: neither of the suit, nor of a quality to boast of. */
type BeforeStar = AttrStep & { info: Pick<EquipRecord, 'star'> & Partial<Pick<EquipRecord, 'suitInfo' | 'quality'>> };

/** Celebrates a new star, with the effects of its suit that have grown by it. */
export class EquipUpStarResult extends ForgeResult<BeforeStar> {
  protected draw(before: BeforeStar, after: EquipRecord): void {
    const { star, suitInfo, quality = 0 } = before.info;
    Logger.info('upStar>>>>>>>>>>>>>>> {}', JSON.stringify(before));
    showStepStars(this.getNode('step/old')!, star);
    showStepStars(this.getNode('step/new')!, after.star);
    this.showAttr(before);
    const effects = after.pmId > 0 && suitInfo ? (after.suitInfo ?? []) : [];
    const grown = effects.map((effect, k) =>
      effect.skillInfo.star === suitInfo?.[k]?.skillInfo.star
        ? undefined
        : suitLine(effect, after.numFlag, NUMBER_EFFECT),
    );
    showSuitBlock(this.getNode('mid/suit')!, '', grown);
    this.delayTask(() => offerShare(this.node, SDKShareType.EquipUpStar, quality >= BEST_QUALITY), SHARE_DELAY);
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'equip:prefab_equipStarResult': EquipUpStarResult['args'];
  }
}
registerComponent('EquipUpStarResult', EquipUpStarResult);
