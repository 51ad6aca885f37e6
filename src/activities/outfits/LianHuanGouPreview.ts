import { AvatarFactory } from '../../common/avatar/AvatarFactory';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { getText } from '../../core/text/LanguageMgr';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { GameModule } from '../../names/GameModule';
import { Effect, effectPath } from '../../names/match/Effect';
import { dressFootballer } from './figures';

const SUMMER_AVATAR = 'hair_shijiebei,face_shijiebei,clothes_shijiebei_s,pants_shijiebei_s,skin_fleshcolor,,,,,';
const SKILL_PAUSE = 1;

/** Shows the outfit or the skin to which one of the three chains leads. */
export class LianHuanGouPreview extends WindowDialog {
  declare args: [id?: ActivityId];
  protected override readonly settings = { grows: true };

  protected onOpen(): void {
    const [id] = this.args;
    if (id === ActivityId.GongFangDuiJue) this.gongfangduijue();
    else if (id === ActivityId.JinXueJiuShu) this.jinxuejiushu();
    else this.dlslianhuangou();
  }

  private dlslianhuangou(): void {
    const figure = this.findComponent('window/stage/manager/player', Skeleton)!;
    figure.node.active = true;
    AvatarFactory.Instance.setAvatar(figure, SUMMER_AVATAR);
    this.setLabel('window/txt', getText('preview.inTown'));
  }

  private gongfangduijue(): void {
    this.loadFigures(Effect.skill_lsshs_fjms, 'keeper_body_a', (effect, figure) => {
      dressFootballer(figure, 'fjms', 'keeper_1');
      effect.node.setPosition(0, -100);
      effect.node.active = true;
      effect.play('idle1', true);
      figure.play('skill_fjms', true);
    });
  }

  private jinxuejiushu(): void {
    this.loadFigures(Effect.ball_jxjs, 'football_body_d', (effect, figure) => {
      dressFootballer(figure, 'jxjs', 'actor_39');
      effect.node.setPosition(150, 0);
      figure.node.x = -100;
      this.playerPosLoopAnim('skill_jxjs', effect, figure);
    });
  }

  /** The figure shows once both are there. */
  private loadFigures(effectName: Effect, body: string, done: (effect: Skeleton, figure: Skeleton) => void): void {
    const load = (name: string, path: string, module: string, then: (skeleton: Skeleton) => void) => {
      const skeleton = this.findComponent(`window/stage/${name}`, Skeleton)!;
      this.resLoader.loadSpine(path, module, asset => {
        if (this.markClose) return;
        skeleton.skeleton = asset;
        then(skeleton);
      });
    };
    load('spEffect', effectPath(effectName), GameModule.Battle, effect =>
      load('playerrole', `spine/${body}/player`, GameModule.PlayerSpine, figure => {
        figure.node.active = true;
        done(effect, figure);
      }),
    );
  }

  private playerPosLoopAnim(clip: string, effect: Skeleton, figure: Skeleton): void {
    effect.node.active = false;
    figure.onComplete = () => {
      figure.onComplete = null;
      effect.node.active = true;
      for (const skeleton of [effect, figure]) skeleton.play('idle', true);
      this.delayTask(() => this.playerPosLoopAnim(clip, effect, figure), SKILL_PAUSE);
    };
    figure.play(clip);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-lianhuangou:prefab_lianhuangouPreview': LianHuanGouPreview['args'];
  }
}
registerComponent('LianHuanGouPreview', LianHuanGouPreview);
