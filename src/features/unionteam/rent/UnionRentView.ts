import { CardMode } from '../../../common/roledetail/CardSource';
import { padEdges } from '../../../common/screen/padEdges';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { core } from '../../../core/core';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { setLabel, setPressable, setShown } from '../../../core/view/widgets';
import type { Prefab } from '../../../engine/prefab/Prefab';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import { positionName } from '../../../model/const/display/positionName';
import { triggerGuide } from '../../../model/guideEvents';
import { isUser } from '../../../model/isUser';
import { ColorAuto } from '../../../names/ColorAuto';
import { Events } from '../../../names/Events';
import { GameModule } from '../../../names/GameModule';
import { MemberPosType } from '../../../names/squad/member';
import { Actions, Network } from '../../../net/Network';
import { CardFactory } from '../../../widgets/cards/CardFactory';
import type { ClubHome } from '../home/UnionClubCtrl';
import { openClubView } from '../parts';
import type { RentEntry, RentInfo } from '../records';

const LINES = [
  MemberPosType.qianfeng,
  MemberPosType.qianyao,
  MemberPosType.houyao,
  MemberPosType.houwei,
  MemberPosType.menjiang,
] as const;
const CONTENT = 'board/scroll/view/content';
/** Less than a step of the game: each brings one line. */
const LINE_INTERVAL = 0.005;

function buttonText(entry: RentEntry): string {
  if (isUser(entry.playerId)) return getText('text00609');
  if (entry.state === 0) return getText('text01125');
  return getText(isUser(entry.rentPlayerId) ? 'text01126' : 'text01127');
}

/** The players whom the members lend to each other, by position. */
export class UnionRentView extends WindowDialog {
  declare args: [home?: ClubHome];
  protected override readonly settings = { closers: ['top/btn_back'] };
  private info!: RentInfo;
  private readonly lines: Node[] = [];
  private lineTask?: number;

  override handleClose(): void {
    this.args[0]?.updaTateTips();
    super.handleClose();
  }

  refresh(): void {
    this.updateInfo(() => this.updateUI());
  }

  putOffMember(rentId: number, done: () => void): void {
    Network.Instance.send(Actions.ClubRentPutOffMember, done, rentId);
  }

  protected onOpen(): void {
    padEdges(this.node);
    this.onClickNode('board/btnDetail', () => this.setShown('detail', true));
    this.onClickNode('detail', () => this.setShown('detail', false));
    this.updateInfo(() =>
      this.loadPrefab('node/prefab_rentLine', GameModule.UnionTeam, prefab => {
        this.lineTask = core.scheduler.intervalTask(() => this.addLine(prefab), LINE_INTERVAL);
      }),
    );
  }

  protected override onLeave(): void {
    core.scheduler.removeTask(this.lineTask);
  }

  private get selfInfo(): RentEntry[] {
    return this.info.list.filter(({ playerId }) => isUser(playerId));
  }

  private updateInfo(then: () => void): void {
    Network.Instance.send(
      Actions.ClubRentGetInfo,
      this.whileOpen(({ data }) => {
        this.info = data;
        then();
      }),
    );
  }

  private addLine(prefab: Prefab): void {
    const type = LINES[this.lines.length];
    const line = this.getNode(CONTENT)!.addChild(prefab.instantiate());
    line.name = `line${type}`;
    setLabel(line.find('title/txt'), positionName(type));
    if (this.lines.push(line) < LINES.length) return;
    core.scheduler.removeTask(this.lineTask);
    this.updateUI();
    triggerGuide(Events.Event_Guide_Trigger_EnterRent);
  }

  private updateUI(): void {
    this.updateTxt();
    for (const [index, line] of this.lines.entries()) this.updateLineNode(line, LINES[index]);
  }

  private updateTxt(): void {
    const { maxRentNum, rentUseTimes, rentReward, rentRewardNum, rentRewardMaxNum } = this.info;
    this.setLabel('board/count', getText('text01129', this.selfInfo.length, maxRentNum));
    for (const index of [0, 1, 2]) {
      const times = rentUseTimes?.[index] ?? 0;
      this.setRichText(
        `detail/note/times${index + 1}`,
        getText('text01128', times ? ColorAuto.Red : ColorAuto.White, times),
      );
    }
    const [reward] = rentReward;
    this.setRichText('board/reward', reward ? getText('text01130', reward.pic, reward.num) : '');
    this.setRichText(
      'board/limit',
      getText('text01131', rentRewardNum > 0 ? ColorAuto.Green : ColorAuto.Red, rentRewardNum, rentRewardMaxNum),
    );
  }

  private updateLineNode(line: Node, type: MemberPosType): void {
    const entries = this.info.list.filter(({ memberType }) => memberType === type);
    const choose = (replaced?: RentEntry) =>
      openClubView(
        'view/prefab_rent_select',
        this,
        this.selfInfo,
        type,
        entries.map(({ memberId }) => memberId),
        replaced,
      );
    for (const [index, place] of line.find('places')!.children.entries()) {
      const entry = entries[index];
      place.active = !!entry || index < (this.info.limitInfo[type] ?? 0);
      setShown(place.find('listing'), !!entry);
      setShown(place.find('btnAdd'), !entry);
      this.onClickNode(place.find('btnAdd'), () => choose());
      if (entry) this.setMember(place.find('listing')!, entry, () => choose(entry));
    }
  }

  private setMember(listing: Node, entry: RentEntry, replace: () => void): void {
    const button = listing.find('btn')!;
    const look = () =>
      void gcore.uiMgr.openUI(
        'role/prefab_commonRoleDetail',
        GameModule.Common,
        null,
        CardMode.rental,
        entry.rentId,
        null,
        true,
      );
    CardFactory.Instance.setRoleCard(listing.find('card')!, entry, false, entry.canReplace ? replace : look);
    setShown(listing.find('replace'), entry.canReplace);
    setLabel(listing.find('owner'), entry.playerName);
    setLabel(button.find('txt'), buttonText(entry));
    setShown(listing.find('cancel'), isUser(entry.playerId));
    setPressable(button, isUser(entry.playerId) || entry.state === 0);
    this.onClickNode(button, isUser(entry.playerId) ? replace : () => this.rentMember(entry.rentId));
  }

  private rentMember(rentId: number): void {
    Network.Instance.send(Actions.ClubRentRentMember, () => this.refresh(), rentId);
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'unionteam:view/prefab_rent': UnionRentView['args'];
  }
}
registerComponent('UnionRentView', UnionRentView);
