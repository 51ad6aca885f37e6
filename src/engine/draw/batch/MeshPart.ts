import type { DefaultBatchableMeshElement } from '../../pixi';
import { Part } from './Part';

const EMPTY = new Float32Array(0);
/** Growing rooms in steps lets a text change its length without a new batch. */
const QUAD_STEP = 4;

let quadIndices = new Uint16Array(0);

/** Two triangles for each four points, shared by all that are made of rectangles. */
function indicesForQuads(count: number): Uint16Array {
  if (quadIndices.length >= count * 6) return quadIndices;
  const indices = new Uint16Array(Math.max(count, 256) * 6);
  for (let quad = 0; quad * 6 < indices.length; quad++) {
    indices.set(
      [0, 1, 2, 0, 2, 3].map(corner => quad * 4 + corner),
      quad * 6,
    );
  }
  quadIndices = indices;
  return indices;
}

/** Any number of triangles with one texture. */
export class MeshPart extends Part implements DefaultBatchableMeshElement {
  positions: Float32Array = EMPTY;
  uvs: Float32Array = EMPTY;
  indices: Uint16Array = quadIndices;
  override attributeSize = 0;
  override indexSize = 0;
  private placedAttributes = -1;
  private placedIndices = -1;

  /** Makes room for rectangles, to be filled through `setQuad`. What is not filled stays unseen. */
  setQuadCount(count: number): void {
    const room = Math.ceil(count / QUAD_STEP) * QUAD_STEP;
    if (this.positions.length === room * 8) {
      this.positions.fill(0, count * 8);
    } else {
      this.positions = new Float32Array(room * 8);
      this.uvs = new Float32Array(room * 8);
    }
    this.indices = indicesForQuads(room);
    this.attributeSize = room * 4;
    this.indexSize = room * 6;
  }

  /** Four corners, each as x, y, u, v: two of the top edge from left to right, two of the bottom edge from right to left. */
  setQuad(at: number, corners: ArrayLike<number>): void {
    for (let corner = 0; corner < 4; corner++) {
      const to = at * 8 + corner * 2;
      this.positions[to] = corners[corner * 4]!;
      this.positions[to + 1] = corners[corner * 4 + 1]!;
      this.uvs[to] = corners[corner * 4 + 2]!;
      this.uvs[to + 1] = corners[corner * 4 + 3]!;
    }
  }

  setTriangles(positions: Float32Array, uvs: Float32Array, indices: Uint16Array): void {
    this.positions = positions;
    this.uvs = uvs;
    this.indices = indices;
    this.attributeSize = positions.length / 2;
    this.indexSize = indices.length;
  }

  get packAsQuad(): false {
    return false;
  }

  get attributeOffset(): 0 {
    return 0;
  }

  get indexOffset(): 0 {
    return 0;
  }

  get fits(): boolean {
    return this.attributeSize === this.placedAttributes && this.indexSize === this.placedIndices;
  }

  placed(): void {
    this.placedAttributes = this.attributeSize;
    this.placedIndices = this.indexSize;
  }
}
