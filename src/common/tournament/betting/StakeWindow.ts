import { getText } from '../../../core/text/LanguageMgr';
import { LayerName } from '../../../core/view/Layer';
import { setRichText } from '../../../core/view/widgets';
import { escapeText } from '../../../engine/draw/richtext/escapeText';
import { EditBox } from '../../../engine/widgets/EditBox';
import type { TournamentTeam } from '../../../model/records/competitions/tournament';
import { toast } from '../../tips/toast';
import { SubWindow } from '../SubWindow';
import { nameOf } from '../teams';

const STEP = 100;
/** A higher stake is to be typed. */
const MOST_BY_BUTTON = 1000;

/** What is to be staked on. */
export interface StakeOffer {
  team: TournamentTeam;
  ticketNum: number;
  /** Sends the stake, and calls back when it has been taken. */
  send(stake: number, done: () => void): void;
}

/** Lets the user set a stake on one side. */
export class StakeWindow extends SubWindow {
  protected readonly layer = LayerName.Window;
  private offer!: StakeOffer;
  private supportNum = 0;

  open(offer: StakeOffer): void {
    const { team, ticketNum } = offer;
    this.offer = offer;
    this.init(() => {
      const question = getText('text00994', escapeText(nameOf(team)), escapeText(team.serverName));
      this.ui.active = true;
      setRichText(this.ui.find('window/rich_content'), question);
      this.setLabel('window/label_leftnum', getText('text00303', ticketNum));
      this.setStake(0);
    });
  }

  protected override build(): void {
    super.build();
    this.onClick('window/peilv/btn_reduce', () => this.setStake(this.supportNum - STEP));
    this.onClick('window/peilv/btn_add', () => this.setStake(Math.min(MOST_BY_BUTTON, this.supportNum + STEP)));
    this.onClick('window/peilv/btn_all', () => this.setStake(MOST_BY_BUTTON));
    this.input.events.on('ended', text => this.setStake(Number.parseInt(text, 10) || 0));
  }

  protected clickOk(): void {
    if (this.supportNum === 0) return toast('text00995');
    this.offer.send(this.supportNum, () => {
      this.hide();
      toast('text00727');
    });
  }

  private get input(): EditBox {
    return this.ui.find('window/peilv/input')!.get(EditBox)!;
  }

  private setStake(wanted: number): void {
    const { ticketNum } = this.offer;
    const stake = Math.max(0, Math.min(wanted, ticketNum));
    this.supportNum = stake;
    this.input.text = String(stake);
    this.setPicture('window/peilv/btn_reduce/sprite_btn', `jingcai/sprite_reduce${stake > 0 ? '' : '_gray'}`);
    this.setPicture('window/peilv/btn_add/sprite_btn', `jingcai/sprite_add${stake < ticketNum ? '' : '_gray'}`);
  }
}
