/*
 * Holds the list of requested layouts and passes the newest to Resources and Info, which draw the
 * two halves of the bar. Screens call layout when they need the bar and popLayout with the same
 * key when they are done. Player data takes a separate path: events refresh numbers and head
 * without building the slots again.
 */
import { core } from '../../core/core';
import { WidgetUtil } from '../../core/util/WidgetUtil';
import { BaseView } from '../../core/view/BaseView';
import type { ResourceBar } from '../../core/view/bars';
import { LayerName } from '../../core/view/Layer';
import { registerComponent } from '../../engine/scene/registry';
import { PinnedEdges } from '../../engine/widgets/PinnedEdges';
import { Events } from '../../names/Events';
import { TopUILayout } from '../../names/screens/topBar';
import { Info } from './Info';
import { ResConfig } from './ResConfig';
import { Resources } from './Resources';

/**
 * The currencies and the head at the top of the main scene. Of the screens that have asked for a layout, the last one has its
 * way. Opened with true, it starts hidden.
 */
export class TopUIView extends BaseView implements ResourceBar {
  declare args: [isHidden?: boolean];

  res!: Resources;
  info!: Info;
  /** Oldest first. */
  private readonly operationList: TopUILayout[] = [];

  override onCreate(): void {
    for (const part of ['res', 'role', 'union']) WidgetUtil.padTop(this.findComponent(part, PinnedEdges)!);
    // Both helpers must exist before hide and onUpdate, which use them. No layout is set yet, so
    // the first onUpdate finds no counters and fills only the head.
    this.res = new Resources(this, this.getNode('res')!);
    this.info = new Info(this);
    this.showToLayer(LayerName.Popup);
    if (this.args[0]) this.hide();
    this.onUpdate();

    core.message.on(Events.Event_PlayerInfoUpdate, this.onUpdate, this);
    core.message.on(Events.Event_TipsPushInfoHasInit, () => this.info.updateTip(), this);
    core.message.on(Events.Event_Avatar_User_Update, () => this.info.updateAvatarNode(), this);
    core.message.on(Events.Event_UpdateOpenFunc, () => this.res.checkOpenFunc(), this);
  }

  override onClose(): void {
    this.res.destroy();
    // Resources moves this node to a layer of its own choice, so it is destroyed here explicitly.
    // Show and hide switch it separately for the same reason.
    this.res.node.destroy();
  }

  override show(): void {
    super.show();
    this.res.node.active = true;
  }

  override hide(): void {
    super.hide();
    this.res.node.active = false;
  }

  layout(key?: TopUILayout | null): void {
    this.operationList.push(key ?? TopUILayout.default);
    this.showNewest();
  }

  /** When the last request goes, what it showed stays. */
  popLayout(key?: TopUILayout | null): void {
    // Takes out the oldest request with this key. From main, shop1, main, popping main leaves
    // shop1, main, so main still shows. An unknown key changes nothing.
    const at = this.operationList.indexOf(key ?? TopUILayout.default);
    if (at < 0) return;
    this.operationList.splice(at, 1);
    this.showNewest();
  }

  private showNewest(): void {
    const key = this.operationList.at(-1);
    if (!key || this.markClose) return;
    // Builds the counters anew even if the key is the same as before, which undoes an earlier
    // hideBtn or showBtn.
    this.res.show(ResConfig.map[key]);
    this.info.show(ResConfig.map[key].head);
  }

  private onUpdate(): void {
    this.res.updateNum();
    this.info.update();
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'common:topui/prefab_topui': TopUIView['args'];
  }
}
registerComponent('TopUI', TopUIView);
