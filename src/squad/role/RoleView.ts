import { CoachPlayerView } from '../../common/coach/CoachPlayerView';
import { PreloadManager } from '../../common/preload/PreloadManager';
import { CardMode } from '../../common/roledetail/CardSource';
import { FullPanel } from '../../common/screen/FullPanel';
import { RecordList } from '../../common/screen/RecordList';
import { CommonUtil } from '../../common/ui/CommonUtil';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { ScrollView } from '../../engine/widgets/ScrollView';
import { GameManager } from '../../model/GameManager';
import { triggerGuide, triggerStepAt } from '../../model/guideEvents';
import type { CardRecord } from '../../model/records/squad/CardRecord';
import type { SquadPlace } from '../../model/records/squad/SquadPlace';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import { TopUILayout } from '../../names/screens/topBar';
import { MingRenTangView } from './hall/MingRenTangView';
import { fillListCard } from './listCard';
import { RoleModel, RoleTab } from './RoleModel';
import { openJerseys, showRoleButtons } from './roleButtons';

/** What fills a tab that shows no players. */
type Page = CoachPlayerView | MingRenTangView;

/** The tab values of "Toggle1" to "Toggle8". */
const TOGGLES = [RoleTab.all, 4, 3, 2, 1, 0, RoleTab.coaches, RoleTab.hallOfFame];
const PAGES = [
  {
    tab: RoleTab.coaches,
    path: 'coachView',
    func: FuncId.CoachGroup,
    dots: 'CoachTipsMap',
    make: (): Page => new CoachPlayerView(),
  },
  {
    tab: RoleTab.hallOfFame,
    path: 'mingrentangView',
    func: FuncId.MingRenTang,
    dots: 'MingRenTangTipsMap',
    make: (): Page => new MingRenTangView(),
  },
] as const;
const PRELOADS = [
  [GameModule.CoachPlayer, FuncId.CoachGroup],
  [GameModule.Role, FuncId.MingRenTang],
  [GameModule.SkillVideo, FuncId.SkillVideo],
] as const;
const CELL = 'prefab_roleCard';
/** Seconds after which tutorials hear of things. */
const TELL = { enter: 0.15, close: 0.1, best: 0.1, story: 1 };

const togglePath = (tab: number) => `ToggleGroup/Toggle${TOGGLES.indexOf(tab) + 1}`;

/** The squad: all players by position, the coaches, and the hall of fame. */
export class RoleView extends FullPanel {
  declare args: [place?: SquadPlace | null];
  protected readonly settings = { name: 'RoleView', layout: TopUILayout.role, keepsBar: true };
  private readonly model = new RoleModel();
  private readonly pages = new Map<number, Page>();
  private list!: RecordList<CardRecord>;
  private showType: number = RoleTab.all;
  private hasEntered = false;

  get idQualityMap(): ReadonlyMap<number, number> {
    return this.model.idQualityMap;
  }

  /** Fetches the cards anew, and redraws everything. */
  updateUI(): void {
    this.updateTips();
    this.model.fetch(
      this.whileOpen(() => {
        this.changeTag(this.showType);
        if (!this.hasEntered) this.loadPrefab(CELL, this.module, () => this.addOnceTask(() => this.enter()));
        this.hasEntered = true;
      }),
    );
  }

  protected onOpen(): void {
    const { changeShowType, line, roleTag, gotoStr } = this.args[0] ?? {};
    this.list = new RecordList(this, 'table_view', CELL, (cell, card) => this.createTableNode(cell, card));
    for (const tab of TOGGLES) this.onClickNode(togglePath(tab), () => this.onToggleChanged(tab));
    this.markTab(roleTag ?? (changeShowType ? line : undefined) ?? RoleTab.all);
    this.updateUI();
    if (gotoStr === 'NumberSkill') openJerseys();
    this.listen();
    for (const [module, func] of PRELOADS) PreloadManager.Instance.loadChildGameModuleWithFuncId(module, func);
  }

  protected override onLeave(): void {
    const tell = () => triggerGuide(Events.Event_Guide_Trigger_CloseRole);
    for (const page of this.pages.values()) page.destroy();
    tell();
    // A step that begins with the first may wait for the second.
    core.scheduler.delayTask(tell, TELL.close);
  }

  /** What it opened by itself, it opens only once. */
  protected override argsOnReturn(): unknown[] {
    return [{ ...this.args[0], playerMemberId: undefined, gotoStr: undefined }];
  }

  private listen(): void {
    const scroll = this.findComponent('table_view', ScrollView)!;
    const command = (_event: string, name: string) => {
      const position = /^ChangeTagLine([1-4])$/.exec(name)?.[1];
      if (position) this.changeTag(Number(position));
    };
    core.message.on(Events.Event_TipsPushInfoHasInit, this.updateTips, this);
    core.message.on(Events.Event_ManualUpdateRoleListView, this.updateUI, this);
    core.message.on(Events.Event_RoleViewScrollToBot, () => scroll.scrollToBottom(0.2), this);
    core.message.on(Events.Event_RoleView_Func, command, this);
  }

  /** The first cards stand. */
  private enter(): void {
    const id = this.args[0]?.playerMemberId;
    if (id) this.openRoleDetail(id);
    core.message.dispatchEvent(Events.Event_EnterRole);
    this.delayTask(() => triggerGuide(Events.Event_Guide_Trigger_EnterRole, User.Instance.getTaskId()), TELL.enter);
  }

  private markTab(tab: number): void {
    this.showType = tab;
    CommonUtil.showClickState(this.getNode('ToggleGroup'), this.getNode(togglePath(tab)));
  }

  private onToggleChanged(tab: number): void {
    this.markTab(tab);
    this.findComponent('table_view', ScrollView)?.scrollToOffset(0, 0);
    this.changeTag(tab);
  }

  private changeTag(tab: number): void {
    const page = PAGES.find(each => each.tab === tab);
    for (const each of PAGES) this.setShown(each.path, each === page);
    this.setShown('table_view', !page);
    if (page) this.showPage(page);
    else if (this.model.roleTableInfo) this.list.show(this.model.changeShowType(tab));
    this.updateTips();
  }

  private showPage({ tab, path, make }: (typeof PAGES)[number]): void {
    const known = this.pages.get(tab);
    if (known?.hasCreate) known.updateInfo(this.whileOpen(() => known.updateUI()));
    if (known) return;
    const page = make();
    this.pages.set(tab, page);
    page.init(this.getNode(path)!);
  }

  private updateTips(): void {
    const user = User.Instance;
    showRoleButtons(this);
    for (const { tab, func, dots } of PAGES) {
      this.setShown(togglePath(tab), user.isFuncOpen(func));
      this.setShown(`${togglePath(tab)}/redTip`, tab !== this.showType && [...user[dots].values()].some(Boolean));
    }
  }

  private createTableNode(ui: Node, card: CardRecord): void {
    const hasNews = !!User.Instance.MemberTipsMap.get(card.memberId) && GameManager.Instance.hasFinishGuide();
    this.onClickNode(ui, () => this.openRoleDetail(card.playerMemberId));
    this.setShown(ui.find('redTip'), hasNews && card.group === 1);

    if (card.playerMemberId === this.model.bestQualityRoleId)
      this.delayTask(() => triggerStepAt(Events.Event_Guide_Trigger_RoleUpdateBestRole, ui), TELL.best);
    fillListCard(this, ui, card, TELL.story);
  }

  private openRoleDetail(id: number): void {
    const showList = (isShown: boolean) => {
      for (const path of ['table_view', 'btnGroup']) this.setShown(path, isShown);
    };
    const onClosed = this.whileOpen(() => {
      showList(true);
      this.updateUI();
    });
    const onOpened = this.whileOpen((dialog: Node) => dialog.activeInHierarchy && showList(false));
    const { showType, model } = this;
    void gcore.uiMgr
      .openCommUI(
        'role/prefab_commonRoleDetail',
        null,
        CardMode.edit,
        id,
        onClosed,
        null,
        null,
        showType,
        model.roleTableInfo,
      )
      .then(dialog => dialog && onOpened(dialog));
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'role:prefab_role': RoleView['args'];
  }
}
registerComponent('RoleView', RoleView);
