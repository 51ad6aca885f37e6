import { Tween } from '../../../engine/motion/tween/Tween';
import { registerComponent } from '../../../engine/scene/registry';
import { EditBox } from '../../../engine/widgets/EditBox';
import { type AbnormalReport, Requester } from '../http/BXRequester';
import { identity, readJson } from '../identity';
import { BXListView } from '../lists/BXListView';
import { KitDialog } from './KitDialog';

/** What the game knows of the player who reports. */
export interface CpParams
  extends Pick<AbnormalReport, 'phone' | 'ext' | 'roleName' | 'vipLevel' | 'deviceInfo' | 'uid' | 'sdkLog'> {
  serverId?: string | number;
}

const FORM = 'gameContainer/Background';
const NOTICE = 'generalSolution';
const TURN_TIME = 0.5;

/** A problem's code is its place here, counted from 1. */
const PROBLEMS = [
  '黑屏（游戏中无画面）',
  '花屏（游戏画面色块异常）',
  '卡顿（画面有延迟，操作延迟等）',
  '闪退（游戏中突然退出）',
  '加载中（登录不上）',
  '卡死（画面禁止、操作无响应）',
  '掉线（频繁断线重连）',
  '其他（可以描述具体活动等）',
];

/** A form for a problem with the game. Before it is sent, the player reads what helps in most cases. */
export class BXAbnormalReportDialog extends KitDialog {
  private abnormalType = 1;

  override onCreate(): void {
    this.field('phoneEdit').text = this.options.cpParams?.phone ?? '';
    this.choose(0);
    const rows = PROBLEMS.map(title => ({ title }));
    this.findComponent(`${FORM}/dropDown/List`, BXListView)!.createList(rows, (_row, position) => {
      this.choose(position);
      this.comboboxClicked();
    });
    this.onClickNode(`${FORM}/comboBox`, this.comboboxClicked);
    this.onClickNode(`${FORM}/CloseBtn`, this.closeDialog);
    this.onClickNode(`${FORM}/ConfirmBtn`, this.confirm);
    this.onClickNode(`${NOTICE}/Background/ConfirmBtn`, () => void this.abnormalReport());
  }

  private field(name: string): EditBox {
    return this.findComponent(`${FORM}/${name}`, EditBox)!;
  }

  private choose(position: number): void {
    this.abnormalType = position + 1;
    this.setLabel(`${FORM}/comboBox/comboLabel`, PROBLEMS[position]!);
  }

  private comboboxClicked(): void {
    const box = this.getNode(`${FORM}/dropDown`)!;
    box.active = !box.active;
    const turn = new Tween(this.getNode(`${FORM}/comboBox/triangle`)!);
    this.addTween(turn.to(TURN_TIME, { angle: box.active ? -90 : 0 }, { easing: 'cubicOut' }).start());
  }

  private confirm(): void {
    if (!this.field('contentNode').text.trim()) return this.options.failCallback?.('Content is Empty');
    this.setShown('gameContainer', false);
    this.setShown(NOTICE, true);
  }

  private async abnormalReport(): Promise<void> {
    const { cpParams: { serverId = '', ...player } = {}, onReported, failCallback, closeCallback } = this.options;
    const report = {
      ...player,
      pid: String(identity.pid),
      gid: String(identity.gid),
      abnormalType: this.abnormalType,
      content: this.field('contentNode').text,
      phone: this.field('phoneEdit').text,
      ext: JSON.stringify({ ...readJson<object>(player.ext ?? ''), serverId }),
    };
    this.close();
    try {
      await Requester.reportAbnormal(report);
    } catch (error) {
      return failCallback?.((error as Error).message);
    }
    onReported?.();
    closeCallback?.();
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'bxdialogsdk:prefab/AbnormalReportDialog': BXAbnormalReportDialog['args'];
  }
}
registerComponent('BXAbnormalReportDialog', BXAbnormalReportDialog);
