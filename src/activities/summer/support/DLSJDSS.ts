import { padEdges } from '../../../common/screen/padEdges';
import { askThen } from '../../../common/tips/askThen';
import { toast } from '../../../common/tips/toast';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { Tool } from '../../../core/util/Tool';
import { setPressable } from '../../../core/view/widgets';
import { escapeText } from '../../../engine/draw/richtext/escapeText';
import { Sprite } from '../../../engine/draw/sprite/Sprite';
import { registerComponent } from '../../../engine/scene/registry';
import { ActivityId } from '../../../names/activities/ActivityId';
import { FocusResult } from '../../../names/activities/summer';
import { type ActivitySettings, ActivityWindow } from '../../frame/ActivityWindow';
import type { SupportInfo } from '../records';
import { FULL_SCREEN, openSummerView } from '../screens';
import { DLSJDSSDialog } from './DLSJDSSDialog';
import { showSides } from './sides';

const MATCH = 'match/teams';
const BUTTONS = { host: 'match/btn_support_left', guest: 'match/btn_support_right' };

const isOpen = ({ cd, myResult }: SupportInfo) => cd !== 0 && !myResult;
const startedText = ({ result }: SupportInfo) =>
  getText(result ? 'text01161' : 'prefab.prefab_guess_caipiao.label_btn692');

/** The day's focus match, one side of which the player may back, over a chat room. */
export class DLSJDSS extends ActivityWindow<SupportInfo> {
  protected readonly settings: ActivitySettings = { ...FULL_SCREEN, id: ActivityId.DLS_JDSS };
  private chat!: DLSJDSSDialog;

  protected onOpen(): void {
    padEdges(this.node);
    this.chat = new DLSJDSSDialog(this, this.getNode('dialog')!);
    for (const side of ['host', 'guest'] as const) this.onClickNode(BUTTONS[side], () => this.support(side));
    this.onClickNode('match/btn_tip', () => openSummerView('jdss/prefab_dls_jdss_tip'));
    this.onClickNode('match/btn_record', () => openSummerView('jdss/prefab_dls_jdss_record', this.info?.recordList));
  }

  protected override onLeave(): void {
    this.chat.leave();
  }

  protected draw(info: SupportInfo): void {
    this.setShown(MATCH, !!info.id);
    this.setShown('match/wait', !info.id);
    for (const button of Object.values(BUTTONS)) {
      setPressable(this.getNode(button), !!info.id);
      this.findComponent(button, Sprite)!.gray = !info.id || !isOpen(info);
    }
    if (info.id) this.showMatch(info);
  }

  protected override hasTip(info: SupportInfo): boolean | undefined {
    return info.id ? isOpen(info) : undefined;
  }

  private showMatch(info: SupportInfo): void {
    const { cd, matchTime, reward, winSupportRate, loseSupportRate } = info;
    showSides(this, this.getNode(MATCH)!, info);
    this.setLabel(`${MATCH}/label_time`, cd > 0 ? getText('text01884', Tool.ms2ymdhm(matchTime)) : startedText(info));
    this.setLabel(`${MATCH}/reward/label_num`, `x${reward[0]?.num ?? 0}`);
    this.setLabel(`${MATCH}/label_left`, getText('text00013', winSupportRate));
    this.setLabel(`${MATCH}/label_right`, getText('text00013', loseSupportRate));
    const bar = this.findComponent(`${MATCH}/hostBar`, Sprite);
    if (bar) bar.fillRange = loseSupportRate === 0 ? 1 : winSupportRate / 100;
  }

  private support(side: keyof typeof BUTTONS): void {
    const info = this.info!;
    if (info.myResult) toast('text01885');
    else if (info.cd === 0) gcore.uiMgr.toast(startedText(info));
    else askThen(getText('text01886', escapeText(info[side])), () => this.claim(FocusResult[side]));
  }
}
registerComponent('DLSJDSS', DLSJDSS);
