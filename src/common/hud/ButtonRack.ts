import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { roomScale } from '../screen/padEdges';

const GROUND = 'bg';

/**
 * Lines up the buttons that show, from its node on: in columns beside each other, or in rows around its middle. A child "bg" is
 * stretched behind the rows.
 */
export class ButtonRack extends Component {
  flow: 'columns' | 'rows' = 'columns';
  /** From one button to the next. Columns that grow to the left have a negative `pitchX`. */
  pitchX = 0;
  pitchY = 0;
  perLine = 1;
  /** From so many rows on, the buttons are made smaller, so that a row holds one more. */
  crowdedFrom = Number.POSITIVE_INFINITY;
  private isStale = true;

  override onLoad(): void {
    this.node.on('childChanged', this.markStale, this);
  }

  override lateUpdate(): void {
    if (this.isStale) this.lineUp();
  }

  private lineUp(): void {
    const buttons = this.node.children.filter(({ active, name }) => active && name !== GROUND);
    if (this.flow === 'rows') this.placeInRows(buttons);
    else this.placeInColumns(buttons);
    this.isStale = false;
  }

  private markStale(): void {
    this.isStale = true;
  }

  private placeInColumns(buttons: Node[]): void {
    const scale = roomScale();
    const perLine = Math.round(this.perLine * scale);
    this.node.setScale(scale);
    for (const [i, button] of buttons.entries())
      button.setPosition(Math.floor(i / perLine) * this.pitchX, -((i % perLine) + 0.5) * this.pitchY);
  }

  private placeInRows(buttons: Node[]): void {
    const isCrowded = Math.ceil(buttons.length / this.perLine) >= this.crowdedFrom;
    const perLine = this.perLine + Number(isCrowded);
    const columns = Math.min(buttons.length, perLine);
    this.node.setScale(this.perLine / perLine);
    for (const [i, button] of buttons.entries())
      button.setPosition(
        ((i % perLine) - (columns - 1) / 2) * this.pitchX,
        -(Math.floor(i / perLine) + 0.5) * this.pitchY,
      );
    const ground = this.node.find(GROUND);
    if (!ground) return;
    ground.active = buttons.length > 0;
    ground.width = columns * this.pitchX;
    ground.height = Math.ceil(buttons.length / perLine) * this.pitchY;
  }
}

registerComponent('ButtonRack', ButtonRack);
