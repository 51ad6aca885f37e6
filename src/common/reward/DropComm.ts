import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { BaseNode } from '../../core/view/BaseNode';
import type { TouchEvent } from '../../engine/input/TouchEvent';
import { ClipPlayer } from '../../engine/motion/clip/ClipPlayer';
import { tween } from '../../engine/motion/tween/Tween';
import type { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { Layout } from '../../engine/widgets/Layout';
import { ScrollView } from '../../engine/widgets/ScrollView';
import { GameConst } from '../../model/const/GameConst';
import { DropConst } from '../../model/const/reward/DropConst';
import { finishGuideAction, triggerStep } from '../../model/guideEvents';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { MusicRes } from '../../names/MusicRes';
import type { DropRecord } from './DropRecord';
import { fillDropCell } from './dropCells';
import { RewardView } from './RewardView';

const LIST = 'window/sprite_bg/ScrollView';
const MOST_IN_A_ROW = 5;
const GRID_WIDTH = 740;
/** Seconds: from one cell's coming to the next one's, and to the last one's at most. */
const CELL_PAUSE = 0.06;
const LAST_CELL = 0.5;

/** All rewards of one occasion: a few in a row, many in a grid that scrolls. */
export class DropComm extends RewardView {
  declare args: [records: DropRecord[]];

  private readonly pictures = new BaseNode('DropCells');

  override onCreate(): void {
    const [records] = this.args;
    gcore.uiMgr.scaleWindowAnim(this, this.node);
    core.audioMgr.playEffect(MusicRes.GetReward, GameModule.Music);
    this.closeOnTap('mask', () => triggerStep(Events.Event_Guide_Trigger_EnterDropCommon));
    const paths = [...new Set(records.map(({ dropType }) => DropConst.getDropPrefabPath(dropType)))];
    this.loadPrefabs(paths, GameModule.Common, (...prefabs) => {
      const prefabOf = ({ dropType }: DropRecord) => prefabs[paths.indexOf(DropConst.getDropPrefabPath(dropType))]!;
      this.afterOpening(() => this.fill(records, prefabOf));
    });
  }

  override onClose(): void {
    this.pictures.destroy();
  }

  protected override leave(): void {
    core.scheduler.nextFrameTask(() => {
      triggerStep(Events.Event_Guide_Trigger_CloseDropCommon);
      finishGuideAction(GameConst.Guide_Func_DropCommon_Close);
    });
    super.leave();
  }

  private afterOpening(fn: () => void): void {
    const opening = this.node.get(ClipPlayer);
    const isOver = !opening || (this.node.activeInHierarchy && !opening.isPlaying());
    if (isOver) fn();
    else opening.events.once('finished', fn);
  }

  private fill(records: DropRecord[], prefabOf: (record: DropRecord) => Prefab): void {
    const content = this.getNode(`${LIST}/view/content`)!;
    this.letTapsThrough(this.getNode(LIST)!);
    const pause = Math.min(CELL_PAUSE, LAST_CELL / records.length);
    for (const [i, record] of records.entries()) {
      const cell = content.addChild(prefabOf(record).instantiate());
      fillDropCell(cell, record, this.pictures);
      cell.setScale(0);
      this.addTween(
        tween(cell)
          .delay(i * pause)
          .to(0.25, { scale: 1 }, { easing: 'backOut' })
          .start(),
      );
    }
    if (records.length > MOST_IN_A_ROW) this.makeGrid(content);
  }

  /** Taps beside the cells are for the mask. */
  private letTapsThrough(list: Node): void {
    const pass = (touch: TouchEvent) => {
      touch.passThrough = touch.target === list;
    };
    list.on('touchStart', pass);
    list.on('touchEnd', pass);
  }

  private makeGrid(content: Node): void {
    const [row, grid] = content.getAll(Layout);
    const list = this.findComponent(LIST, ScrollView)!;
    row!.enabled = false;
    grid!.enabled = true;
    list.vertical = true;
    content.setSize(GRID_WIDTH, 0);
    content.setPosition(0, content.parent!.height / 2);
    grid!.apply();
    list.scrollToBottom();
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'common:drop/prefab_drop_common': DropComm['args'];
  }
}
registerComponent('DropComm', DropComm);
