/*
 * Lays out a grid of tufts and takes cuts by index: a tuft changes its picture at the first two
 * cuts and goes at the third. The tufts and the progress panel load independently, so either may
 * be there first. What is left in the map is the measure of progress, and emptying it triggers the
 * guide's event.
 */
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { RandomUtil } from '../../core/util/RandomUtil';
import { tween } from '../../engine/motion/tween/Tween';
import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';
import { triggerGuide } from '../../model/guideEvents';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { MusicRes } from '../../names/MusicRes';
import { CityLayer } from '../city/CityConst';
import type { WalkField } from '../walk/WalkField';
import { CityGecaoProgress } from './CityGecaoProgress';

/**
 * Each row starts 76 farther right than the one before. Row 1, column 2 stands at x = -1300 + 76 +
 * 210 = -1014 and y = 270 + 55 = 325.
 */
const GRID = { rows: 3, columns: 8, x: -1300, y: 270, rowShift: 76, width: 105, height: 55 };
const TUFTS = GRID.rows * GRID.columns;
const CUTS_A_TUFT = 3;
const SOUND_GAP = 0.5;

/** The overgrown ground of the first day: tufts that the user mows by walking through them. */
export class CityGrassView {
  private progress?: CityGecaoProgress;
  /**
   * Remembers a `closeProgress` that comes while the panel is still opening; the panel is then
   * closed as soon as it arrives.
   */
  private isProgressWanted = true;
  /** By ten times the row plus the column. */
  private readonly index_to_grass = new Map<number, { ui: Node; hp: number }>();
  private onGrassSound = false;

  constructor(private readonly town: WalkField) {
    void gcore.uiMgr.openUI('city/ui/prefab_city_gecao_progress', GameModule.Main).then(node => {
      this.progress = node?.get(CityGecaoProgress);
      if (!this.isProgressWanted) this.closeProgress();
    });
    town.loadPrefab('city/mid/prefab_city_mid_grass', GameModule.Main, prefab => {
      for (let row = 0; row < GRID.rows; row++)
        for (let column = 0; column < GRID.columns; column++) {
          const at = { x: GRID.x + GRID.rowShift * row + GRID.width * column, y: GRID.y + GRID.height * row };
          const ui = town.place(prefab, CityLayer.mid_mid, at);
          // The contact handler reads the index back out of this name, so the two must change
          // together. Row 1, column 2 gives 12; ten times the row keeps indices apart as long as
          // there are at most ten columns.
          ui.name = `interactive_grass_${10 * row + column}`;
          this.index_to_grass.set(10 * row + column, { ui, hp: CUTS_A_TUFT });
        }
    });
  }

  /** One cut. */
  gecao(index: number): void {
    const { town, index_to_grass: tufts } = this;
    const tuft = tufts.get(index);
    // A tuft already mown, or not yet placed, has no entry, and the cut is ignored without a
    // sound.
    if (!tuft) return;
    this.scatter(tuft.ui.position);
    // From 3, the first cut leaves 2 and the second 1, and these numbers pick the half-cut
    // pictures. The third reaches 0 and falls through to the removal below.
    if (--tuft.hp > 0) {
      const picture = tuft.ui.find('sprite_grass')!;
      town.setSpriteFrame2(
        picture,
        `textures/city/mid/grass/sprite_mid_glass_half${tuft.hp}/spriteFrame`,
        GameModule.Main,
      );
      return town.addTween(tween(picture).to(0.1, { angle: 10 }).to(0.1, { angle: 0 }).start());
    }
    tuft.ui.destroy();
    // Deleted before the counting, so that this tuft is included: the first one mown reports 1 of
    // 24.
    tufts.delete(index);
    this.progress?.updateUI(TUFTS - tufts.size, TUFTS);
    if (!tufts.size) triggerGuide(Events.Event_Guide_Finish_GeCao);
  }

  closeProgress(): void {
    this.isProgressWanted = false;
    this.progress?.close(true);
    this.progress = undefined;
  }

  private scatter({ x, y }: PointData): void {
    const { town } = this;
    for (let left = RandomUtil.nextInt(1, 3); left > 0; left--) {
      const from = { x, y: y + 100 * (RandomUtil.nextDouble() + 0.5) };
      const fallen = {
        x: x + 300 * (RandomUtil.nextDouble() - 0.5),
        y,
        angle: RandomUtil.nextInt(30, 120),
        opacity: 0,
      };
      town.spawn(
        `city/effect/prefab_city_mid_grass_effect${RandomUtil.nextInt(1, 2)}`,
        CityLayer.mid_front,
        from,
        blade => town.discardAfter(tween(blade).to(1, fallen), blade),
      );
    }
    // The gap holds for the whole ground, not for one tuft: cuts within half a second of a sound
    // scatter blades silently.
    if (this.onGrassSound) return;
    this.onGrassSound = true;
    core.audioMgr.playEffect(MusicRes.Grass, GameModule.Music);
    town.delay(() => {
      this.onGrassSound = false;
    }, SOUND_GAP);
  }
}
