import { core } from '../../../core/core';
import type { Node } from '../../../engine/scene/Node';
import { GameModule } from '../../../names/GameModule';
import { MusicRes } from '../../../names/MusicRes';
import { type BubbleSettings, SpeechBubble } from '../../../town/walk/figure/SpeechBubble';
import type { WalkField } from '../../../town/walk/WalkField';

export type BubbleSize = readonly [width: number, height: number];

/** Sizes for texts of more than so many characters. */
const SIZES: [length: number, size: BubbleSize][] = [
  [30, [300, 130]],
  [15, [250, 100]],
  [-1, [180, 70]],
];
/** Room for the bubble's rim and tail. */
const RIM = { x: 24, y: 30 };

/** What the bubbles of the scenes are made of. */
export const sceneBubble = (height: number): BubbleSettings => ({
  prefab: 'prefab_scene_dialog',
  module: GameModule.Scene,
  label: 'sprite_bg/label_content',
  height,
});

/** A speech bubble that fits its text and closes by itself. */
export class ScenePlayerDialog extends SpeechBubble {
  private closing?: number;

  constructor(
    private readonly scene: WalkField,
    speaker: Node,
    height: number,
  ) {
    super(scene, speaker, sceneBubble(height));
  }

  /** Without `seconds` it stays until it is closed. */
  say(text: string, seconds?: number, size = SIZES.find(([length]) => text.length > length)![1]): void {
    const [width, height] = size;
    this.scene.cancel(this.closing);
    this.closing = seconds === undefined ? undefined : this.scene.delay(() => this.close(), seconds);
    this.show(text, () => {
      const label = this.node?.find('sprite_bg/label_content');
      label?.parent?.setSize(width + RIM.x, height + RIM.y);
      label?.setSize(width, height);
    });
  }

  /** As `say`, with the sound of speech. */
  speak(text: string, seconds: number | undefined, size: BubbleSize): void {
    core.audioMgr.playEffect(MusicRes.StoryText, GameModule.Music);
    this.say(text, seconds, size);
  }
}
