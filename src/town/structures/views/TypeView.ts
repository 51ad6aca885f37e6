import type { BaseNode } from '../../../core/view/BaseNode';
import type { PointData } from '../../../engine/pixi';
import type { Node } from '../../../engine/scene/Node';
import type { StructureRecord } from '../../../model/records/StructureRecord';
import type { CityView } from '../../city/CityView';

/** What a type of structure adds to picture, sign and construction. */
export interface TypeView {
  /** With every record. */
  setView(): void;
  /** A construction begins, and ends. */
  handleUpGrade?(): void;
  resumeNormal?(): void;
}

/** What such a view knows of its structure. */
export interface Structure extends BaseNode {
  readonly town: CityView;
  readonly ui: Node;
  readonly info: StructureRecord;
  readonly configInfo: { pos: PointData; rewardPos?: PointData };
  readonly isRevealed: boolean;
}
