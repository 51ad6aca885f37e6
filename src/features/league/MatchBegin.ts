import { padEdges } from '../../common/screen/padEdges';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { core } from '../../core/core';
import { registerComponent } from '../../engine/scene/registry';
import { User } from '../../model/User';
import { GameModule } from '../../names/GameModule';
import { BRAZIL } from '../../names/town';
import { Actions, Network } from '../../net/Network';
import type { MatchView } from './MatchView';

const SHOWN_SECONDS = 2;

/** Begins a season and shows its tier. Its way back is there only until the server has agreed. */
export class MatchBegin extends WindowDialog {
  declare args: [league: MatchView];
  protected override readonly settings = { closers: [], isForced: () => true };

  protected onOpen(): void {
    const [league] = this.args;
    padEdges(this.node);
    const isSecondTown = User.Instance.dlcVersion === BRAZIL;
    const folder = isSecondTown ? 'textures/dlc1' : 'textures';
    const show = (path: string, picture: string) => this.setSpriteNode(path, `${folder}/${picture}`, GameModule.Match);
    if (isSecondTown) for (const name of ['sprite_front', 'sprite_matchlabel']) show(`intro/${name}`, name);
    this.onClickNode('btn_back', () => {
      this.handleClose();
      if (!league.markClose) league.handleClose();
    });

    Network.Instance.send(Actions.NewLeagueInfo, ({ data: { lv, season } }) => {
      core.scheduler.delayTask(() => {
        if (!league.markClose) league.refreshUI();
        if (!this.markClose) this.handleClose();
      }, SHOWN_SECONDS);
      if (this.markClose) return;
      this.setShown('btn_back', false);
      show('sprite_match_lv', `sprite_match_lv_${lv}`);
      this.setLabel('intro/label_num', season);
    });
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'match:prefab_matchBegin': MatchBegin['args'];
  }
}
registerComponent('LeagueMatchBeginView', MatchBegin);
