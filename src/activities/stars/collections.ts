import { getText } from '../../core/text/LanguageMgr';
import { registerComponent } from '../../engine/scene/registry';
import { CoachConst } from '../../model/const/display/CoachConst';
import { ActivityId } from '../../names/activities/ActivityId';
import { COUNTED_DOWN } from '../frame/countedDown';
import type { StarGoal, StarGoalsInfo } from './records';
import { StarGoalWindow } from './StarGoalWindow';

/** The goals of a festival, in the server's order. */
abstract class StarCollection extends StarGoalWindow {
  protected abstract readonly titles: [withoutStars: string, withStars: string];
  protected readonly cell = 'upstar/prefab_lineNode';

  protected draw({ starList }: StarGoalsInfo): void {
    this.goals.show(starList);
  }

  protected titleOf({ condition }: StarGoal): string {
    const { quality = 0, star } = condition[0] ?? {};
    return star ? getText(this.titles[1], CoachConst.getQualityTxt(quality) ?? '', star) : getText(this.titles[0]);
  }

  protected isTicked({ state }: StarGoal['condition'][number]): boolean {
    return state === 1;
  }

  protected claimAll(): void {
    this.claim();
  }
}

/** Those of Valentine's Day. */
export class ValentineStar extends StarCollection {
  protected readonly settings = { ...COUNTED_DOWN, id: ActivityId.ValentineCollect };
  protected readonly titles: [string, string] = ['text00328', 'text00329'];
}

/** Those of Women's Day. */
export class WomenStar extends StarCollection {
  protected readonly settings = { ...COUNTED_DOWN, id: ActivityId.WomenMember };
  protected readonly titles: [string, string] = ['text00330', 'text00331'];
}

registerComponent('ValentineStar', ValentineStar);
registerComponent('WomenStar', WomenStar);
