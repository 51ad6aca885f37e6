import { PreloadManager } from '../../../common/preload/PreloadManager';
import { core } from '../../../core/core';
import { gcore } from '../../../core/gcore';
import { BaseView } from '../../../core/view/BaseView';
import type { PointData } from '../../../engine/pixi';
import { director } from '../../../engine/scene/Director';
import { registerComponent } from '../../../engine/scene/registry';
import { triggerGuide } from '../../../model/guideEvents';
import { User } from '../../../model/User';
import { Events } from '../../../names/Events';
import { FuncId } from '../../../names/FuncId';
import { GameModule } from '../../../names/GameModule';
import { TopUILayout } from '../../../names/screens/topBar';
import { UnionEnterPos } from '../../../names/society/plaza';
import { Actions, Network } from '../../../net/Network';
import type { UnionGuide } from '../guides/UnionGuide';
import { UnionGuideCoffee } from '../guides/UnionGuideCoffee';
import { UnionGuideEnter } from '../guides/UnionGuideEnter';
import { UnionGuideLLS } from '../guides/UnionGuideLLS';
import { UnionData } from './UnionData';
import { UnionField } from './UnionField';
import { UnionPushHandle } from './UnionPushHandle';

const GUIDES: Partial<Record<string, new (field: UnionField) => UnionGuide>> = {
  enter: UnionGuideEnter,
  coffee: UnionGuideCoffee,
  lls: UnionGuideLLS,
};

const PRELOADS: [GameModule, FuncId][] = [
  [GameModule.UnionShop, FuncId.UnionTeamShop],
  [GameModule.Scene, FuncId.Coffee],
  [GameModule.Huache, FuncId.huache],
  [GameModule.Scene_Coffee, FuncId.Coffee],
];

/** Seconds from the association's record until the tutorial hears of the visit. */
const GUIDE_DELAY = 0.1;

/** The association's plaza: a panel that is a world of its own, below the bars and the HUD. */
export class Union extends BaseView {
  /** With `enter`, the player starts before that building. */
  declare args: [enterArgs?: { enter?: string }];
  readonly data = new UnionData();
  field!: UnionField;
  initFinish = false;
  private push?: UnionPushHandle;
  private hasLayout = false;

  override onCreate(): void {
    gcore.uiMgr.showPanelWithOutAddLayer('Union', this, ...this.args);
    this.node.parent = director.scene;
    this.field = new UnionField(this.node, this.data);
    core.message.on(Events.Event_Guide_Union_Script, this.excuteGuide, this);
    core.message.on(Events.Event_Guide_Union_Goto, this.goto, this);
    // Its node is outside the scene's layers, and would outlast them.
    core.message.on(Events.Event_ChangeScene, () => this.close(true), this);
    for (const [module, id] of PRELOADS) PreloadManager.Instance.loadChildGameModuleWithFuncId(module, id);
    this.data.getData(this.whileOpen(() => this.build()));
  }

  override onClose(): void {
    const { topAround, topUI } = gcore.uiMgr;
    core.message.offOwner(this);
    topAround?.closeUnion();
    if (this.hasLayout) topUI?.popLayout(TopUILayout.union);
    this.push?.destroy();
    this.field.destroy();
    Network.Instance.sendWithoutModal(Actions.UnionLeave, () => {});
  }

  private build(): void {
    const { topUI } = gcore.uiMgr;
    gcore.uiMgr.showTopNav();
    topUI?.layout(TopUILayout.union);
    topUI?.info.update();
    this.hasLayout = true;
    this.field.init(spawnPoint(this.args[0]?.enter) ?? lastPlace(), () => this.fieldInitFinish());
    this.delayTask(() => triggerGuide(Events.Event_Guide_Trigger_EnterUnion), GUIDE_DELAY);
  }

  private fieldInitFinish(): void {
    const { field } = this;
    const { x, y } = User.Instance.unionPos;
    gcore.uiMgr.topAround?.showUnion(this.data.data);
    this.push = new UnionPushHandle(field);
    field.listenToUser();
    Network.Instance.safeSend(Actions.UnionEnter, null, x, y);
    Network.Instance.send(
      Actions.UnionGetChestInfo,
      field.whileThere(({ data }) => field.chests.addInitBox(data.chestInfo ?? [])),
    );
    field.guide?.start();
    this.initFinish = true;
    field.mods.initMods();
  }

  private excuteGuide(_event: string, script: string): void {
    const Guide = GUIDES[script];
    if (!Guide) return;
    this.field.guide = new Guide(this.field);
    if (this.initFinish) this.field.guide.start();
  }

  private goto(_event: string, key: string): void {
    const place = spawnPoint(key);
    if (place) this.field.user?.jumpTo(place);
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'union:prefab_union_canvas': Union['args'];
  }
}
registerComponent('Union', Union);

/** The doors lie higher up: nobody begins a visit in one. */
const HIGHEST_START = 134;

function lastPlace(): PointData {
  const { x, y } = User.Instance.unionPos;
  return { x, y: Math.min(y, HIGHEST_START) };
}

const SPAWN_Y = 71;

function spawnPoint(key = ''): PointData | undefined {
  const x = new Map<string, number>(Object.entries(UnionEnterPos)).get(key);
  return x === undefined ? undefined : { x, y: SPAWN_Y };
}
