import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { registerComponent } from '../../../engine/scene/registry';
import { AttrConst } from '../../../model/const/display/AttrConst';
import { GameConst } from '../../../model/const/GameConst';
import { triggerGuide } from '../../../model/guideEvents';
import { branchGuide } from '../../../model/guides';
import type { LegendRecord, RefineResult } from '../../../model/records/squad/LegendRecord';
import { Events } from '../../../names/Events';
import { GameModule } from '../../../names/GameModule';
import type { Attrs } from '../../../names/squad/attrs';
import { LEGEND_ATTRS } from '../../../names/squad/legend';
import { ReplyState } from '../../../net/connection/Reply';
import { Actions, Network } from '../../../net/Network';
import { playResultHead, slideIn } from '../../growth/resultMotion';
import { WindowDialog } from '../../screen/WindowDialog';
import { plainPicture } from '../jersey';

export enum Celebration {
  coronation = 1,
  breakThrough = 2,
}

const SLIDE_SECONDS = 0.15;
const LINE_DELAY = 0.1;
const CLOSABLE_AFTER = 0.2;
const FROM_THE_LEFT = { x: -750 };

/** Celebrates a jersey's coronation, which it asks the server for, or the end of a round of refining. */
export class ClothChuanQiBreak extends WindowDialog {
  declare args:
    | [mode: Celebration.coronation, pic: string, skillId: number, onCrowned: () => void]
    | [
        mode: Celebration.breakThrough,
        pic: unknown,
        id: unknown,
        done: unknown,
        result: RefineResult,
        before: LegendRecord,
      ];

  protected override readonly settings = { closers: [] };

  override handleClose(): void {
    const isGuideDue = !branchGuide.checkGuideDown(GameConst.guide_branch_chuanqiqiuyijiamian);
    if (this.args[0] === Celebration.coronation && isGuideDue) triggerGuide(Events.Event_Guide_Trigger_ChuanQiQiuYi);
    super.handleClose();
  }

  protected onOpen(): void {
    const { args } = this;
    if (args[0] === Celebration.coronation) this.crown(args[1], args[2], args[3]);
    else this.showBreak(args[4], args[5]);
  }

  private crown(pic: string, skillId: number, onCrowned: () => void): void {
    this.setShown('top', false);
    const crowned = ({ state, data }: { state: number; data: { refineAttr: Attrs; msg?: string } }) => {
      if (state !== ReplyState.Success) this.giveUp(data.msg);
      else if (!this.markClose) this.showCoronation(pic, data.refineAttr);
      // After a refusal, too: the jersey may have been crowned by an earlier request, whose answer was lost.
      onCrowned();
    };
    Network.Instance.safeSendWithDirectCallback(Actions.MemberLegendCoronation, crowned, skillId);
  }

  /** The mask is its only way out, and takes taps only after the entrance. */
  private giveUp(reason?: string): void {
    if (reason) gcore.uiMgr.toast(reason);
    gcore.uiMgr.closeDialog(this);
  }

  private showCoronation(pic: string, attrs: Attrs): void {
    const half = LEGEND_ATTRS.length / 2;
    for (const [k, key] of LEGEND_ATTRS.entries()) {
      const place = this.getNode(`jiamian/content/line${(k % half) + 1}/${k < half ? 'left' : 'right'}`)!;
      this.setSpriteNode(place.find('icon'), `textures/sprite_attr_${key}`, GameModule.CoachCommon);
      this.setLabel(place.find('txtName'), AttrConst.getAttrConst(key).tag);
      this.setLabel(place.find('txtNum'), getText('text00368', attrs[key]));
    }
    this.enter('jiamian', plainPicture(pic));
  }

  private showBreak({ branch, round, maxAttr }: RefineResult, before: LegendRecord): void {
    const changes = { line1: [before.round, round], line2: [before.maxAttr, maxAttr] };
    for (const [line, [old, now]] of Object.entries(changes)) {
      this.setLabel(`break/content/${line}/txtOldNum`, old);
      this.setLabel(`break/content/${line}/txtNewNum`, now);
      this.setShown(`break/content/${line}`, old !== now);
    }
    this.setLabel('break/label_title', getText('text18517', branch!.name));
    this.setRichText('break/fenzhi/rich_txt', `<b>${branch!.intro}</b>`);
    slideIn(this, this.getNode('break/fenzhi'), { y: -500 }, SLIDE_SECONDS);
    this.enter('break', `texture/cqnumber/sprite_${branch!.pic.split('_').slice(1, 3).join('_')}`);
  }

  private enter(page: 'jiamian' | 'break', jersey: string): void {
    for (const path of ['top', page]) this.setShown(path, true);
    this.setSpriteNode('top/sprite_cloth', jersey, GameModule.Common, false);
    playResultHead(this, this.getNode(`title/${page}`), this.getNode('top/sprite_cloth'));
    for (const [k, line] of this.getNode(`${page}/content`)!.children.entries())
      if (line.active) slideIn(this, line, FROM_THE_LEFT, SLIDE_SECONDS, LINE_DELAY * (k + 1));
    this.delayTask(() => this.closeOn('mask'), CLOSABLE_AFTER);
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'common:role/clothchuanqi/prefab_clothupbreak': ClothChuanQiBreak['args'];
  }
}
registerComponent('ClothChuanQiBreak', ClothChuanQiBreak);
