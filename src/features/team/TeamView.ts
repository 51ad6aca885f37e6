import { anyDot, countOf } from '../../common/bars/dots';
import { FullPanel } from '../../common/screen/FullPanel';
import { TipManager } from '../../common/tips/TipManager';
import { toast } from '../../common/tips/toast';
import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { registerComponent } from '../../engine/scene/registry';
import { mainGuide } from '../../model/guides';
import { User } from '../../model/User';
import { SkinConst } from '../../names/avatar';
import { Events } from '../../names/Events';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import { TopUILayout } from '../../names/screens/topBar';
import { hostApi } from '../../platform/hosts/mini/HostApi';
import { Factory } from '../../widgets/cards/Factory';
import { AppearanceView } from './looks/AppearanceView';
import { DuifuView } from './looks/DuifuView';
import { PitchView } from './looks/PitchView';
import { TitleView } from './looks/TitleView';
import { ManagerFigure } from './ManagerFigure';
import { MemberPage } from './MemberPage';

/** A page of the profile is the board's child of this name, and `stage/btn_<name>` leads to it. */
type TeamContent = 'member' | 'appearance' | 'title' | 'duifu' | 'pitch';

interface Page {
  /** What opens it, and its red dot. */
  func?: FuncId;
  dot?: string;
  /** At its first showing. Those that fetch with every showing have a `showUI`. */
  make(view: TeamView, figure: ManagerFigure): MemberPage | AppearanceView | { showUI(): void };
}

const PAGES: Record<TeamContent, Page> = {
  member: { make: view => new MemberPage(view) },
  appearance: { dot: 'avatar', make: (view, figure) => new AppearanceView(view, figure) },
  title: { func: FuncId.Title, dot: 'title', make: (view, figure) => new TitleView(view, figure) },
  duifu: { func: FuncId.Duifu, dot: 'teamDress', make: view => new DuifuView(view) },
  pitch: { func: FuncId.Pitch, dot: 'teamField', make: view => new PitchView(view) },
};
const NAMES = Object.keys(PAGES) as TeamContent[];

const PITCH_BUTTON_Y = { aboveKit: 59, alone: -36 };
const HEAD_SCALE = 0.7;
const RENAME_SECONDS = 0.2;

/** The manager's profile: the figure on its stage, and below it the club or one of the pages that dress it. */
export class TeamView extends FullPanel {
  protected readonly settings = { name: 'Team', layout: TopUILayout.team, keepsBar: true };
  private contentState?: TeamContent;
  private figure!: ManagerFigure;
  private readonly pages = new Map<TeamContent, ReturnType<Page['make']>>();

  setHead(): void {
    const { badage, badageStar } = User.Instance;
    Factory.Instance.createBadgeNode(
      { pic: badage, star: badageStar },
      this.getNode('stage/btn_head/head')!,
      HEAD_SCALE,
    );
  }

  protected onOpen(): void {
    this.figure = new ManagerFigure(this);
    this.setButtons();
    this.setHead();
    this.showName();
    this.showPower();
    this.updateSkinContent();
    this.updateTip();
    this.setContent('member');
    core.message.on(Events.Event_TipsPushInfoHasInit, this.updateTip, this);
    core.message.on(Events.Event_update_playerBattle, this.showPower, this);
  }

  protected override onLeave(): void {
    this.figure.destroy();
  }

  private setButtons(): void {
    const user = User.Instance;
    const open = (path: string) => () => gcore.uiMgr.openUI(path, GameModule.Team, null, this);
    for (const name of NAMES) {
      const { func } = PAGES[name];
      this.setShown(`stage/btn_${name}`, !func || user.isFuncOpen(func));
      this.onClickNode(`stage/btn_${name}`, () => this.setContent(name));
    }
    this.getNode('stage/btn_pitch')!.y = PITCH_BUTTON_Y[user.isFuncOpen(FuncId.Duifu) ? 'aboveKit' : 'alone'];
    this.onClickNode('stage/btn_head', open('prefab_headChange'));
    this.onClickNode('stage/btn_setting', open('prefab_setting'));
    this.setShown('stage/btn_service', Config.Instance.platform === Platform.Wechat);
    this.onClickNode('stage/btn_service', () => hostApi('wx').openCustomerServiceConversation?.({}));
    this.setShown('board/member/btn_rename', mainGuide.finish());
    this.onClickNode('board/member/btn_rename', this.rename);
    const colors = this.getNode('stage/skin/list')!;
    this.onClickNode('stage/skin/btn_skin', () => this.setShown(colors, !colors.active));
    for (const color of Object.values(SkinConst)) this.onClickNode(colors.find(color), () => this.selectSkin(color));
  }

  private setContent(content: TeamContent): void {
    if (content === this.contentState) return;
    this.contentState = content;
    for (const name of NAMES) {
      this.setShown(`board/${name}`, name === content);
      this.setShown(`stage/btn_${name}/selected`, name === content);
    }
    for (const part of ['skin', 'petTip']) this.setShown(`stage/${part}`, content === 'appearance');
    this.setShown('stage/skin/list', false);
    this.setShown('stage/power', content !== 'appearance');
    const isMember = content === 'member';
    if (isMember || content === 'appearance') {
      this.setShown('stage/btn_appearance', isMember && User.Instance.isFuncOpen(FuncId.ChangeCloth));
      this.setShown('stage/btn_member', !isMember);
    }
    const page = this.pages.get(content) ?? PAGES[content].make(this, this.figure);
    this.pages.set(content, page);
    if ('showUI' in page) page.showUI();
    this.figure.updateSpTitle();
  }

  private updateTip(): void {
    for (const name of NAMES) this.setShown(`stage/btn_${name}/redTip`, anyDot(PAGES[name].dot ?? ''));
    this.setShown('stage/btn_head/redTip', countOf('role.headPicTips') > 0);
    this.setShown('board/member/btn_upgrade/redTip', anyDot('playerBreakUp.breakUpTip'));
  }

  private rename(): void {
    TipManager.Instance.showRename(() => {
      toast('text01064');
      this.delayTask(this.showName, RENAME_SECONDS);
    });
  }

  private selectSkin(skinColor: string): void {
    const changed = this.whileOpen(() => {
      this.figure.updatePlayer();
      this.updateSkinContent();
    });
    User.Instance.changeAvatar(changed, { skinColor });
  }

  private updateSkinContent(): void {
    for (const color of Object.values(SkinConst))
      this.setShown(`stage/skin/list/${color}/tick`, color === User.Instance.skinColor);
  }

  private showName(): void {
    this.setLabel('board/member/label_name', User.Instance.playerName);
  }

  private showPower(): void {
    this.setLabel('stage/power/label_power', User.Instance.playerBattlePoint);
  }
}

registerComponent('TeamView', TeamView);
