import { gcore } from '../../../core/gcore';
import type { BaseView } from '../../../core/view/BaseView';
import { Layer, LayerName } from '../../../core/view/Layer';
import type { Node } from '../../../engine/scene/Node';
import { GameModule } from '../../../names/GameModule';
import type { TopUILayout } from '../../../names/screens/topBar';
import type { WalkerState } from '../../../town/walk/states/WalkerState';
import { WalkLayer } from '../../../town/walk/WalkLayer';
import type { BuildingRow } from '../field/Building';
import { SharedField } from '../field/SharedField';
import type { VisitorRecord } from '../records';
import { ScenePlayer } from './ScenePlayer';

/** What a scene is made of. */
export interface SceneConfig {
  module: string;
  layout: TopUILayout;
  /** How far it is walked: to either side, up and down. */
  borders: { side: number; top: number; bottom: number };
  /** The size of its figures, and how far above their feet they speak. */
  figure: { scale: number; bubbleHeight: number };
  /** The tutorial's script that runs in it. */
  script: string;
}

/** Figures on a stage stand above those before it. */
export const STAGE_LAYER = 'mid/front2';

/** A field of one screen, whose camera stands still. */
export abstract class SceneField extends SharedField<ScenePlayer> {
  /** The scene runs its tutorial. */
  inGuide = false;
  initFinish = false;
  protected override readonly depthLayers = [WalkLayer.mid_mid, STAGE_LAYER];
  /** What it has put on the layers of the interface. */
  private readonly overlays: Node[] = [];
  private isGuideAsked = false;

  constructor(
    readonly scene: BaseView,
    readonly config: SceneConfig,
  ) {
    super('SceneField', scene.node);
  }

  /** Sets the bars and builds the field. */
  abstract init(): void;

  abstract createMoveState(player: ScenePlayer): WalkerState;

  /** The user can walk. */
  protected abstract onReady(): void;

  protected abstract startGuide(): void;

  excuteGuide(script: string): void {
    if (script !== this.config.script || this.isGuideAsked) return;
    this.isGuideAsked = true;
    if (this.initFinish) this.startGuide();
  }

  readonly close = (): void => gcore.uiMgr.closeDialog(this.scene);

  /** Puts a node on a layer of the interface for as long as the scene is open. */
  addOverlay(node: Node, layer: LayerName): Node {
    this.overlays.push(node);
    this.setLayer(node, layer);
    return node;
  }

  /** Brings in a figure that a script leads. It ends with the scene: this never settles after that. */
  addExtra(record: VisitorRecord): Promise<ScenePlayer> {
    return new Promise(ready => {
      if (this.isDestroyed) return;
      const figure = this.createExtra(record);
      figure.loadSkin(() => ready(figure));
    });
  }

  override onDestroy(): void {
    gcore.uiMgr.topUI?.popLayout(this.config.layout);
    for (const node of this.overlays) node.destroy();
    super.onDestroy();
  }

  protected buildScene(user: VisitorRecord, rows: readonly BuildingRow[]): void {
    const { layout, module } = this.config;
    gcore.uiMgr.topUI?.layout(layout);
    this.placeBorders();
    this.loadPrefab('prefab_bg', module, prefab => this.place(prefab, WalkLayer.back));
    this.scene.loadPrefab('prefab_scene_player', GameModule.Scene, figure => {
      this.figurePrefab = figure;
      this.addFloor();
      this.build(user, rows, 0, () => this.fieldInitFinish());
    });
  }

  /** Below the scene's own stick: that of the street beneath must take no touches. */
  private addFloor(): void {
    const floor = new Layer('floor', true);
    floor.enableBlockInputEvents(true);
    this.addOverlay(floor, LayerName.Game);
  }

  protected createFigure(record: VisitorRecord): ScenePlayer {
    return new ScenePlayer(this, record, this.figurePrefab);
  }

  private fieldInitFinish(): void {
    this.initFinish = true;
    this.user.setCollider(this.buildings);
    this.onReady();
    if (this.isGuideAsked) this.startGuide();
  }

  private placeBorders(): void {
    const { side, top, bottom } = this.config.borders;
    this.layer('mid/border_left').x = -side;
    this.layer('mid/border_right').x = side;
    this.layer('mid/border_top').y = top;
    this.layer('mid/border_bot').y = bottom;
  }
}
