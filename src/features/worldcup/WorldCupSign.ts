import { showGranted } from '../../common/claim/claim';
import type { RankLine } from '../../common/rank/RankLine';
import { RankList } from '../../common/rank/RankList';
import { RecordList } from '../../common/screen/RecordList';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { clickRole } from '../../common/tips/people';
import { toast } from '../../common/tips/toast';
import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import { atLeastAMinute } from '../../core/util/texts/durationTexts';
import { setLabel, setPressable, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { isUser } from '../../model/isUser';
import { User } from '../../model/User';
import { ColorAuto } from '../../names/ColorAuto';
import { Events } from '../../names/Events';
import { Actions, Network } from '../../net/Network';
import { CardFactory } from '../../widgets/cards/CardFactory';
import type { Country, SignUpInfo, SignUpRound, WorldCupInfo } from './records';
import { bindRoundTabs, isOpen, tabOf } from './rounds';

const linesOf = ({ signList }: SignUpRound): RankLine[] =>
  (signList ?? []).map(({ rank, playerId, name, avatar, battlePoint, serverName }) => ({
    rank,
    playerId,
    detail: serverName,
    ...(name ? { name, avatar, score: battlePoint } : { name: playerId }),
  }));

/** The choice of the country to play for, and who else has chosen it. */
export class WorldCupSign extends WindowDialog {
  declare args: [SignUpInfo, WorldCupInfo];
  protected override readonly settings = { grows: true };
  private rounds!: SignUpRound[];
  private currRoundData!: SignUpRound;
  private currChooseCountryData?: Country;
  private countries!: RecordList<Country>;
  private rivals!: RankList;

  protected onOpen(): void {
    this.rounds = this.args[0].roundList;
    this.countries = new RecordList(this, 'window/grid/table', 'prefab_worldcup_sign_country', (cell, country) =>
      this.fillCountry(cell, country),
    );
    this.rivals = new RankList(this, {
      table: 'window/list/table',
      own: 'window/list/own',
      cell: 'prefab_worldcup_sign_role',
      onTap: ({ playerId }) => playerId && clickRole({ playerId }, false),
    });
    this.onClickNode('window/grid/btn_sign', this.clickSign);
    this.onClickNode('window/list/btn_change', this.showGrid);
    bindRoundTabs(this, 'window/tabs', this.rounds.find(isOpen)?.round ?? 1, round => this.chooseRound(round));
    User.Instance.markTip('worldCup', 'hasSignUp');
  }

  private chooseRound(number: number): void {
    const round = this.rounds[number - 1];
    const signed = round.hasSignUp ? round.countryInfo : undefined;
    this.currRoundData = round;
    this.currChooseCountryData = round.countryList.find(({ countryId }) => countryId === signed?.countryId);
    for (const other of this.rounds) this.showTime(other);
    if (signed) this.showList(signed.pic);
    else this.showGrid();
  }

  private showTime(round: SignUpRound): void {
    const label = this.getNode(`window/tabs/${tabOf(round.round)}/label_time`);
    if (isOpen(round))
      setLabel(label, getText('text00756', Tool.ms2DHM4(atLeastAMinute(round.cd))), `#${ColorAuto.Green0}`);
    else setLabel(label, getText('text01161'), `#${ColorAuto.gray2}`);
  }

  private showButton(path: string, whileOpen: string, afterwards: string): void {
    const canPress = isOpen(this.currRoundData);
    setPressable(this.getNode(path), canPress);
    this.setLabel(`${path}/txt`, getText(canPress ? whileOpen : afterwards));
  }

  private showGrid(): void {
    this.setShown('window/list', false);
    this.setShown('window/grid', true);
    this.showButton('window/grid/btn_sign', 'text00768', 'text00774');
    this.countries.showFromStart(this.currRoundData.countryList);
  }

  private showList(flag: string): void {
    const lines = linesOf(this.currRoundData);
    this.setShown('window/grid', false);
    this.setShown('window/list', true);
    CardFactory.Instance.setCountry(this.getNode('window/list/sprite_country'), flag);
    this.setLabel('window/list/label_title', getText('text01158', this.currChooseCountryData?.name ?? ''));
    this.showButton('window/list/btn_change', 'text01159', 'text01160');
    this.rivals.show(
      lines,
      lines.find(({ playerId }) => isUser(playerId)),
    );
  }

  private fillCountry(cell: Node, country: Country): void {
    CardFactory.Instance.setCountry(cell.find('sprite_country'), country.pic);
    setLabel(cell.find('label_name'), country.name);
    setLabel(cell.find('signed/label_num'), country.signNum);
    setShown(cell.find('sprite_choose'), country === this.currChooseCountryData);
    this.onClickNode(cell, () => {
      if (country === this.currChooseCountryData) return;
      this.currChooseCountryData = country;
      for (const other of cell.parent!.children) setShown(other.find('sprite_choose'), other === cell);
    });
  }

  private clickSign(): void {
    if (!this.currChooseCountryData) return toast('text01162');
    Network.Instance.send(
      Actions.WorldCupSignUp,
      ({ data }) => {
        toast('text00773');
        core.message.dispatchEvent(Events.Event_TipsPushInfoHasInit);
        showGranted(data.reward, { refetch: this.whileOpen(this.refresh) });
      },
      this.currChooseCountryData.countryId,
    );
  }

  private refresh(): void {
    const take = this.whileOpen(({ data }: { data: SignUpInfo }) => {
      this.rounds = data.roundList;
      this.chooseRound(this.currRoundData.round);
    });
    Network.Instance.send(Actions.WorldMatchGetSignUpInfo, take, this.args[1].matchId);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'worldcup-sign:prefab_worldcup_sign': WorldCupSign['args'];
  }
}
registerComponent('WorldCupSign', WorldCupSign);
