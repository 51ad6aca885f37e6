import { getText } from '../../core/text/LanguageMgr';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import type { SkeletonAsset } from '../../engine/motion/skeleton/SkeletonAsset';
import { User } from '../../model/User';
import { GameModule } from '../../names/GameModule';
import { Anim } from '../../names/match/Anim';
import { HudType } from '../../names/match/BattleConst';
import { GoalPlace } from '../../names/match/pitch';
import { floatText } from '../actors/components/floatText';
import { GoalPart } from './GoalPart';

const LAST_SKIN = 2;

/** The frame and the net of a goal. */
export class DoorTop extends GoalPart {
  private skeleton!: Skeleton;

  play(anim: string, loop = false): void {
    this.skeleton.play(anim, loop);
  }

  changeTimeScale(): void {
    this.skeleton.speed = this.battle.currTimeScale;
  }

  /** What a shot that nobody could hold would have done. */
  showFakeDam(value: number): void {
    floatText(this.battle, {
      kind: HudType.dam,
      text: getText('text00367', value),
      parent: this.node,
      y: 250,
      onTop: true,
      scale: 1.6,
      growTime: 0.5,
      fadeTime: 0.8,
    });
  }

  protected load(onReady: () => void): void {
    const { resLoader, data } = this.battle;
    const skin = User.Instance.battleBg === 'field_dianwan' ? 'Dianwan' : Math.min(data.bg || 1, LAST_SKIN);
    resLoader.loadPrefab('prefab_door_top', GameModule.Battle, prefab => {
      const make = (asset?: SkeletonAsset) => {
        this.stand(prefab.instantiate(), GoalPlace.frame);
        this.skeleton = this.node.find('body/spine')!.get(Skeleton)!;
        this.skeleton.skeleton = asset ?? null;
        this.play(Anim.door_idle, true);
        onReady();
      };
      resLoader.loadSpine(`spine/door${skin}/goal`, GameModule.Battle, make, make);
    });
  }
}
