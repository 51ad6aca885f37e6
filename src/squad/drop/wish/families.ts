import { registerComponent } from '../../../engine/scene/registry';
import { ActivityId } from '../../../names/activities/ActivityId';
import { drawPanel } from '../DrawScreen';
import { type WishFamily, WishScreen } from './WishScreen';

export class Activity_Brazilpre extends WishScreen {
  protected readonly settings = drawPanel('Brazilpre');
  protected readonly family: WishFamily = {
    id: ActivityId.BrazilPreActivity,
    packs: ActivityId.BrazilLianGouGift,
    folder: 'activity_brazilpre',
    oddsTitle: 'text00641',
  };
}
registerComponent('Activity_Brazilpre', Activity_Brazilpre);

export class Activity_Justarpre extends WishScreen {
  protected readonly settings = drawPanel('Justarpre');
  protected readonly family: WishFamily = {
    id: ActivityId.JustarPreActivity,
    packs: ActivityId.JustarLianGouGift,
    folder: 'activity_justarpre',
    oddsTitle: 'text00642',
    showsTicketCost: true,
  };
}
registerComponent('Activity_Justarpre', Activity_Justarpre);
