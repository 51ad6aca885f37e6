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

export const playStorySound = (): void => core.audioMgr.playEffect(MusicRes.StoryText, GameModule.Music);

/** Fills a speech bubble. Its portrait is hidden until it is there. */
export function fillBubble(owner: BaseNode, bubble: Node, { text, head, at }: Speech): void {
  bubble.position = at;
  owner.setRichtxt(bubble.find('rich_dialog'), getText('text00014', text));
  const portrait = head && `textures/player_half/sprite_portrait_half_${head}/spriteFrame`;
  showOrHide(owner, bubble.find('sprite_head_icon'), portrait, GameModule.PlayerRoleHalf);
}
