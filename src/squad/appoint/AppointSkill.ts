/*
 * Shows a sign, a description and a bonus, all taken from the arguments, and on request a table
 * that sets attribute values beside their bonuses. A tap on btn_table sends the request, and its
 * reply goes to showTable, which opens the table over the window. With hidesTable the bonus and
 * that button are hidden, which is how AppointView opens it for a post without a player.
 */
import { WindowDialog } from '../../common/screen/WindowDialog';
import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import { registerComponent } from '../../engine/scene/registry';
import { triggerStep } from '../../model/guideEvents';
import { Events } from '../../names/Events';
import { Actions, Network } from '../../net/Network';
import { showBonusSign } from './postHead';
import type { EffectTable } from './records';

const CLOSED_AFTER = 0.1;

/** What a post, or one player in it, brings; and the table of what each value of stamina would. */
export class AppointSkill extends WindowDialog {
  declare args: [band: number, pic: string, intro: string, bonus: number, post: number, hidesTable?: boolean];
  protected override readonly settings = { grows: true, closers: ['mask', 'window/bg/btn_close'] };

  protected onOpen(): void {
    const [band, pic, intro, bonus, post, hidesTable] = this.args;
    const sheet = this.getNode('window/bg')!;
    const show = this.whileOpen(({ data }: { data: EffectTable }) => this.showTable(data));
    showBonusSign(this, sheet.find('sign')!, `sprite_bigBgSkill_${band}`, pic);
    this.setRichText(sheet.find('rich_intro'), getText('text00345', intro));
    this.setLabel(sheet.find('label_bonus'), getText('text00013', bonus));
    for (const part of ['label_bonus', 'btn_table']) this.setShown(sheet.find(part), !hidesTable);
    this.onClickNode(sheet.find('btn_table'), () => Network.Instance.send(Actions.AppointGetEffect, show, post));
    // The table has a mask and a close button of its own, apart from the closers in the settings,
    // so closing it leaves the window open.
    for (const part of ['mask', 'window/btn_close'])
      this.onClickNode(`table/${part}`, () => this.setShown('table', false));
  }

  protected override onGrown(): void {
    triggerStep(Events.Event_Guide_Trigger_EnterAppointSkill);
  }

  protected override onLeave(): void {
    // The window is gone by the time this is due, so the global scheduler carries it.
    core.scheduler.delayTask(() => triggerStep(Events.Event_Guide_Trigger_CloseAppointSkill), CLOSED_AFTER);
  }

  private showTable({ attribute, effectInfo }: EffectTable): void {
    this.setShown('table', true);
    // Only 'hp' gets a heading of its own; for another attribute the text already there stays.
    if (attribute === 'hp') this.setLabel('table/window/head/left', getText('text00346'));
    this.setLabel('table/window/head/right', getText('text00347'));
    // The rows are fixed in the scene, and those beyond the data are switched off: with 4 entries,
    // rows 0 to 3 stay active.
    for (const [k, row] of this.getNode('table/window/rows')!.children.entries()) {
      row.active = k < effectInfo.length;
      if (!row.active) continue;
      this.setLabel(row.find('left'), effectInfo[k].attributeValue);
      // The fraction is dropped, not rounded: 12.9 reads as 12.
      this.setLabel(row.find('right'), getText('text00013', Math.trunc(effectInfo[k].effect)));
    }
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'appoint:prefab_appointSkill': AppointSkill['args'];
  }
}
registerComponent('AppointSkill', AppointSkill);
