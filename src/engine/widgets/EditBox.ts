import { cameraOf, viewToScreen } from '../draw/cameras';
import { Label } from '../draw/text/Label';
import { observeClick } from '../input/clicks';
import { type FieldArea, openTextField, type TextField } from '../input/textField';
import type { ColorValue } from '../prefab/ComponentSettings';
import { Component } from '../scene/Component';
import { Emitter } from '../scene/Emitter';
import { Node } from '../scene/Node';
import { registerComponent } from '../scene/registry';

type InputKind = 'text' | 'number' | 'password' | 'multiline';

/** Room between the node's sides and the text. */
const PADDING = 12;
const PLACEHOLDER_ALPHA = 120;

/** A text that the player writes. It shows the text itself, on a child of its own, and lays a real input element over it meanwhile. */
export class EditBox extends Component {
  /** `changed` comes with every change by the player. Each `began` is followed by one `ended`. */
  readonly events = new Emitter<{ began: []; changed: [text: string]; ended: [text: string] }>();
  /** 0 is no limit. */
  maxLength = 0;

  private label!: Label;
  private _text = '';
  private _placeholder = '';
  private _input: InputKind = 'text';
  private isEditing = false;
  private field: TextField | null = null;

  override attachTo(node: Node): void {
    super.attachTo(node);
    const child = new Node('text');
    this.label = child.add(Label, { overflow: 'clamp', align: 'left', fontSize: 28, color: 0x333333 });
    node.addChild(child);
    node.on('sizeChanged', this.fit, this);
    node.on('anchorChanged', this.fit, this);
    this.fit();
  }

  get text(): string {
    return this._text;
  }

  set text(value: string) {
    this._text = String(value ?? '');
    this.field?.setText(this._text);
    this.show();
  }

  get placeholder(): string {
    return this._placeholder;
  }

  set placeholder(value: string) {
    this._placeholder = value;
    this.show();
  }

  get input(): InputKind {
    return this._input;
  }

  set input(value: InputKind) {
    this._input = value;
    this.label.valign = value === 'multiline' ? 'top' : 'center';
    this.show();
  }

  get fontSize(): number {
    return this.label.fontSize;
  }

  set fontSize(value: number) {
    this.label.fontSize = value;
  }

  get color(): number {
    return this.label.color;
  }

  set color(value: ColorValue) {
    this.label.color = value;
  }

  get editing(): boolean {
    return this.isEditing;
  }

  override onLoad(): void {
    observeClick(this.node, () => this.edit());
  }

  override onDisable(): void {
    this.finish();
  }

  override onDestroy(): void {
    this.node.offOwner(this);
    this.events.offAll();
  }

  /** Lets the player write, as a tap on the box does. */
  edit(): void {
    if (this.isEditing || !this.enabled || !this.node.activeInHierarchy) return;
    this.isEditing = true;
    this.field = openTextField({
      text: this._text,
      input: this._input,
      maxLength: this.maxLength,
      fontSize: this.fontSize * (cameraOf(this.node)?.zoom ?? 1),
      color: this.color,
      area: () => this.area(),
      write: text => this.write(text),
      done: () => this.finish(),
    });
    // Two texts on one spot can't be read.
    if (this.field) this.label.node.active = false;
    this.events.emit('began');
  }

  /** What a player does who clears the box, writes this and leaves it. For tests, and hosts with keyboards of their own. */
  type(text: string): void {
    this.edit();
    this.write(text);
    this.finish();
  }

  /** Ends the writing; the text stays. */
  finish(): void {
    if (!this.isEditing) return;
    this.isEditing = false;
    this.field?.close();
    this.field = null;
    this.label.node.active = true;
    this.events.emit('ended', this._text);
  }

  private write(text: string): string {
    let taken = this._input === 'multiline' ? text : text.replace(/[\r\n]+/g, ' ');
    if (this._input === 'number') taken = taken.replace(/\D/g, '');
    if (this.maxLength > 0) taken = Array.from(taken).slice(0, this.maxLength).join('');
    if (taken !== this._text) {
      this.text = taken;
      this.events.emit('changed', taken);
    }
    return this._text;
  }

  private show(): void {
    const isEmpty = this._text === '';
    const shown = this._input === 'password' ? '●'.repeat(this._text.length) : this._text;
    this.label.text = isEmpty ? this._placeholder : shown;
    this.label.alpha = isEmpty ? PLACEHOLDER_ALPHA : 255;
  }

  private fit(): void {
    const { width, height, anchorX, anchorY } = this.node;
    const child = this.label.node;
    child.setSize(Math.max(0, width - 2 * PADDING), height);
    child.setPosition((0.5 - anchorX) * width, (0.5 - anchorY) * height);
  }

  private area(): FieldArea | null {
    const view = cameraOf(this.node);
    if (!view) return null;
    const bounds = this.label.node.worldBounds();
    const corner = viewToScreen(view, bounds);
    return { ...corner, width: bounds.width * view.zoom, height: bounds.height * view.zoom };
  }
}

registerComponent('EditBox', EditBox);
