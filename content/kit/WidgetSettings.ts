import type { LabelSettings, LayoutSettings } from '../../src/engine/prefab/ComponentSettings';
import type { NodeRef } from '../../src/engine/prefab/PrefabData';

/** Margins and gaps of recycled tables, in the content's units. */
export interface TableSettings {
  marginLeft?: number;
  marginRight?: number;
  marginTop?: number;
  marginBottom?: number;
  cellWidthSpace?: number;
  cellHeightSpace?: number;
  maxPerLine?: number;
  /** Lines that can be seen at once, the cut ones included. `table()` computes it; more are made in a longer view. */
  viewLineNum?: number;
  extraViewLineNum?: number;
}

/** What prefabs may set on the components of the client's widget layer, by registered name. */
export interface WidgetSettings {
  /** Recycled list or grid. `table()` builds the nodes that it needs. */
  TableView3: TableSettings & { isNeedSetAutoSorting2d?: boolean };
  TableItemSorting2d: { isLabelSortTop?: boolean };
  /** Recycled list whose entries have heights of their own. */
  TableView: TableSettings & { isAutoHeight?: boolean; isUseHeightCache?: boolean; isAutoViewCount?: boolean };
  TableView2: {
    interval_width?: number;
    interval_height?: number;
    row: number;
    col: number;
    offset_top?: number;
    offset_left?: number;
    show_node?: NodeRef;
  };
  /** Chat list that opens at its end. */
  ListView3: { row: number; interval_height?: number; show_node?: NodeRef };
  CenterLayout: LayoutSettings & { centerHorizontalDirection?: 0 | 1 | 2; contentWidth?: number };
  /** The share of the camera's way that scenery goes with it. */
  Parallax: { follow: number };
  SortIndex: { index: number };
  LabelLanguageCompt: { languageKey: string };
  LanguageLabel: { dataID: string };
  LabelCustom: LabelSettings;
  LoginLabelAnimCompt: Record<string, never>;
  /** `loading` is the node that turns. */
  LoadingIndicator: { loading: NodeRef };
  AdvertCompt: { adType: number; btn_ad: NodeRef; label_intro?: NodeRef };
  PayCostCompt: { btnSprite?: NodeRef };
  SDKShareCompt: { btn_share: NodeRef; rewardsNode: NodeRef };
  ButtonLong: Record<string, never>;
  EditBoxPlatformCheckCompt: Record<string, never>;
  LabelOutlinePlatformCompt: Record<string, never>;
  Joystick: { bg: NodeRef; touch: NodeRef };
  EffectDelayRelease: { delay?: number };
  EffectFinishedRelease: Record<string, never>;
  SpineFinishedRelease: { isDestroy?: boolean };
  FlashSpine: { duration?: number };
  FlashSprite: { duration?: number };
  Ambilight: { max?: number };
}
