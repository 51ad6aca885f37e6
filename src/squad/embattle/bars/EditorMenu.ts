import { toast } from '../../../common/tips/toast';
import { core } from '../../../core/core';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { setLabel, setShown } from '../../../core/view/widgets';
import { Sprite } from '../../../engine/draw/sprite/Sprite';
import type { Node } from '../../../engine/scene/Node';
import { User } from '../../../model/User';
import { Events } from '../../../names/Events';
import { FuncId } from '../../../names/FuncId';
import { GameModule } from '../../../names/GameModule';
import { BattleType } from '../../../names/match/battle';
import { Actions, Network } from '../../../net/Network';
import { hasUnseenFormation } from '../dialogs/seenFormations';
import type { EmbattleView } from '../EmbattleView';
import { Half } from '../LineupModel';
import { teamBattleIsGuest } from './pairPanel';

/** A button that is `idle` only says why it does nothing here. */
const LOOKS = {
  open: { color: '#ffffff', hasLock: false },
  idle: { color: '#8A8A8A', hasLock: false },
  locked: { color: '#8A8A8A', hasLock: true },
};

const TIPS = { 'bot/btn_AllOn/tip': 'autoFormation', 'bot/menu/btn_coachGroup/tip': 'coachGroup' };

/** The editor's buttons: which of them there are, and what they do. */
export class EditorMenu {
  private readonly ui: Node;

  constructor(private readonly editor: EmbattleView) {
    const { ui, model, changes } = editor;
    this.ui = ui;
    const taps: Record<string, () => void> = {
      'top/btn_back': () => editor.destroy(),
      'bot/btn_AllOn': () => changes.fillBest(),
      'bot/menu/btn_start': () => this.start(),
      'bot/menu/btn_save': () => model.save(() => editor.destroy()),
      'bot/menu/btn_next': () => this.next(),
      'bot/menu/btn_formation': () => changes.openFormations(),
      'bot/menu/btn_propertyGroup': () => editor.pitch.nextView(),
      'bot/menu/btn_coachGroup': () => changes.openCoachGroup(),
    };
    for (const [path, tap] of Object.entries(taps)) editor.onClick(ui.find(path), editor.whileOpen(tap));
    core.message.on(Events.Event_TipsPushInfoHasInit, () => this.showRedDots(), editor);
  }

  show(): void {
    const { ui } = this;
    const { model } = this.editor;
    const { type, isInMatch, isPrediction, isTeamBattle, isOnlyFormation, own } = model;
    const countsChanges = isInMatch || model.halfType === Half.second;
    const mustCommit = !!model.crossServer || type === 'worldcup_ruwei';
    const shown = {
      'top/btn_back': !isInMatch && !isTeamBattle && !mustCommit,
      'bot/btn_AllOn': !countsChanges && !isPrediction && !isTeamBattle,
      'bot/user_info/label_change_times': countsChanges,
      'bot/menu/btn_start': isInMatch ? type === 'redcard' : !isOnlyFormation && !isPrediction,
      'bot/menu/btn_save': !isInMatch && isOnlyFormation,
      'bot/menu/btn_next': type === 'middlerest',
      'bot/menu/btn_auto': !isPrediction,
      'bot/menu/btn_formation': !isPrediction,
      'bot/menu/btn_coachGroup': !isPrediction,
    };
    for (const [path, isShown] of Object.entries(shown)) setShown(ui.find(path), isShown);
    if (type === 'redcard') setLabel(ui.find('bot/menu/btn_start/txt'), getText('lineup.playOn'));
    if (isPrediction) ui.find('bot/menu/btn_propertyGroup')?.setPosition(0, 0);
    setLabel(ui.find('bot/user_info/label_change_times'), getText('text00670', own.maxChangeTimes - own.changeTimes));

    const coaches = User.Instance.isFuncOpen(FuncId.CoachGroup) ? 'open' : 'locked';
    this.setLook('btn_coachGroup', teamBattleIsGuest(model.pair) ? 'idle' : coaches);
    this.setLook('btn_formation', isTeamBattle ? 'idle' : 'open');
    this.setLook('btn_auto', isTeamBattle ? 'idle' : model.autoPlayed ? 'open' : 'locked');
    this.showRedDots();
  }

  showFormationTip(): void {
    const { isTeamBattle, isPrediction, data } = this.editor.model;
    const canChoose = !isTeamBattle && !isPrediction && User.Instance.isFuncOpen(FuncId.FormationGroup);
    setShown(this.ui.find('bot/menu/btn_formation/tip'), canChoose && hasUnseenFormation(data.myCoachs ?? []));
  }

  hideFormationTip(): void {
    setShown(this.ui.find('bot/menu/btn_formation/tip'), false);
  }

  private showRedDots(): void {
    for (const [path, key] of Object.entries(TIPS)) setShown(this.ui.find(path), !!User.Instance.TipsMap[key]?.hasTips);
  }

  private setLook(name: string, look: keyof typeof LOOKS): void {
    const button = this.ui.find(`bot/menu/${name}`)!;
    setShown(button.find('sprite_lock'), LOOKS[look].hasLock);
    button.find('sprite_icon')!.get(Sprite)!.color = LOOKS[look].color;
  }

  private start(): void {
    const { model } = this.editor;
    if (model.type === 'redcard') return this.next();
    if (model.isTeamBattle) return Network.Instance.send(Actions.TeamBattleReady, () => {});
    if (model.hasSentOffPlayer) return toast('text00669');

    if (model.data.battleType === BattleType.Match && User.Instance.isFuncOpen(FuncId.Buff)) this.openTeamTalk();
    else model.request.onStart?.();
    this.editor.destroy();
  }

  /** The choices before a league match. The last of their screens starts it. */
  private openTeamTalk(): void {
    const openBuffs = () => void gcore.uiMgr.openUI('prefab_buffView', GameModule.Buff);
    if (User.Instance.dlcVersion >= 1 && !this.editor.model.isGuest)
      void gcore.uiMgr.openUI('prefab_coachskill_window', GameModule.Buff, null, openBuffs);
    else openBuffs();
  }

  private next(): void {
    const { model } = this.editor;
    model.saveHalf(model.request.onEnd);
    this.editor.destroy();
  }
}
