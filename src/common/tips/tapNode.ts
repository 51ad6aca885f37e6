import { core } from '../../core/core';
import { type MaybeNode, setClick } from '../../core/view/widgets';
import { GameModule } from '../../names/GameModule';
import { MusicRes } from '../../names/MusicRes';

/** Gives a node that belongs to no view its click, with the sound that all buttons have. */
export function tapNode(node: MaybeNode, handler: () => void): void {
  setClick(node, () => {
    handler();
    core.audioMgr.playEffect(MusicRes.ClickBtn, GameModule.Music);
  });
}
