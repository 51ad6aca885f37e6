import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { Logger } from '../../core/log/Logger';
import { getText } from '../../core/text/LanguageMgr';
import { setPressable } from '../../core/view/widgets';
import { triggerGuide, triggerStep } from '../../model/guideEvents';
import { mainGuide } from '../../model/guides';
import type { OwnCardDetail } from '../../model/records/squad/GrowthRecord';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import { CAN_LEVEL_UP } from '../../names/guide/tutorial';
import { MusicRes } from '../../names/MusicRes';
import { Actions, Network } from '../../net/Network';
import { showsNew } from '../screen/secondTap';
import { toast } from '../tips/toast';
import { CommonUtil } from '../ui/CommonUtil';
import type { CardFace } from './CardFace';
import type { CardHost } from './CardHost';
import { type LevelStep, levelStep } from './levelStep';

const PAGE = 'window/upLevel';
const CAMPAIGN_MATERIAL = 10;
/** After this task, a lack of material starts a tutorial. */
const LAST_GUIDED_TASK = 4004;
const [REFUSED, DONE] = [0, 1];

const playRise = () => core.audioMgr.playEffect(MusicRes.RoleLvUp, GameModule.Music);

/** One button that levels a card up, breaks his cap, or leads to what he lacks for that. */
export class LevelPanel {
  /** A starter can gain a level. */
  needLeveRedTip = false;
  private action?: LevelStep['action'];

  private readonly actions: Record<LevelStep['action'], (card: OwnCardDetail) => void> = {
    levelUp: card => this.levelUp(card),
    break: card => this.breakCap(card),
    material: card => this.openCostDetail(card),
    league: () => this.gotoMatch(),
    log: () => Logger.info('升级特殊情况需处理'),
    none: () => {},
  };

  constructor(
    private readonly host: CardHost,
    private readonly face: CardFace,
  ) {}

  setUpLv(card: OwnCardDetail): void {
    const { host } = this;
    const { action, caption, cost, leagueTip } = levelStep(card);
    // The second of two quick taps for a level pays for nothing else that the button offers next.
    if (this.action && this.action !== action) showsNew();
    this.action = action;
    mainGuide.addGuideFunc(CAN_LEVEL_UP, () => action === 'levelUp');
    this.needLeveRedTip = action === 'levelUp' && card.group === 1;
    host.setLabel(`${PAGE}/label_level`, getText('text00348', getText('text00217', card.memberLv, card.nextBreakLv)));
    host.setLabel(`${PAGE}/btn_upLevel/txt`, caption);
    host.setShown(`${PAGE}/sprite_cost`, !!cost);
    host.setRichText(`${PAGE}/rich_cost`, cost ?? '');
    host.setLabel(`${PAGE}/label_tip`, leagueTip ?? '');
    setPressable(host.getNode(`${PAGE}/btn_upLevel`), action !== 'none');
    host.onClickNode(`${PAGE}/btn_upLevel`, () => {
      this.actions[action](card);
      triggerStep(Events.Event_Guide_Trigger_CommonRoleDetail_ClickUpgrade);
    });
    host.setShown(`${PAGE}/btn_rebuild`, User.Instance.isFuncOpen(FuncId.ReBuild));
    host.onClickNode(`${PAGE}/btn_rebuild`, () => this.rebuild(card));
  }

  private readonly refetch = (): void => this.host.updateMemberInfo(null, true);

  /** Tutorials wait for the reply, whatever it says. */
  private levelUp({ playerMemberId, targetUpLv }: OwnCardDetail): void {
    Network.Instance.sendWithDirectCallback(
      Actions.MemberUpLv,
      ({ state, data }) => {
        if (state === DONE) playRise();
        this.refetch();
        triggerGuide(Events.Event_Guide_Trigger_CommonRoleDetail_FinishUpGrade);
        core.message.dispatchEvent(Events.Event_FinishMemberUpLv);
        if (state === REFUSED && data.msg) gcore.uiMgr.toast(data.msg);
      },
      playerMemberId,
      targetUpLv,
    );
  }

  private breakCap(before: OwnCardDetail): void {
    Network.Instance.send(
      Actions.MemberBreakLv,
      ({ data }) => {
        playRise();
        this.host.updateMemberInfo(() => this.face.celebrateSkills(before), true);
        void gcore.uiMgr.openCommUI('prefab_roleBreak_popWindow', null, data.maxLv, data.skillLv);
      },
      before.playerMemberId,
    );
  }

  private openCostDetail(card: OwnCardDetail): void {
    const [material] = card.memberLv === card.nextBreakLv ? card.nextBreakLvCost : card.upNextLvCost;
    const [, playerMemberId, , , , roleTag] = this.host.args;
    const wayBack = { roleTag, playerMemberId };
    const isFromCampaign = material?.dropType === CAMPAIGN_MATERIAL;
    if (User.Instance.getTaskId() > LAST_GUIDED_TASK)
      triggerStep(isFromCampaign ? Events.Event_Guide_Trigger_Swap : Events.Event_Guide_Trigger_ExpDontEnough);
    if (isFromCampaign)
      void gcore.uiMgr.openCommUI('item/prefab_itemBreakDetail', null, material, wayBack, this.refetch);
    else void gcore.uiMgr.openCommUI('item/prefab_itemDetail', null, material, wayBack);
  }

  private gotoMatch(): void {
    CommonUtil.clickFuncBtn(FuncId.League, () => {
      void gcore.uiMgr.openPanel('match', GameModule.Match);
      this.host.handleClose();
    });
  }

  private rebuild({ memberLv }: OwnCardDetail): void {
    if (memberLv === 1) return toast('text00500');
    const onClosed = () => {
      // The cards that his stars took may have come back.
      this.host.source.hasupstarInfo = false;
      this.refetch();
    };
    void gcore.uiMgr.openUI('rebuild/prefab_rebuildWindow', GameModule.Role, null, this.host, onClosed);
  }
}
