import { fillSlots } from '../../../common/claim/fillSlots';
import { TabHost } from '../../../common/screen/TabHost';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { registerComponent } from '../../../engine/scene/registry';
import type { Generation } from '../../../model/records/zone';
import { FINALS } from '../../../names/competitions/cup';
import { Network } from '../../../net/Network';
import { generations } from '../generations';
import type { LeaguePrizes, LeagueSeason } from '../records';

/** The prizes of a level. In the first generation's finals there are two lists. */
export class KfMatchReward extends WindowDialog {
  declare args: [season: LeagueSeason];

  protected readonly generation: Generation = 1;

  protected onOpen(): void {
    const show = this.whileOpen((info: LeaguePrizes) => this.updateUI(info));
    Network.Instance.send(generations[this.generation].rewards, ({ data }) => show(data));
  }

  private updateUI({ rewardList, championRewardList }: LeaguePrizes): void {
    const isFinals = this.generation === 1 && this.args[0].round === FINALS;
    const tabs = new TabHost(this, 'window/tags', {
      btn_champion: { onEnter: () => this.updateLines(championRewardList) },
      btn_normal: { onEnter: () => this.updateLines(rewardList) },
    });
    this.setShown('window/tags', isFinals);
    this.setShown('window/label_note', !isFinals);
    tabs.select(isFinals ? 'btn_champion' : 'btn_normal');
  }

  private updateLines(list: LeaguePrizes['rewardList']): void {
    for (const i of [0, 1, 2]) fillSlots(this.getNode(`window/lineNode${i + 1}/rewards`), list[i]?.reward);
  }
}

export class KfMatchReward2 extends KfMatchReward {
  protected override readonly generation = 2;
}

declare module '../../../core/view/Views' {
  interface Views {
    'kfmach-dialog-matchreward:prefab_matchReward': KfMatchReward['args'];
    'kfmach-dialog-matchreward:prefab_matchReward2': KfMatchReward2['args'];
  }
}
registerComponent('KfMatchReward', KfMatchReward);
registerComponent('KfMatchReward2', KfMatchReward2);
