import { AvatarFactory } from '../../../common/avatar/AvatarFactory';
import { padEdges } from '../../../common/screen/padEdges';
import { TabHost } from '../../../common/screen/TabHost';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { core } from '../../../core/core';
import { getText } from '../../../core/text/LanguageMgr';
import { Skeleton } from '../../../engine/motion/skeleton/Skeleton';
import { registerComponent } from '../../../engine/scene/registry';
import { User } from '../../../model/User';
import { Events } from '../../../names/Events';
import { TopUILayout } from '../../../names/screens/topBar';
import type { Association } from '../records';
import type { UnionData } from '../street/UnionData';
import { UnionInfoView } from './UnionInfoView';
import { UnionScienceView } from './UnionScienceView';

const PLACES = [1, 2, 3];

/** The association's hall: its three best players, its particulars, and what its levels bring. */
export class UnionView extends WindowDialog {
  declare args: [association: UnionData];
  protected override readonly settings = { closers: ['btn_back'], layout: TopUILayout.unionview };
  private tabs!: TabHost<'btnInfo' | 'btnScience'>;
  private science?: UnionScienceView;

  protected onOpen(): void {
    const [association] = this.args;
    padEdges(this.node);
    new UnionInfoView(this, association).draw();
    this.tabs = new TabHost(this, 'bottom', {
      btnInfo: { page: 'content/infoContent' },
      btnScience: {
        page: 'content/scienceContent',
        onEnter: () => {
          this.science ??= new UnionScienceView(this, association.data);
        },
      },
    });
    this.tabs.select('btnInfo');
    this.showTopPlayers(association.data);
    this.showDot();
    core.message.on(Events.Event_TipsPushInfoHasInit, this.showDot, this);
  }

  private showTopPlayers({ topPlayers }: Association): void {
    for (const place of PLACES) {
      const [path, player] = [`topBg/role${place}`, topPlayers[place - 1]];
      this.setShown(path, !!player);
      if (!player) continue;
      AvatarFactory.Instance.setAvatar(this.findComponent(`${path}/player/player`, Skeleton)!, player.avatar);
      this.setLabel(`${path}/txtName`, player.playerName);
      this.setLabel(`${path}/txtLv`, getText('text00010', player.playerLv));
      this.setLabel(`${path}/txtPoint`, player.battlePoint);
    }
  }

  private showDot(): void {
    this.tabs.setDot('btnScience', Boolean(User.Instance.TipsMap.fifa?.hasTechReward));
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'union-ui:prefab_unionView': UnionView['args'];
  }
}
registerComponent('UnionView', UnionView);
