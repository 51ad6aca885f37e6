import { gcore } from '../../core/gcore';
import { BaseView } from '../../core/view/BaseView';
import { TopUILayout } from '../../names/screens/topBar';
import { padEdges } from './padEdges';

/** How a full-screen panel stands among the bars of the main scene. */
export interface PanelSettings {
  /** Its name on the panel stack. */
  name: string;
  /** Its currencies; none when absent. */
  layout?: TopUILayout;
  /** The navigation bar stays; else it is hidden. Which tab it marks stands in `panelTabs`. */
  keepsBar?: boolean;
}

/** Where layouts have the way back: in the panel's title bar, or beside it. */
const WAYS_BACK = [
  ...['top/btn_back', 'btn_back', 'top/btnBack', 'btnBack'],
  ...['main/top/btn_back', 'bg/top/btn_back', 'topbg/btn_back', 'sprite_top/btn_back'],
];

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
    const { name, layout = TopUILayout.none, keepsBar } = this.settings;
    const back = WAYS_BACK.find(path => this.getNode(path));
    // First: the panel that this one replaces gives the bars back.
    uiMgr.showPanel(name, this, ...this.argsOnReturn());
    this.layout = layout;
    uiMgr.topUI?.layout(layout);
    this.setBars();

    padEdges(this.node, keepsBar ? uiMgr.topNav?.node.height : 0);
    if (back) this.onClickNode(back, () => this.handleClose());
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
