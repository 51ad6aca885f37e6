import { setLabel } from '../../../core/view/widgets';
import type { PointData } from '../../../engine/pixi';
import type { Node } from '../../../engine/scene/Node';
import { CopyRightCheck } from '../../../model/const/figure/CopyRightCheck';
import { User } from '../../../model/User';
import type { WalkField } from '../WalkField';
import { WalkLayer } from '../WalkLayer';

/** What a field's bubbles are made of. */
export interface BubbleSettings {
  prefab: string;
  module: string;
  /** Path of the text's node. */
  label: string;
  /** Above the speaker's feet. */
  height: number;
}

const NO_OFFSET = { x: 0, y: 0 };

/** What somebody says. It keeps above him until it is closed. */
export class SpeechBubble {
  node?: Node;
  private addPos: PointData = NO_OFFSET;
  /** Counts what was shown and closed: a text that waits for the prefab may be out of date by then. */
  private turn = 0;

  constructor(
    private readonly field: WalkField,
    private readonly speaker: Node,
    private readonly settings: BubbleSettings,
  ) {}

  /** An offset holds until `close`. */
  show(text: string, onShown?: (() => void) | null, offset?: PointData | null, parent?: Node | null): void {
    const turn = ++this.turn;
    const { prefab: path, module, label } = this.settings;
    this.field.loadPrefab(path, module, prefab => {
      if (turn === this.turn) {
        this.node ??= this.field.place(prefab, WalkLayer.mid_front);
        this.node.active = true;
        if (parent) this.node.parent = parent;
        this.addPos = offset ?? this.addPos;
        setLabel(this.node.find(label), User.Instance.copyRight ? CopyRightCheck.textFilter(text) : text);
        this.update();
      }
      onShown?.();
    });
  }

  update(): void {
    const { node, speaker, addPos } = this;
    if (node?.active) node.setPosition(speaker.x + addPos.x, speaker.y + this.settings.height + addPos.y);
  }

  close(): void {
    this.turn++;
    this.addPos = NO_OFFSET;
    if (this.node) this.node.active = false;
  }

  /** Takes it back from a parent that it was lent to. */
  resetParent(): void {
    if (!this.node) return;
    this.field.addChild(this.node, WalkLayer.mid_front);
    this.node.setPosition(this.speaker.x, this.speaker.y + this.settings.height);
  }

  destroy(): void {
    this.close();
    this.node?.destroy();
  }
}
