import type { MaybeNode } from '../../../core/view/widgets';
import { GameModule } from '../../../names/GameModule';
import { stationOf } from '../../../names/society/plazaScenes';
import type { WalkField } from '../../../town/walk/WalkField';

/** The cup first, then the ingredients in ascending order. */
export function partsOf(recipe: string): number[] {
  const [cup, ...ingredients] = recipe.split(',').map(Number);
  return [cup, ...ingredients.sort((a, b) => a - b)];
}

/** The name of a drink's picture: "sprite_coffeecup_coffeemilk" for "1,5,3", "sprite_cup" for an empty glass. */
export function getCoffeeSprite(recipe: string): string {
  const [cup, ...ingredients] = partsOf(recipe).map(part => stationOf(part) ?? '');
  return ['sprite', cup, ingredients.join('')].filter(Boolean).join('_');
}

const pictureOf = (recipe: string) => [`order/${getCoffeeSprite(recipe)}`, GameModule.Scene_Coffee] as const;

/** Draws a drink on the child "sprite_cup", which is hidden until the picture is there. */
export const showDrink = (field: WalkField, holder: MaybeNode, recipe: string): void =>
  field.setSpriteFrame(holder?.find('sprite_cup'), ...pictureOf(recipe));

/** The same for a cup that stays in sight while something is added to it. */
export const changeDrink = (field: WalkField, holder: MaybeNode, recipe: string): void =>
  field.setSpriteFrame2(holder?.find('sprite_cup'), ...pictureOf(recipe));
