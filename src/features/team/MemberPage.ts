import { commonCells, RecordList } from '../../common/screen/RecordList';
import { toast } from '../../common/tips/toast';
import { CommonUtil } from '../../common/ui/CommonUtil';
import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { StringUtil } from '../../core/util/texts/StringUtil';
import type { BaseView } from '../../core/view/BaseView';
import { setPressable } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Node } from '../../engine/scene/Node';
import type { CardRecord } from '../../model/records/squad/CardRecord';
import type { TeamInfo } from '../../model/records/TeamInfo';
import { User } from '../../model/User';
import { GameModule } from '../../names/GameModule';
import { Actions, Network } from '../../net/Network';
import { SdkManager } from '../../platform/sdk/SdkManager';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { openAgreement } from './settings/agreements';

const FORWARDS = 4;
const POSITIONS = [0, 1, 2, 3, FORWARDS];

/** Whether the level's cap can be broken. */
function breakState({ playerLv, nextBreakLv, playerMaxLv, nextBreakCost: [cost] }: TeamInfo) {
  if (!cost) return 'noneLeft';
  if (playerLv < nextBreakLv || nextBreakLv === playerMaxLv) return 'notDue';
  return cost.currNum >= cost.num ? 'ready' : 'short';
}

/** The profile's first page: the club's level with its cap, and its players by position. */
export class MemberPage {
  private info?: TeamInfo;
  private position = FORWARDS;
  private readonly ui: Node;
  private readonly players: RecordList<CardRecord>;

  constructor(private readonly view: BaseView) {
    const ui = view.getNode('board/member')!;
    this.ui = ui;
    this.players = new RecordList(view, 'board/member/players', commonCells.player, (card, record) =>
      CardFactory.Instance.setCommonRoleCard(card, record, true, true, true, true),
    );
    for (const position of POSITIONS)
      CommonUtil.onClick(ui.find(`toggles/toggle${position + 1}`), () => this.updateTeam(position));
    view.onClickNode(ui.find('btn_upgrade'), () => this.clickUpgrade());
    view.onClickNode(ui.find('btn_copy'), () => void copyIdentity());
    view.setShown(ui.find('userInfo'), [Platform.Wechat, Platform.Ali].includes(Config.Instance.platform));
    view.onClickNode(ui.find('userInfo/btn_user'), () => openAgreement('terms'));
    view.onClickNode(ui.find('userInfo/btn_private'), () => openAgreement('privacy'));
    this.updateContent();
    this.updateIpLocation();
  }

  private updateContent(): void {
    Network.Instance.send(
      Actions.TeamInfo,
      this.view.whileOpen(({ data }) => {
        this.info = data;
        this.showClub(data);
        this.showBreak(data);
        this.updateTeam(this.position);
      }),
    );
  }

  private showClub({
    playerId,
    playerLv,
    playerMaxLv,
    playerExp,
    nextLvExp,
    matchLv,
    playerBattlePoint,
  }: TeamInfo): void {
    const { view, ui } = this;
    const isAtTop = playerLv === playerMaxLv;
    view.setShown(ui.find('sprite_match'), matchLv > 0);
    if (matchLv > 0)
      view.setSpriteNode(ui.find('sprite_match'), `textures/sprite_match_${matchLv}/spriteFrame`, GameModule.Team);
    view.setLabel(ui.find('label_id'), playerId);
    view.setLabel(ui.find('label_lv'), getText('text00011', playerLv));
    view.setLabel('stage/power/label_power', playerBattlePoint);
    view.setLabel(
      ui.find('exp/label_progress'),
      isAtTop ? getText('text00232') : getText('text00217', playerExp, nextLvExp),
    );
    ui.find('exp/sprite_progress')!.get(Sprite)!.fillRange = isAtTop ? 1 : Math.min(1, playerExp / nextLvExp);
  }

  private showBreak(info: TeamInfo): void {
    const { view, ui } = this;
    const state = breakState(info);
    const isDue = state === 'ready' || state === 'short';
    const button = ui.find('btn_upgrade')!;
    const text = isDue
      ? getText('text01066')
      : state === 'notDue'
        ? getText('text01065', info.nextBreakLv)
        : getText('text01067');
    view.setLabel(button.find('txt'), info.playerLv === info.playerMaxLv ? getText('text00232') : text);
    setPressable(button, state !== 'noneLeft');
    button.get(Sprite)!.gray = !isDue;
    const [cost] = info.nextBreakCost;
    view.setShown(ui.find('cost'), cost !== undefined);
    if (!cost) return;
    view.setRichText(
      ui.find('cost/rich_cost'),
      getText(cost.currNum >= cost.num ? 'text01070' : 'text01071', cost.num),
    );
    view.setSpriteNode(ui.find('cost/sprite_res'), `texture/res/sprite_${cost.pic}/spriteFrame`, GameModule.Common);
  }

  private clickUpgrade(): void {
    const { info } = this;
    const { uiMgr } = gcore;
    const broken = this.view.whileOpen(({ data }: { data: { currMaxLv: number } }) => {
      this.updateContent();
      void uiMgr.openCommUI('prefab_teamBreak_popWindow', null, data.currMaxLv);
    });
    switch (info && breakState(info)) {
      case 'notDue':
        return toast('text01068');
      case 'short':
        void uiMgr.openCommUI('item/prefab_itemDetail', null, info!.nextBreakCost[0]);
        return toast('text01069');
      case 'ready':
        return Network.Instance.send(Actions.BreakLv, broken);
    }
  }

  private updateTeam(position: number): void {
    const toggles = this.ui.find('toggles')!;
    this.position = position;
    CommonUtil.showClickState(toggles, toggles.find(`toggle${position + 1}`));
    this.players.showFromStart(this.info?.memberList.filter(({ memberType }) => memberType === position) ?? []);
  }

  private updateIpLocation(): void {
    const user = User.Instance;
    const show = this.view.whileOpen((place?: string) =>
      this.view.setLabel(this.ui.find('label_location'), `IP归属地：${place || '未知'}`),
    );
    SdkManager.Instance.getLoactionAuth(isAllowed => {
      if (!isAllowed) show();
      else if (user.location) show(user.location);
      else void user.getIpLocation(user.ip, show);
    });
  }
}

async function copyIdentity(): Promise<void> {
  if (await StringUtil.copyTextToClipboard(SdkManager.Instance.getPlayerCopyParam())) toast('text01063');
}
