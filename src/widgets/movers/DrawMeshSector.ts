/*
 * Computes points along an outer and an inner arc when the component starts, and hands them as one
 * filled polygon to the node's Graphics, which it adds if there is none.
 */
import { Graphics } from '../../engine/draw/Graphics';
import type { ColorValue } from '../../engine/prefab/ComponentSettings';
import { Component } from '../../engine/scene/Component';
import { registerComponent } from '../../engine/scene/registry';

const DEGREES_A_SEGMENT = 4;

/** Draws a piece of a ring around its node, once, counter-clockwise from the right. */
export class DrawMeshSector extends Component {
  /** What it is filled with. */
  mat: ColorValue = 0xffffff;
  radius = 5;
  innerRadius = 1;
  angledegree = 60;

  override start(): void {
    this.createMesh();
  }

  createMesh(): void {
    // The extra segment keeps each one under 4 degrees: an angle of 60 gives 16 segments of 3.75.
    const segments = Math.floor(this.angledegree / DEGREES_A_SEGMENT) + 1;
    const step = (this.angledegree * Math.PI) / 180 / segments;
    const arc = (radius: number) =>
      Array.from({ length: segments + 1 }, (_, at) => [radius * Math.cos(at * step), radius * Math.sin(at * step)]);
    // The inner arc runs backwards so that the outline does not cross itself.
    const lines = [...arc(this.radius), ...arc(this.innerRadius).reverse()].flat();
    (this.node.get(Graphics) ?? this.node.add(Graphics)).shapes = [
      { lines, close: true, fill: this.mat, line: this.mat, lineWidth: 0 },
    ];
  }
}

registerComponent('DrawSectorMesh', DrawMeshSector);
