import type { Node } from '../../../engine/scene/Node';
import { GameModule } from '../../../names/GameModule';
import { COFFEE_SPOTS, CoffeeOp, ScenePlayerAnim, stationOf } from '../../../names/society/plazaScenes';
import { VisitorState } from '../field/Visitor';
import type { ScenePlayer } from '../scene/ScenePlayer';
import type { CoffeeField } from './CoffeeField';
import { partsOf, showDrink } from './drinks';
import type { MadeDrink } from './records';

const HAND_BONE = 'root/bone/kudang/qugan/qugan2/zuodabi/zuobi/zuoshou/icms';
const CUP = { prefab: 'prefab_cup', at: { x: 9.4, y: -1.6 }, angle: 270 };
/** In seconds: at each station of a played recipe, and for drinking and for showing how it was. */
const PAUSE = 1;
const SIP = 1.5;

/** Lets a figure walk a whole recipe by itself, up to the table or the bin. */
export async function playRecipe(
  field: CoffeeField,
  maker: ScenePlayer,
  { recipe, opType }: MadeDrink,
  to: string,
): Promise<void> {
  const plate = maker.makeCoffee();
  await field.wait(PAUSE);
  for (const part of partsOf(recipe)) {
    const station = stationOf(part);
    if (!station) continue;
    await maker.walkTo(COFFEE_SPOTS[station]);
    await field.wait(PAUSE);
    plate.add(part);
  }
  await maker.walkTo(opType === CoffeeOp.served ? COFFEE_SPOTS.table : COFFEE_SPOTS.trash);
  plate.clear();
  if (opType === CoffeeOp.served) field.table?.serve(recipe, to);
}

/** A drink on the table, and whether it is the one that was ordered. */
export interface Serving {
  recipe: string;
  isValid: boolean;
  /** Who cheers with the drinker. */
  other?: ScenePlayer;
}

/** The drinker walks to his cup and drinks it; then both cheer, or he spits. */
export async function drink(
  field: CoffeeField,
  drinker: ScenePlayer,
  { recipe, isValid, other }: Serving,
): Promise<void> {
  const { playerId } = drinker.data;
  await drinker.walkTo(field.table?.getOrderPos(playerId) ?? drinker.node.position);
  const cup = await new Promise<Node>(got => field.factory.get(CUP.prefab, GameModule.Scene_Coffee, got));
  const hand = drinker.node.find('body/hold_hand');
  if (!hand) return field.factory.return(CUP.prefab, cup);
  drinker.changeState(VisitorState.drink);
  drinker.face(drinker.node.x < 0);
  drinker.look.attach(HAND_BONE, hand);
  drinker.setOrderActive(false);
  Object.assign(hand.addChild(cup), { position: CUP.at, angle: CUP.angle });
  showDrink(field, cup, recipe);
  field.table?.takeOrder(playerId);
  drinker.playAnim(ScenePlayerAnim.drink);
  await field.wait(SIP);

  if (cup.isValid) field.factory.return(CUP.prefab, cup);
  drinker.playAnim(isValid ? ScenePlayerAnim.cheer : ScenePlayerAnim.tu, true);
  if (isValid) other?.playAnim(ScenePlayerAnim.cheer, true);
  await field.wait(SIP);
}
