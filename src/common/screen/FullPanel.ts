import { gcore } from '../../core/gcore';
import { WidgetUtil } from '../../core/util/WidgetUtil';
import { BaseView } from '../../core/view/BaseView';
import { PinnedEdges } from '../../engine/widgets/PinnedEdges';
import { TopUILayout } from '../../names/screens/topBar';

/** How a full-screen panel stands among the bars of the main scene. */
export interface PanelSettings {
  /** Its name on the panel stack. */
  name: string;
  /** Its currencies; none when absent. */
  layout?: TopUILayout;
  /** The navigation bar stays; else it is hidden. Which tab it marks stands in `panelTabs`. */
  keepsBar?: boolean;
  /** Paths of the way back and of what keeps clear of the screen's notch, where they are not the kit's. */
  back?: string;
  top?: string;
}

/** A screen on the panel stack. It sets the bars when it opens, and gives them back when it closes. */
export abstract class FullPanel extends BaseView {
  protected abstract readonly settings: PanelSettings;
  private layout?: TopUILayout;

  /** As it opens, and once a match over it has gone. */
  setBars(): void {
    const { uiMgr } = gcore;
    uiMgr.hideTopAround();
    if (this.settings.keepsBar) uiMgr.showTopNav();
    else uiMgr.hideTopNav();
  }

  override onCreate(): void {
    const { uiMgr } = gcore;
    const { name, layout = TopUILayout.none, back = 'top/btn_back', top = 'top' } = this.settings;
    // First: the panel that this one replaces gives the bars back.
    uiMgr.showPanel(name, this, ...this.argsOnReturn());
    this.layout = layout;
    uiMgr.topUI?.layout(layout);
    this.setBars();

    for (const path of [top, back]) {
      const edges = this.findComponent(path, PinnedEdges);
      if (edges) WidgetUtil.padTop(edges);
    }
    if (this.getNode(back)) this.onClickNode(back, () => this.handleClose());
    this.onOpen();
  }

  override onClose(): void {
    if (this.layout) gcore.uiMgr.topUI?.popLayout(this.layout);
    gcore.uiMgr.showTops();
    this.onLeave();
  }

  /** Back to the panel before, or to the town. */
  handleClose(): void {
    gcore.uiMgr.popPanel();
  }

  protected abstract onOpen(): void;

  protected onLeave(): void {}

  /** What it is opened with when the player comes back from a later panel. */
  protected argsOnReturn(): unknown[] {
    return this.args;
  }
}
