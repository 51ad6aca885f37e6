/*
 * Drops a sign into the street and, once it has landed, lets its text bob under a shared tween
 * tag. The prefab is asked for at each `show`, but a node is placed only the first time;
 * afterwards the same one falls again. Hiding the text also ends its bobbing, while hiding the
 * sign leaves the tween alone.
 */
import { setShown } from '../../core/view/widgets';
import { tween } from '../../engine/motion/tween/Tween';
import { tweens } from '../../engine/motion/tween/tweens';
import type { Node } from '../../engine/scene/Node';
import { GameConst } from '../../model/const/GameConst';
import { finishGuideAction } from '../../model/guideEvents';
import { GameModule } from '../../names/GameModule';
import { CityLayer } from '../city/CityConst';
import type { WalkField } from '../walk/WalkField';

const TAG = GameConst.tween_tag_enterbattle;
const DROP = { x: 150, from: 1400, to: 290, seconds: 0.5 };
const BOB = { low: 143, high: 163, seconds: 0.8 };

/** The sign at which the story's matches are started. Its text bobs while one waits. */
export class CityBattleView {
  private ui?: Node;

  constructor(private readonly town: WalkField) {}

  show(onLanded?: (() => void) | null): void {
    const { town } = this;
    town.loadPrefab('city/mid/prefab_city_mid_enterbattle', GameModule.Main, prefab => {
      // The bob starts before `onLanded` runs, so a callback that calls `hideFont` can still stop
      // it.
      const land = () => {
        this.bob();
        onLanded?.();
      };
      // Tested inside the callback, so two calls that wait for the prefab together still share one
      // node.
      this.ui ??= town.place(prefab, CityLayer.mid_mid);
      this.ui.active = true;
      this.ui.setPosition(DROP.x, DROP.from);
      town.addTween(tween(this.ui).to(DROP.seconds, { y: DROP.to }).call(land).start());
    });
  }

  hide(): void {
    setShown(this.ui, false);
  }

  showFont(): void {
    if (!this.ui) return;
    setShown(this.text, true);
    this.bob();
    finishGuideAction(GameConst.MainView_Func_CityBattle_ShowFont_Finish);
  }

  hideFont(): void {
    tweens.stopByTag(TAG);
    setShown(this.text, false);
  }

  private get text(): Node | undefined {
    return this.ui?.find('sprite_icon2');
  }

  private bob(): void {
    const bobbing = tween(this.text!)
      .set({ y: BOB.low })
      .to(BOB.seconds, { y: BOB.high })
      .to(BOB.seconds, { y: BOB.low });
    // Landing and `showFont` can both start a bob. Stopping the tag first leaves one tween on the
    // text; a round takes 1.6 seconds, from 143 up to 163 and back.
    tweens.stopByTag(TAG);
    this.town.addTween(bobbing.repeat().tag(TAG).start());
  }
}
