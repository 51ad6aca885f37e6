import { core } from '../../../core/core';
import { gcore } from '../../../core/gcore';
import { BaseView } from '../../../core/view/BaseView';
import { director } from '../../../engine/scene/Director';
import { registerComponent } from '../../../engine/scene/registry';
import { Events } from '../../../names/Events';
import { GameModule } from '../../../names/GameModule';
import { MusicRes } from '../../../names/MusicRes';
import { SceneType } from '../../../names/town';
import { CoffeeField } from '../coffee/CoffeeField';
import type { CoffeeRoom } from '../coffee/records';
import { StageField } from '../stage/StageField';
import type { SceneField } from './SceneField';

/** The coffee house or the stage show: one screen that is walked, as a dialog over the plaza or the town. */
export class Scene extends BaseView {
  declare args: [type: SceneType, endFuntion?: (() => void) | null, arg?: unknown];
  field!: SceneField;

  override onCreate(): void {
    const [type, , arg] = this.args;
    gcore.uiMgr.hideTopNav();
    gcore.uiMgr.showDialogWithOutAddLayer(this);
    this.node.parent = director.scene;
    this.field =
      type === SceneType.coffee
        ? new CoffeeField(this, arg as CoffeeRoom)
        : new StageField(this, (arg as { isGuide?: boolean } | undefined)?.isGuide === true);
    core.message.on(Events.Event_Guide_Scene_Script, (_event, script: string) => this.field.excuteGuide(script), this);
    // Its node is outside the scene's layers, and would outlast them.
    core.message.on(Events.Event_ChangeScene, () => this.close(true), this);
    this.field.init();
    core.message.dispatchEvent(Events.Event_hideTask);
  }

  override onClose(): void {
    const [, endFuntion] = this.args;
    core.audioMgr.playMusicLoop(MusicRes.MainBgm, GameModule.Music);
    core.message.offOwner(this);
    endFuntion?.();
    this.field.destroy();
    gcore.uiMgr.showTopNav();
    core.message.dispatchEvent(Events.Event_showTask);
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'scene:prefab_scene_canvas': Scene['args'];
  }
}
registerComponent('Scene', Scene);
