import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import type { BaseNode } from '../../core/view/BaseNode';
import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';
import { MusicRes } from '../../names/MusicRes';
import { showOrHide } from '../../widgets/cards/pictures';

/** What somebody says, and where. `head` is the key of the portrait. */
export interface Speech {
  text: string;
  head: string;
  at: PointData;
}

/** Where the words stand in a bubble that has a speaker. */
const BESIDE_PORTRAIT = 104;

export const playStorySound = (): void => core.audioMgr.playEffect(MusicRes.StoryText, GameModule.Music);

/** Fills a speech bubble. Its portrait is hidden until it is there. */
export function fillBubble(owner: BaseNode, bubble: Node, { text, head, at }: Speech): void {
  bubble.position = at;
  const words = bubble.find('rich_dialog')!;
  words.x = head ? BESIDE_PORTRAIT : 0;
  owner.setRichtxt(words, getText('text00014', text));
  const portrait = head && `textures/player_half/sprite_portrait_half_${head}/spriteFrame`;
  showOrHide(owner, bubble.find('sprite_head_icon'), portrait, GameModule.PlayerRoleHalf);
}
