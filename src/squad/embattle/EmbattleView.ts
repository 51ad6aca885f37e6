import { padEdges } from '../../common/screen/padEdges';
import { toast } from '../../common/tips/toast';
import { core } from '../../core/core';
import { EventMessage } from '../../core/EventMessage';
import { gcore } from '../../core/gcore';
import { Logger } from '../../core/log/Logger';
import { BaseNode } from '../../core/view/BaseNode';
import { LayerName } from '../../core/view/Layer';
import type { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';
import { GameConst } from '../../model/const/GameConst';
import { triggerGuide, triggerStep } from '../../model/guideEvents';
import { branchGuide, mainGuide } from '../../model/guides';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { CAN_STRENGTHEN } from '../../names/guide/tutorial';
import { TopUILayout } from '../../names/screens/topBar';
import type { EditorMessage } from '../../names/squad/lineup';
import { EditorBars } from './bars/EditorBars';
import { EmbattleGuide1 } from './EmbattleGuide1';
import { guideCheckMemberLv, type MemberLvCheck } from './guideCheckMemberLv';
import { LineupChanges } from './LineupChanges';
import type { LineupModel } from './LineupModel';
import { Pitch } from './pitch/Pitch';
import { type Newcomer, wouldStrengthen } from './rules';

/** The stage whose lesson the tutorial begins by a message. */
const DRAG_LESSON_STAGE = '108';
const SCREEN = 'prefab_embattle';
const GUIDE_DELAY = 0.2;
/** The closed screen stays for a tutorial that still holds one of its nodes. */
const LINGER_SECONDS = 0.5;

/** What the messages that close the editor tell the player. */
const FAREWELLS: Partial<Record<EditorMessage, string | null>> = {
  kfMatchClose: 'text00658',
  SPCupClose: 'text00659',
  WorldCupClose: 'text00659',
  kfMatchPrepareClose: null,
  midrestend: null,
};

/** The line-up editor. It shows the model's latest record, and leaves the work to its parts. */
export class EmbattleView extends BaseNode {
  /** These are there once the prefabs have come. */
  ui!: Node;
  pitch!: Pitch;
  bars!: EditorBars;

  readonly changes = new LineupChanges(this);
  guide?: EmbattleGuide1;
  private state: 'loading' | 'open' | 'closed' = 'loading';

  constructor(
    readonly model: LineupModel,
    private readonly onEnd: () => void,
  ) {
    super('EmbattleView');
  }

  init(): void {
    gcore.uiMgr.topUI?.layout(TopUILayout.embattle);
    // Already now: the reason for the editor may pass while it loads.
    core.message.on(EventMessage.GAME_OPENPANEL, this.destroy, this);
    core.message.on(Events.Event_EmbattleView_Func, this.onMessage, this);
    core.message.on(
      Events.Event_Formation_TeamBattle_Refresh,
      (_event, pair) => {
        if (pair.close) return this.destroy();
        this.model.args = pair;
        if (this.state === 'open') this.bars.showPair();
      },
      this,
    );

    // Whoever knows where the match is started may press there before it shows: beneath lie the tabs of the screen before.
    gcore.uiMgr.showLoadModal(SCREEN);
    const load = (path: string, done: (prefab: Prefab) => void) =>
      this.resLoader.loadPrefab(path, GameModule.Embattle, done, null, () => this.destroy());
    load('prefab_embattle_node', slot => load(SCREEN, screen => this.open(screen, slot)));
  }

  /** Builds the screen anew from the model. */
  readonly show = this.whileOpen(() => {
    this.pitch.show();
    this.bars.show();
    this.delay(0, () => core.message.dispatchEvent(Events.Event_EenterEmbattle));
  });

  /** Fetches the line-up anew and shows it. */
  refreshUI(done?: () => void): void {
    if (this.state !== 'open') return done?.();
    this.model.refetch(isNew => {
      if (isNew) this.show();
      done?.();
    });
  }

  /** For replies, which may come when the editor is gone. */
  whileOpen<T extends unknown[]>(fn: (...args: T) => void): (...args: T) => void {
    return (...args) => {
      if (this.state === 'open') fn(...args);
    };
  }

  delay(seconds: number, fn: () => void): void {
    core.scheduler.delayTask(this.whileOpen(fn), seconds);
  }

  override destroy(): void {
    const { state, ui } = this;
    if (state === 'closed') return;
    this.state = 'closed';
    if (state !== 'open') gcore.uiMgr.closeLoadModal(SCREEN);
    this.model.end();
    gcore.uiMgr.topUI?.popLayout(TopUILayout.embattle);
    super.destroy();
    if (state === 'open') {
      mainGuide.removeGuideFunc(GameConst.Guide_Check_FormationMemberLv);
      branchGuide.removeGuideFunc(CAN_STRENGTHEN);
      triggerStep(Events.Event_Guide_Trigger_CloseEmbattle);
      // Without its name: the next editor may open meanwhile, and is found by that.
      Object.assign(ui, { active: false, name: '' });
      if (this.model.isOnlyFormation) core.message.dispatchEvent(Events.Event_ManualUpdateRoleListView);
      for (const part of [this.changes, this.bars, this.pitch, this.guide]) part?.destroy();
      core.scheduler.delayTask(() => ui.destroy(), LINGER_SECONDS);
    }
    this.onEnd();
  }

  private open(screen: Prefab, slot: Prefab): void {
    const { data } = this.model;
    const { parent } = this.model.request;
    if (this.state === 'closed' || parent?.isValid === false) return this.destroy();
    this.state = 'open';
    gcore.uiMgr.closeLoadModal(SCREEN);
    this.ui = screen.instantiate();
    this.pitch = new Pitch(this, slot);
    this.bars = new EditorBars(this);
    padEdges(this.ui);
    if (parent) this.ui.parent = parent;
    else this.setLayer(this.ui, LayerName.Popup);
    // Its parent may end without a word.
    this.ui.once('destroyed', () => this.destroy());

    core.message.on(Events.Event_Formation_Refresh, () => this.refreshUI(), this);
    this.show();
    const check = (wanted: MemberLvCheck) => guideCheckMemberLv(this.model.own.members, wanted);
    mainGuide.addGuideFunc(GameConst.Guide_Check_FormationMemberLv, check);
    branchGuide.addGuideFunc(CAN_STRENGTHEN, (player: Newcomer) => wouldStrengthen(this.model.own.members, player));
    if (String(data.args) !== DRAG_LESSON_STAGE)
      this.delay(GUIDE_DELAY, () => triggerGuide(Events.Event_Guide_Trigger_EnterEmbattle, String(data.args)));
  }

  private onMessage(_event: string, action: EditorMessage): void {
    Logger.info('[引导] EmbattleView 执行引导 action:{}', action);
    if (action === 'Guide1') return this.teachDragging();
    const farewell = FAREWELLS[action];
    if (farewell) toast(farewell);
    if (farewell !== undefined) this.destroy();
  }

  private readonly teachDragging = this.whileOpen(() => {
    this.guide?.destroy();
    this.guide = new EmbattleGuide1(this);
  });
}
