import { fillSlots } from '../../common/claim/fillSlots';
import { GotoUtil } from '../../common/goto/GotoUtil';
import { RecordList } from '../../common/screen/RecordList';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { askThen } from '../../common/tips/askThen';
import { toast } from '../../common/tips/toast';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import { setLabel, setShown } from '../../core/view/widgets';
import { escapeText } from '../../engine/draw/richtext/escapeText';
import { platform } from '../../engine/platform/current';
import type { Node } from '../../engine/scene/Node';
import type { RewardRecord } from '../../model/records/RewardRecord';
import type { ActivityId } from '../../names/activities/ActivityId';
import { Actions, Network } from '../../net/Network';
import { CardFactory } from '../../widgets/cards/CardFactory';
import type { Receiver } from './records';

/** What is given, and where the receivers are asked for. */
export interface Present {
  id: ActivityId;
  param: string | number;
  /** The gift itself first. */
  rewards: RewardRecord[];
  /** Takes the receiver's name and the gift's. */
  question: string;
}

/** Who can still be given it first; then who is there, then who was there last. */
const byNearness = (a: Receiver, b: Receiver): number =>
  Number(a.hasAvatar) - Number(b.hasAvatar) || b.onlineState - a.onlineState || b.lastLoginTime - a.lastLoginTime;

/** Lets the player choose who gets a gift, asks once more, and sends it. */
export abstract class ReceiverChoice extends WindowDialog {
  protected override readonly settings = { grows: true };
  protected abstract readonly cell: string;
  private friendList: Receiver[] = [];
  private receivers!: RecordList<Receiver>;
  private chosen?: Receiver;

  override onCreate(): void {
    const { id, param } = this.present;
    const take = ({ data }: { data: unknown }) => {
      this.friendList = (data as { friendList?: Receiver[] | null }).friendList ?? [];
      super.onCreate();
    };
    Network.Instance.ask(Actions.ActivityGetPlayerList, this.whileOpen(take), () => this.close(), id, param);
  }

  protected abstract get present(): Present;

  protected onOpen(): void {
    this.receivers = new RecordList(this, 'window/tableview', this.cell, (row, receiver) =>
      this.fillReceiver(row, receiver),
    );
    this.receivers.show([...this.friendList].sort(byNearness));
    fillSlots(this.getNode('window/rewards'), this.present.rewards);
    this.showButton(this.getNode('window/btn_buy/label_btn'));
    this.onClickNode('window/btn_buy', this.confirm);
  }

  protected abstract showButton(label: Node | undefined): void;

  protected abstract send(playerId: string, onSent: () => void): void;

  private fillReceiver(row: Node, receiver: Receiver): void {
    const { playerId, playerName, lv, avatar, hasAvatar, onlineState, lastLoginTime } = receiver;
    setLabel(row.find('label_name'), getText('text00324', playerName, lv));
    CardFactory.Instance.setAvatarHead(row.find('head/view/pic')!, avatar);
    setShown(row.find('label_get'), hasAvatar);
    setShown(row.find('choose'), !hasAvatar);
    setShown(row.find('choose/sprite_tick'), receiver === this.chosen);
    setShown(row.find('label_online'), onlineState === 1);
    setShown(row.find('offline'), onlineState !== 1);
    setLabel(row.find('offline/label_offline'), Tool.ms2DHM(Math.max(0, platform().clock.now() - lastLoginTime)));
    this.onClickNode(row.find('head'), () => GotoUtil.Instance.gotoPlayerDetail(playerId));
    this.onClickNode(row.find('choose'), () => {
      this.chosen = receiver;
      this.receivers.show(this.receivers.records);
    });
  }

  private confirm(): void {
    const { chosen } = this;
    if (!chosen) return toast('text00325');
    const { question, rewards } = this.present;
    const onSent = () => {
      toast('text00326');
      if (!this.markClose) this.handleClose();
    };
    askThen(getText(question, escapeText(chosen.playerName), rewards[0]?.name), () =>
      this.send(chosen.playerId, onSent),
    );
  }
}
