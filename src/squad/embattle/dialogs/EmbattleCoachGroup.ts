import { coachTagPath, showCoachHalf, showCoachSkill } from '../../../common/coach/coachPictures';
import { core } from '../../../core/core';
import { getText } from '../../../core/text/LanguageMgr';
import { LayerName } from '../../../core/view/Layer';
import { setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { triggerGuide } from '../../../model/guideEvents';
import type { CoachGroupRecord, CoachSlot, CoachView } from '../../../model/records/squad/CoachRecord';
import { User } from '../../../model/User';
import { Events } from '../../../names/Events';
import { GameModule } from '../../../names/GameModule';
import type { AttrKey } from '../../../names/squad/attrs';
import { Actions, Network } from '../../../net/Network';
import { showPowerRise, showStars } from '../parts';
import { groupText, NO_COACH } from '../rules';
import { EditorDialog } from './EditorDialog';
import { EmbattleCoachGroupChange } from './EmbattleCoachGroupChange';

const ATTRS: AttrKey[] = ['hp', 'resist', 'kick', 'intercept', 'pass', 'def', 'att', 'keep'];
const SKILLS = 4;
const LOCKED = 0;

const isFilled = (slot: CoachSlot): slot is CoachSlot & CoachView => slot.state !== LOCKED && !!slot.id;

/** The staff of three coaches, and what it adds to the players. */
export class EmbattleCoachGroup extends EditorDialog {
  private readonly picker = new EmbattleCoachGroupChange();

  constructor(private readonly onChange: () => void) {
    super('prefab_embattle_coachgroup');
  }

  /** Fetches the group and shows it. */
  open(done?: () => void): void {
    Network.Instance.send(Actions.CoachGroupGetInfo, ({ data }) =>
      this.present((ui, isFirst) => {
        this.show(ui, data.list[0]);
        if (isFirst) triggerGuide(Events.Event_Guide_Trigger_EnterCoachGroup);
        done?.();
      }),
    );
  }

  override onDestroy(): void {
    super.onDestroy();
    this.picker.destroy();
  }

  protected init(ui: Node): void {
    this.setLayer(ui, LayerName.Dialog);
    core.message.on(Events.Event_Guide_coachGroup_close, this.close, this);
  }

  private show(ui: Node, group: CoachGroupRecord): void {
    for (const [index, slot] of group.coachList.entries()) {
      const node = ui.find(`group/coach${index + 1}`)!;
      for (const path of ['btn_change', 'btn_add']) this.onClick(node.find(path), () => this.openPicker(group, index));
      this.onClick(node.find('head/btn_del'), () => this.seat(group, index, NO_COACH));
      this.showSlot(node, slot);
    }
    for (const [i, key] of ATTRS.entries())
      this.setLabel(ui.find(`group/attrs/attr${i + 1}/label_num`), getText('text00013', group.attrs[key]));

    if (!group.coachList.every(isFilled)) return;
    User.Instance.removeTipsMap('coachGroup');
  }

  private showSlot(node: Node, slot: CoachSlot): void {
    const isLocked = slot.state === LOCKED;
    for (const part of ['head', 'info/sprite_bg_lv', 'info/label_lv', 'skills', 'btn_change'])
      setShown(node.find(part), isFilled(slot));
    setShown(node.find('btn_add'), !isLocked && !isFilled(slot));
    setShown(node.find('lock'), isLocked);
    this.setLabel(node.find('lock/label_lock'), getText('text00483', slot.lvLimit));
    if (isFilled(slot)) this.showCoach(node, slot);
  }

  private showCoach(node: Node, coach: CoachView): void {
    this.setLabel(node.find('info/label_lv'), getText('text00348', coach.lv));
    this.setLabel(node.find('head/label_name'), coach.name);
    this.setSpriteFrame(
      node.find('head/sprite_bg'),
      `textures/sprite_quality_${coach.quality}`,
      GameModule.CoachCommon,
    );
    this.setSpriteFrame(node.find('head/sprite_tag'), coachTagPath(coach), GameModule.CoachCommon);
    showCoachHalf(this, node.find('head/sprite_head'), coach.pic);
    showStars(node.find('head/stars'), 'star', coach.star);

    for (let i = 0; i < SKILLS; i++) {
      const cell = node.find(`skills/skill${i + 1}`)!;
      const skill = coach.skillInfo?.[i];
      cell.active = !!skill;
      if (skill) showCoachSkill(this, cell, skill, { frame: 'sprite_bg', name: 'label_name', lock: 'sprite_lock' });
    }
  }

  private openPicker(group: CoachGroupRecord, coachIndex: number): void {
    const choose = (id: number) =>
      this.seat(group, coachIndex, id, () => {
        this.picker.close();
        triggerGuide(Events.Event_Guide_Trigger_EnterCoachGroup_change_finish);
      });
    Network.Instance.send(
      Actions.CoachGroupGetSubCoaches,
      ({ data }) => this.picker.show(data.subCoaches ?? [], group.coachList, choose),
      group.id,
      coachIndex,
    );
  }

  private seat(group: CoachGroupRecord, slot: number, coachId: number, done?: () => void): void {
    const refresh = () => {
      this.open(() => {
        showPowerRise();
        this.onChange();
      });
      done?.();
    };
    Network.Instance.send(Actions.CoachGroupUpdate, refresh, group.id, groupText(group.coachList, slot, coachId));
  }
}
