import { placeCostCard, updateUpStarCost } from '../../common/growth/costSlots';
import { celebrateStarUp, confirmStarUp, showStarButton } from '../../common/growth/starUp';
import { TabHost } from '../../common/screen/TabHost';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { priceColor } from '../../common/shop/prices';
import { toast } from '../../common/tips/toast';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { setPressable } from '../../core/view/widgets';
import { registerComponent } from '../../engine/scene/registry';
import type { CoachDetailRecord, CoachRecord } from '../../model/records/squad/CoachRecord';
import { GameModule } from '../../names/GameModule';
import { Actions, Network } from '../../net/Network';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { CoachModel } from './CoachModel';
import { showCoachProfile } from './coachProfile';

/** A coach of the catalogue. */
type NpcInfo = Pick<CoachRecord, 'coachId' | 'quality' | 'star'>;

function levelButtonText({ lv, maxLv, targetUpLv, upLvLimit }: CoachDetailRecord): string {
  if (upLvLimit != null) return getText('text00495');
  if (targetUpLv - lv > 1) return getText('text00497', targetUpLv - lv);
  return getText(lv === maxLv ? 'text00232' : 'text00486');
}

/** All about a coach. One of the user's own gains levels and stars here. */
export class CoachDetail extends WindowDialog {
  declare args: [id: number, refreshRoot?: (() => void) | null, npcInfo?: NpcInfo | null];
  model!: CoachModel;
  private tabs!: TabHost<'btnLv' | 'btnStar'>;

  /** For the reset window, as `updateTotal` is. */
  get info(): CoachDetailRecord {
    return this.model.info;
  }

  readonly updateTotal = (done?: () => void): void =>
    this.model.updateInfo(() => {
      if (!this.markClose) this.updateUI();
      done?.();
    });

  /** The material list calls it after each change. */
  updateUpStarBtn(): void {
    const { choice, info } = this.model;
    showStarButton(this.getNode('window/upStar/btn/btn_upStar')!, info, choice.isComplete);
    if (choice.needs.length)
      updateUpStarCost(this.getNode('window/upStar/cost1')!, choice.getTargetCostSelectedNum(0), choice.needs[0]);
  }

  override handleClose(): void {
    const [, refreshRoot] = this.args;
    refreshRoot?.();
    super.handleClose();
  }

  protected onOpen(): void {
    const [id, , npcInfo] = this.args;
    if (npcInfo) return this.preview(npcInfo);
    const onEnter = () => this.setRedTip();
    this.model = new CoachModel(id);
    this.tabs = new TabHost(this, 'window', {
      btnLv: { page: 'window/upLevel', onEnter },
      btnStar: { page: 'window/upStar', onEnter },
    });
    this.tabs.select('btnLv');
    this.updateTotal();
  }

  private preview({ coachId, quality, star }: NpcInfo): void {
    for (const part of ['upLevel', 'upStar', 'btnLv', 'btnStar']) this.setShown(`window/${part}`, false);
    this.setShown('window/preview', true);
    const show = this.whileOpen(showCoachProfile);
    Network.Instance.send(Actions.CoachGetNpcInfo, ({ data }) => show(this, data), coachId, quality, star);
  }

  private updateUI(): void {
    showCoachProfile(this, this.info);
    this.setUpLv();
    this.setUpStar();
    this.setRedTip();
  }

  private setRedTip(): void {
    const { tabs, info, model } = this;
    if (!info) return;
    tabs.setDot('btnLv', tabs.current !== 'btnLv' && info.coachGroupIndex >= 0 && model.canUpLv);
    tabs.setDot('btnStar', tabs.current !== 'btnStar' && !!info.canUpStar);
  }

  private setUpLv(): void {
    const {
      lv,
      maxLv,
      targetUpLv,
      upLvLimit,
      upLvLimitStar,
      upLvCost: [cost],
    } = this.info;
    const page = this.getNode('window/upLevel')!;
    const waitsForStars = upLvLimitStar != null;

    this.setLabel(page.find('starTip'), waitsForStars && lv !== maxLv ? getText('text00499', upLvLimitStar) : '');
    this.setLabel(page.find('label_tip'), upLvLimit == null ? '' : getText('text00496', upLvLimit));
    this.setShown(page.find('cost'), !!cost && !waitsForStars);
    if (cost)
      this.setRichText(page.find('cost/richText_num'), getText('text00498', priceColor(cost), cost.pic, cost.num));

    this.setLabel(page.find('btnUpLv/txt'), levelButtonText(this.info));
    setPressable(page.find('btnUpLv'), upLvLimit == null && targetUpLv > lv);
    this.onClickNode(page.find('btnUpLv'), this.callUpLv);
    this.onClickNode(page.find('btnRebuild'), this.callReset);
  }

  private setUpStar(): void {
    const {
      sp,
      name,
      pic,
      coachId,
      upStarCost: [cost],
    } = this.info;
    const slot = this.getNode('window/upStar/cost1')!;
    slot.active = !!cost;
    this.updateUpStarBtn();
    if (!cost) return;
    const card = CardFactory.Instance.createCommonRoleCard({ ...cost, sp, name, pic, coachId }, false, true);
    const pick = () => void gcore.uiMgr.openUI('prefab_upStarList', GameModule.CoachPlayer, null, this);
    placeCostCard(this, slot, card, pick);
    this.onClickNode('window/upStar/btn/btn_upStar', this.callUpStar);
  }

  private callUpLv(): void {
    if (this.model.isLacking) void gcore.uiMgr.openCommUI('item/prefab_itemDetail', null, this.info.upLvCost[0]);
    else this.model.upLv(this.updateTotal);
  }

  private callUpStar(): void {
    const { info, model } = this;
    confirmStarUp(info, model.needTip, () =>
      model.upStar(result => {
        celebrateStarUp(result, info);
        gcore.uiMgr.showDropReward(result.reward, undefined, true);
        this.updateTotal();
      }),
    );
  }

  private callReset(): void {
    if (this.info.lv === 1) return toast('text00500');
    void gcore.uiMgr.openUI(
      'rebuild/prefab_rebuildWindow',
      GameModule.Role,
      null,
      this,
      () => this.updateTotal(),
      true,
    );
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'coachplayer:prefab_coachDetail': CoachDetail['args'];
  }
}
registerComponent('CoachDetail', CoachDetail);
