/*
 * Hides three parts of the restaurant in the second town, takes its income bar away when a
 * construction begins and opens it again at the end.
 */
import { setShown } from '../../../core/view/widgets';
import { isBrazil } from '../../city/CityConst';
import type { Structure, TypeView } from './TypeView';

const COOKS = ['folmet', 'pirwalt'];

/** The restaurant, whose cooks and income rest while it is rebuilt. */
export class RestaurantView implements TypeView {
  constructor(private readonly restaurant: Structure) {}

  setView(): void {
    if (!isBrazil()) return;
    for (const part of ['lvUp', 'collider', 'collider_get_cook']) setShown(this.restaurant.ui.find(part), false);
  }

  handleUpGrade(): void {
    const { town, info } = this.restaurant;
    // The cooks go at level 1 only; one who is not in the town adds nothing to the list.
    if (info.level === 1) for (const cook of COOKS.flatMap(name => town.getNpc(name) ?? [])) town.removeNpc(cook.id);
    town.cityUI.chaocaiProgress?.hide();
  }

  resumeNormal(): void {
    this.restaurant.town.cityUI.chaocaiProgress?.open();
  }
}
