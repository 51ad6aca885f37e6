import type { AssetRef, NodeRef } from './PrefabData';

/**
 * What prefabs may set on each engine component, by registered name. The components have these as properties that can
 * be read and written at any time; assets and nodes stand here as references and arrive there as the real thing.
 */
export interface ComponentSettings {
  Sprite: SpriteSettings;
  Label: LabelSettings;
  RichText: RichTextSettings;
  Graphics: GraphicsSettings;
  Mask: MaskSettings;
  Camera: CameraSettings;
  Button: ButtonSettings;
  Toggle: ToggleSettings;
  ToggleGroup: { allowNone?: boolean };
  Slider: SliderSettings;
  EditBox: EditBoxSettings;
  /** Swallows the touches on its node that nothing above it took. */
  InputBlocker: Common;
  ScrollView: ScrollViewSettings;
  Layout: LayoutSettings;
  PinnedEdges: PinnedEdgesSettings;
  ClipPlayer: ClipPlayerSettings;
  Skeleton: SkeletonSettings;
  Box: BoxSettings;
}

interface Common {
  enabled?: boolean;
}

/** 0xrrggbb, or 'rrggbb' with or without '#'. Read back as a number. */
export type ColorValue = number | string;

export interface SpriteSettings extends Common {
  picture?: AssetRef | null;
  /** Sliced ones keep the borders that their picture names. */
  mode?: 'simple' | 'sliced' | 'tiled' | 'filled';
  /** 'picture': the node takes the picture's size whenever the picture changes; 'node' (default): the node's size stays. */
  sizeFrom?: 'node' | 'picture';
  color?: ColorValue;
  /** 0 to 255, of this picture only. */
  alpha?: number;
  gray?: boolean;
  fill?: 'horizontal' | 'vertical' | 'radial';
  /** 0 to 1; a negative value fills from the other end. */
  fillRange?: number;
  /** Where a filling starts, 0 to 1. */
  fillStart?: number;
}

export interface LabelSettings extends Common {
  text?: string;
  fontSize?: number;
  lineHeight?: number;
  color?: ColorValue;
  alpha?: number;
  bold?: boolean;
  /** Width 0 is none. */
  outlineWidth?: number;
  outlineColor?: ColorValue;
  align?: 'left' | 'center' | 'right';
  valign?: 'top' | 'center' | 'bottom';
  /**
   * 'none' (default): the node takes the text's size. 'clamp': cut off at the node's size. 'shrink': made smaller until
   * it fits. 'grow': wrapped at the node's width, the node's height follows.
   */
  overflow?: 'none' | 'clamp' | 'shrink' | 'grow';
  gray?: boolean;
  /** Characters shown in place of others, as a font of numbers does: { ':': '.', ';': '万' }. */
  symbols?: Record<string, string>;
}

export interface RichTextSettings extends Common {
  text?: string;
  fontSize?: number;
  lineHeight?: number;
  color?: ColorValue;
  align?: 'left' | 'center' | 'right';
  /** 0: lines break only where the text says so. */
  maxWidth?: number;
}

export type Shape =
  | {
      rect: [x: number, y: number, width: number, height: number];
      radius?: number;
      fill?: ColorValue;
      fillAlpha?: number;
      line?: ColorValue;
      lineWidth?: number;
    }
  | {
      circle: [x: number, y: number, radius: number];
      fill?: ColorValue;
      fillAlpha?: number;
      line?: ColorValue;
      lineWidth?: number;
    }
  | { lines: number[]; line: ColorValue; lineWidth?: number; close?: boolean; fill?: ColorValue };

export interface GraphicsSettings extends Common {
  /** In the node's own units, from its anchor. */
  shapes?: Shape[];
}

export interface MaskSettings extends Common {
  shape?: 'rect' | 'ellipse';
  inverted?: boolean;
}

export interface CameraSettings extends Common {
  /** Bit mask of the layers it draws; 0 hides its world and costs nothing. */
  mask?: number;
  /** Height of the world that fills the screen; 0 is the screen's own height. Smaller is nearer. */
  viewHeight?: number;
  /** Cameras with a higher number draw over those with a lower one. */
  order?: number;
}

export interface ButtonSettings extends Common {
  interactable?: boolean;
  /** 'scale' (default): the node, or `pressTarget`, grows a little under the finger. */
  press?: 'scale' | 'none';
  pressTarget?: NodeRef;
}

export interface ToggleSettings extends ButtonSettings {
  checked?: boolean;
  /** Shown while checked. */
  mark?: NodeRef;
}

export interface SliderSettings extends Common {
  progress?: number;
  direction?: 'horizontal' | 'vertical';
  handle?: NodeRef;
}

export interface EditBoxSettings extends Common {
  text?: string;
  placeholder?: string;
  /** 0 is no limit. */
  maxLength?: number;
  input?: 'text' | 'number' | 'password' | 'multiline';
  fontSize?: number;
  color?: ColorValue;
}

export interface ScrollViewSettings extends Common {
  /** The moving node; `view/content` when absent. Its parent is the window through which it is seen. */
  content?: NodeRef;
  horizontal?: boolean;
  vertical?: boolean;
  inertia?: boolean;
  /** 0: glides on for ever; 1: stops at once. */
  brake?: number;
  elastic?: boolean;
  /** Seconds in which it springs back. */
  bounceTime?: number;
}

export interface LayoutSettings extends Common {
  flow?: 'row' | 'column' | 'grid';
  spacingX?: number;
  spacingY?: number;
  paddingLeft?: number;
  paddingRight?: number;
  paddingTop?: number;
  paddingBottom?: number;
  /** The node grows and shrinks with its children. */
  resize?: boolean;
  /** Cells of a grid; the children's own size when absent. */
  cellWidth?: number;
  cellHeight?: number;
  /** Where a row stands across its length: children keep their own y (row) or x (column) when absent. */
  align?: 'start' | 'center' | 'end';
}

export interface PinnedEdgesSettings extends Common {
  /** Distances from the parent's edges; an absent side is not pinned. Two opposite sides stretch the node. */
  left?: number | null;
  right?: number | null;
  top?: number | null;
  bottom?: number | null;
  /** Distance of the middles; used where no side of that direction is pinned. */
  centerX?: number | null;
  centerY?: number | null;
}

export interface ClipPlayerSettings extends Common {
  clips?: AssetRef[];
  defaultClip?: string;
  playOnLoad?: boolean;
}

export interface SkeletonSettings extends Common {
  skeleton?: AssetRef | null;
  skin?: string;
  animation?: string;
  loop?: boolean;
  speed?: number;
  color?: ColorValue;
  alpha?: number;
}

export interface BoxSettings extends Common {
  /** The node's size when absent. */
  width?: number;
  height?: number;
  offsetX?: number;
  offsetY?: number;
  /** Reports contacts but stops nobody. */
  sensor?: boolean;
  /** The one that moves by its velocity; all others are placed. */
  moving?: boolean;
  group?: number;
}
