import { EntryPanel } from '../../../common/tournament/entry/EntryPanel';
import { datesText } from '../../../common/tournament/times';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { Sprite } from '../../../engine/draw/sprite/Sprite';
import { registerComponent } from '../../../engine/scene/registry';
import { User } from '../../../model/User';
import { CupStep, CupType, GUESS_TYPES } from '../../../names/competitions/cup';
import { GameModule } from '../../../names/GameModule';
import { ServerType } from '../../../names/ServerType';
import { TopUILayout } from '../../../names/screens/topBar';
import { Network } from '../../../net/Network';
import { generations } from '../generations';
import type { CupEntry, CupProgress, QualifierRecord } from '../records';

const CUPS = [CupType.champion, CupType.union];

/** The way into the cup. */
export abstract class CupEntryPanel extends EntryPanel<CupEntry> {
  /** The record of whatever has led here. */
  declare args: [opening?: { step?: number; round?: number }];

  protected readonly notice = 'playerCup';
  protected readonly rest = CupStep.rest;

  private get cup() {
    return generations[this.generation];
  }

  protected get signUp() {
    return this.cup.signUp;
  }

  /** The stage that the opener has named. */
  protected get openedRound(): number | undefined {
    return this.args[0]?.round;
  }

  protected override onOpen(): void {
    const openList = () => gcore.uiMgr.openUI(`prefab_entryList${this.cup.suffix}`, GameModule.SPCup_Ruwei);
    this.onClickNode('mid/sign/index/btn_list', openList);
    for (const path of ['mid/ruwei/btn_enter', 'mid/cup/btn_result']) this.onClickNode(path, this.clickRuwei);
    for (const type of CUPS) this.onClickNode(`mid/cup/btn_cup${type}`, () => this.clickCup(type));
    super.onOpen();
  }

  protected fetch(done: (data: CupEntry) => void): void {
    Network.Instance.send(this.cup.info, ({ data }) => done(data));
  }

  protected cornerButtons(): Record<string, () => void> {
    const { suffix } = this.cup;
    const open = (path: string, module: string) => () => gcore.uiMgr.openUI(path, module, null, this.openedRound);
    return {
      btn_reward: open(`prefab_spMatchReward${suffix}`, GameModule.SPCup_Reward),
      btn_result: open(`prefab_matchResult${suffix}`, GameModule.SPCup_Result),
      btn_champion: open('prefab_champion', GameModule.SPCup_Champion),
    };
  }

  protected updateView(): void {
    const { step, hasSignUp, rank, matchServerInfo } = this.data;
    this.updateTitle();
    this.setShown('mid/sign', step === CupStep.signUp);
    this.setShown('mid/ruwei', step === CupStep.ladder || step === CupStep.swaps);
    this.setShown('mid/cup', step === CupStep.cups);
    this.setShown('mid/sprite_sleep', step === CupStep.rest);
    this.setLabel('mid/label_time', step === CupStep.rest ? this.nextRoundText : '');
    for (const area of ['ruwei', 'cup']) this.setLabel(`mid/${area}/label_time`, datesText('text00769', this.data));
    this.updateSignUp();
    this.findComponent('mid/sign/btn_sign', Sprite)!.gray = !!hasSignUp;
    this.setShown('mid/sign/index', !!hasSignUp);
    this.setLabel('mid/sign/index/label_index', getText('text01019', rank));
    if (step === CupStep.cups) Network.Instance.connMgr.setServerInfo(ServerType.KFSPCup, matchServerInfo);
    this.updateTips();
  }

  private updateTips(): void {
    const { playerCupGuessReward: reward, playerCupFormation: formation } = User.Instance.TipsMap;
    for (const type of CUPS)
      this.setShown(
        `mid/cup/btn_cup${type}/sprite_tip`,
        reward?.matchType === GUESS_TYPES[type] || formation?.teamType === type,
      );
  }

  private clickRuwei(): void {
    const open = this.whileOpen((record: QualifierRecord) =>
      gcore.uiMgr.openPanel(`prefab_spcup_ruwei${this.cup.suffix}`, GameModule.SPCup_Ruwei, record, this.data),
    );
    Network.Instance.send(this.cup.qualifiers, ({ data }) => open(data));
  }

  private clickCup(type: CupType): void {
    const open = this.whileOpen((progress: CupProgress) =>
      gcore.uiMgr.openPanel(this.cup.page, GameModule.SPCup_Cup, type, this.data, progress),
    );
    Network.Instance.send(this.cup.progress, ({ data }) => open(data), this.data.matchId);
  }
}

export class SPCupEnter2 extends CupEntryPanel {
  protected readonly settings = { name: 'SPCupEnter2', layout: TopUILayout.spcup_enter };
  protected readonly generation = 2;
}

declare module '../../../core/view/Views' {
  interface Views {
    'spcup-enter:prefab_spcup_enter2': SPCupEnter2['args'];
  }
}
registerComponent('SPCupEnter2', SPCupEnter2);
