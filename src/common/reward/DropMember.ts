import { core } from '../../core/core';
import { registerComponent } from '../../engine/scene/registry';
import { GameModule } from '../../names/GameModule';
import { MusicRes } from '../../names/MusicRes';
import { seasonPath } from '../../widgets/cards/marks/itemMarks';
import { offerShare, SDKShareType } from '../share/SDKShareCompt';
import type { DropRecord } from './DropRecord';
import { showPlayer } from './playerCard';
import { RewardView } from './RewardView';

/** A new player, on a screen of his own. */
export class DropMember extends RewardView {
  declare args: [record: DropRecord, skip?: () => void, canShowShare?: boolean];

  override onCreate(): void {
    const [record, skip, canShowShare] = this.args;
    const { season = 0, sp, type } = record;
    core.audioMgr.playEffect(MusicRes.GetPlayer, GameModule.Music);
    showPlayer(this, record, type);
    if (season > 0) this.setSpriteNode('season', seasonPath(season), GameModule.Common);
    this.turnLight();
    this.closeOnTap('sprite_mask', () => offerShare(this.node, SDKShareType.SuperMember, sp === 1 && !!canShowShare));
    this.onClickNode('btn_skip', () => {
      if (!this.enableClose) return;
      skip?.();
      this.leave();
    });
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'common:drop/prefab_drop_member': DropMember['args'];
  }
}
registerComponent('DropMember', DropMember);
