import type { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { dressFootballer } from './figures';
import { SINGLE_PACK, type SinglePackSettings, SinglePackWindow } from './SinglePackWindow';

const SKIN = 'mx';

/** Sells the skin of a star. */
export class WordQiuWang extends SinglePackWindow {
  declare args: [id?: ActivityId];
  protected readonly settings: SinglePackSettings = {
    ...SINGLE_PACK,
    id: ActivityId.WordQiuWang,
    claimOrder: 'popupFirst',
    boughtText: 'text00321',
    clips: ['break_through', `skill_qwsk_${SKIN}`],
  };

  protected override settingsFromArgs(): Partial<SinglePackSettings> {
    return { id: this.args[0] ?? this.settings.id };
  }

  protected dress(figure: Skeleton): void {
    dressFootballer(figure, SKIN, 'actor_49');
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-wordqiuwang:prefab_wordqiuwang': WordQiuWang['args'];
  }
}
registerComponent('WordQiuWang', WordQiuWang);
