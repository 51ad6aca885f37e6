/*
 * Shows what a reset would give back and carries it out on a tap, for four kinds of subject.
 * `readSubject` turns the window's arguments into a `Subject`, which holds the requests, the texts
 * and the drawing, so that the dialog itself needs no cases. The preview must arrive before the
 * button gets its handler. After the reset the rewards are shown, the opener may update itself,
 * and then the dialog closes.
 */
import { asItem } from '../../common/growth/equipFace';
import type { RoleCardHandle } from '../../common/growth/RoleCardHandle';
import { showVideoCard } from '../../common/growth/SkillVideoItemCompt';
import { commonCells, RecordList } from '../../common/screen/RecordList';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import type { PlayerRecord } from '../../model/records/PlayerRecord';
import type { RewardRecord } from '../../model/records/RewardRecord';
import type { CoachRecord } from '../../model/records/squad/CoachRecord';
import type { EquipRecord } from '../../model/records/squad/EquipRecord';
import type { Refund } from '../../model/records/squad/GrowthRecord';
import type { VideoRecord } from '../../model/records/squad/VideoRecord';
import { Actions, Network } from '../../net/Network';
import type { ActionAnswering } from '../../net/Replies';
import { CardFactory } from '../../widgets/cards/CardFactory';

/** What is reset. */
interface Subject {
  /**
   * The order counts: the first is sent on opening, the second by the button, both with the same
   * `id`.
   */
  actions: [preview: ActionAnswering<Refund>, reset: ActionAnswering<Refund>];
  id: number;
  question: string;
  /** Key of a text in place of the prefab's. */
  intro?: string;
  /**
   * Gets the node `window` and puts the subject's picture into it.
   */
  draw(window: Node): void;
  /** Lets the opener take in the reset before the dialog closes. */
  finish?(close: () => void): void;
  canShare?: boolean;
}

interface CoachDialog {
  info: CoachRecord;
  updateTotal(done: () => void): void;
}

/**
 * A piece may come in a second shape, with its own names for id and name; `equipment` prefers
 * those and falls back on the usual ones.
 */
type Equipment = EquipRecord & { playerEquipId?: number; equipName?: string };

const drawPerson = (record: PlayerRecord) => (window: Node) =>
  CardFactory.Instance.createCommonRoleCard(record, true, true, false, false, window.find('grid'));

const player = (root: RoleCardHandle): Subject => ({
  actions: [Actions.PreviewReBuildMember, Actions.ReBuildMember],
  id: root.roleInfo.playerMemberId,
  question: getText('text00897', root.roleInfo.name),
  draw: drawPerson(root.roleInfo),
  // The dialog's closing is handed on as the callback of the card's update, so the card decides
  // when it happens.
  finish: close => root.updateMemberInfo(close),
});

const coach = (root: CoachDialog): Subject => ({
  actions: [Actions.CoachPreviewReset, Actions.CoachReset],
  id: root.info.id,
  question: getText('text00897', root.info.name),
  draw: drawPerson(root.info),
  finish: close => root.updateTotal(close),
});

const equipment = (piece: Equipment): Subject => ({
  actions: [Actions.EquipResetPreview, Actions.EquipReset],
  id: piece.playerEquipId ?? piece.id,
  question: getText('text00897', piece.equipName ?? piece.name),
  intro: 'text00895',
  draw: window => CardFactory.Instance.create(asItem(piece), window.find('grid')).setScale(1.5),
});

const video = (record: VideoRecord): Subject => ({
  actions: [Actions.VideoskillPreviewReset, Actions.VideoskillReset],
  id: record.skillId,
  question: getText('text00898'),
  intro: 'text00896',
  draw: window => showVideoCard(window, record),
  canShare: false,
});

/** The player has a moment to see what comes back before a tap counts. */
const LOOK_SECONDS = 0.08;

/** Undoes the growth of a player, a coach, a piece of equipment or a skill video, and gives back what it took. */
export class Rebuild extends WindowDialog {
  /**
   * The flags say how to read the rest: a player or a coach comes as `root`, a piece or a video as
   * `data`. `EquipDetail`, for instance, passes itself as `root`, which is not read in that case.
   */
  declare args: [
    root: unknown,
    closeFunc?: (() => void) | null,
    isCoach?: boolean,
    isEquip?: boolean,
    data?: unknown,
    isSkillVideo?: boolean,
  ];
  private previewInfo?: Refund;

  protected onOpen(): void {
    const subject = this.readSubject();
    // Without a key the text that the prefab brings stays.
    if (subject.intro) this.setLabel('window/txt_intro', getText(subject.intro));
    this.setLabel('window/txt_tip', subject.question);
    subject.draw(this.getNode('window')!);
    const list = new RecordList<RewardRecord>(this, 'window/ItemList', commonCells.card, (cell, record) =>
      CardFactory.Instance.setCard(cell, record, null, true, true),
    );
    const show = ({ data }: { data: Refund }) => {
      this.previewInfo = data;
      // A preview without rewards gives an empty list, and the reset can still be confirmed.
      list.show(this.previewInfo.reward ?? []);
      // The handler is set only here, so a tap before the preview does nothing through it.
      this.delayTask(() => this.onClickNode('window/btn', () => this.reset(subject)), LOOK_SECONDS);
    };
    Network.Instance.send(subject.actions[0], this.whileOpen(show), subject.id);
  }

  protected override onLeave(): void {
    const [, closeFunc] = this.args;
    // Runs on leaving, whether or not a reset was made; null and undefined are passed over.
    closeFunc?.();
  }

  private readSubject(): Subject {
    const [root, , isCoach, isEquip, data, isSkillVideo] = this.args;
    // The first flag that is set wins, and without one the subject is a player. The casts check
    // nothing, so the caller's flag has to match what it passes.
    if (isCoach) return coach(root as CoachDialog);
    if (isEquip) return equipment(data as Equipment);
    return isSkillVideo ? video(data as VideoRecord) : player(root as RoleCardHandle);
  }

  /**
   * Equipment and videos bring no `finish`; the default closes at once.
   */
  private reset({ actions, id, finish = close => close(), canShare }: Subject): void {
    const done = ({ data }: { data: Refund }) => {
      // Comes before `finish`, so the rewards do not wait for the opener's update. Only videos set
      // `canShare`, to false; for the others it is undefined.
      gcore.uiMgr.showDropReward(data.reward, undefined, false, undefined, canShare);
      finish(() => this.handleClose());
    };
    Network.Instance.send(actions[1], done, id);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'role:rebuild/prefab_rebuildWindow': Rebuild['args'];
  }
}
registerComponent('Rebuild', Rebuild);
