import { setShown } from '../../../core/view/widgets';
import type { Prefab } from '../../../engine/prefab/Prefab';
import { COFFEE_RECIPES } from '../../../names/society/plazaScenes';
import type { WalkerState } from '../../../town/walk/states/WalkerState';
import { showDrink } from '../coffee/drinks';
import { ScenePlayerCoffee } from '../coffee/ScenePlayerCoffee';
import { Visitor, VisitorState } from '../field/Visitor';
import type { VisitorRecord } from '../records';
import type { SceneField } from './SceneField';
import { ScenePlayerDialog, sceneBubble } from './ScenePlayerDialog';

/** Names keep this size, however large the figures are. */
const NAME_SCALE = 1.05;

/** A figure of the coffee house or of the stage show. */
export class ScenePlayer extends Visitor {
  readonly bubble: ScenePlayerDialog;
  /** The plate of one who makes coffee. */
  coffee?: ScenePlayerCoffee;

  constructor(
    override readonly field: SceneField,
    record: VisitorRecord,
    prefab: Prefab,
  ) {
    const { scale, bubbleHeight } = field.config.figure;
    super(field, record, prefab, sceneBubble(bubbleHeight));
    this.bubble = new ScenePlayerDialog(field, this.node, bubbleHeight);
    this.dialog = this.bubble;
    this.node.setScale(scale);
    this.node.find('hud')!.setScale(NAME_SCALE / Math.max(1, scale) / Math.min(1, scale + 0.2));
  }

  /** Its skeleton may be somebody else's by the time a script goes on. */
  override playAnim(name: string, loop = false): void {
    if (!this.isDestroyed) super.playAnim(name, loop);
  }

  changeLayer(path: string): void {
    this.field.addChild(this.node, path);
  }

  /** Takes other clips for standing and walking, at once. */
  setClips(idle: string, move: string): void {
    const state = this.fsm.getCurrStateName();
    this.setIdleAnim(idle);
    this.setMoveAnim(move);
    if (state === VisitorState.idle) this.idle();
    else if (state !== VisitorState.drink && !this.isDestroyed) this.playWalk();
  }

  /** Shows the drink that he has ordered above his head. */
  order(type: number): void {
    const recipe = COFFEE_RECIPES[type];
    this.setOrderActive(true);
    if (recipe) showDrink(this.field, this.node.find('qipao'), recipe);
  }

  setOrderActive(isShown: boolean): void {
    setShown(this.node.find('qipao'), isShown);
  }

  /** Gives him an empty plate. */
  makeCoffee(): ScenePlayerCoffee {
    this.coffee ??= new ScenePlayerCoffee(this);
    return this.coffee;
  }

  protected createMoveState(): WalkerState {
    return this.field.createMoveState(this);
  }
}
