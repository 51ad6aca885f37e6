import { TabHost } from '../../../common/screen/TabHost';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { prizeList } from '../../../common/tournament/entry/prizeList';
import { registerComponent } from '../../../engine/scene/registry';
import type { Generation } from '../../../model/records/zone';
import { FINALS } from '../../../names/competitions/cup';
import { Network } from '../../../net/Network';
import { generations } from '../generations';
import type { CupPrizes } from '../records';

/** By stage and cup. */
const LISTS = {
  btnSaiDuan: { btnChampion: 'championCupRewardList', btnUnion: 'associationCupRewardList' },
  btnFinal: { btnChampion: 'round4ChampionCupRewardList', btnUnion: 'round4AssociationCupRewardList' },
} as const;

/** The prizes of both cups. The first generation's finals have lists of their own. */
export class SpMatchReward extends WindowDialog {
  declare args: [round?: number];

  protected readonly generation: Generation = 1;
  private info?: CupPrizes;

  protected onOpen(): void {
    const isFinals = this.generation === 1 && this.args[0] === FINALS;
    const list = prizeList(this);
    const onEnter = (): void =>
      list.show(this.info?.[LISTS[stages.current ?? 'btnSaiDuan'][cups.current ?? 'btnChampion']] ?? []);
    const cups = new TabHost(this, 'window/btns', { btnChampion: { onEnter }, btnUnion: { onEnter } });
    const stages = new TabHost(this, 'window/stages', { btnSaiDuan: { onEnter }, btnFinal: { onEnter } });
    const show = this.whileOpen((info: CupPrizes) => {
      this.info = info;
      onEnter();
    });
    this.setShown('window/stages', this.generation === 1);
    this.setShown('window/stages/btnFinal', isFinals);
    this.setShown('window/label_note', this.generation === 2);
    cups.select('btnChampion');
    stages.select(isFinals ? 'btnFinal' : 'btnSaiDuan');
    Network.Instance.send(generations[this.generation].rewards, ({ data }) => show(data));
  }
}

export class SpMatchReward2 extends SpMatchReward {
  protected override readonly generation = 2;
}

declare module '../../../core/view/Views' {
  interface Views {
    'spcup-matchreward:prefab_spMatchReward': SpMatchReward['args'];
    'spcup-matchreward:prefab_spMatchReward2': SpMatchReward2['args'];
  }
}
registerComponent('SpMatchReward', SpMatchReward);
registerComponent('SpMatchReward2', SpMatchReward2);
