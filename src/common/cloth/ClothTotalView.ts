import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { setPressable } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { GameConst } from '../../model/const/GameConst';
import { triggerGuide } from '../../model/guideEvents';
import { branchGuide } from '../../model/guides';
import type { NumberSkillRecord } from '../../model/records/squad/NumberSkillRecord';
import { ColorAuto } from '../../names/ColorAuto';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { LegendState } from '../../names/squad/legend';
import { Actions, Network } from '../../net/Network';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { claim } from '../claim/claim';
import { RecordList } from '../screen/RecordList';
import { seenFirst } from '../screen/secondTap';
import { WindowDialog } from '../screen/WindowDialog';
import { toast } from '../tips/toast';
import { jerseyPicture } from './jersey';

const GUIDE_DELAY = 0.2;

const canOpen = ({ legend }: NumberSkillRecord) => !!legend?.canOpenLegend;
const hasChain = (number: NumberSkillRecord) => canOpen(number) || number.legend?.state > LegendState.closed;

function stepLabel({ have, skillNextCost }: NumberSkillRecord): string {
  if (!have) return 'text00597';
  return skillNextCost?.length ? 'text00493' : 'text00491';
}

/** All jersey numbers: they are made, given stars and handed to players here. */
export class ClothTotalView extends WindowDialog {
  protected override readonly settings = { grows: true };
  private list!: RecordList<NumberSkillRecord>;

  readonly updateInfo = this.whileOpen(() =>
    Network.Instance.send(
      Actions.GetNumberSkill,
      this.whileOpen(({ data }) => this.showNumbers((data.numberSkillInfo ?? []).map(entry => entry.numSkillInfo))),
    ),
  );

  protected onOpen(): void {
    this.list = new RecordList(this, 'window/ItemList', 'role/cloth/prefab_clothUpStarNode', (cell, number, index) =>
      this.fill(cell, number, index),
    );
    this.updateInfo();
  }

  protected override onLeave(): void {
    triggerGuide(Events.Event_Guide_Trigger_CloseCloth);
  }

  private showNumbers(numbers: NumberSkillRecord[]): void {
    if (numbers.some(canOpen) && !branchGuide.checkGuideDown(GameConst.guide_branch_chuanqiqiuyi))
      triggerGuide(Events.Event_Guide_Trigger_EnterChuanQiCloth);
    // The guide points at the first cell.
    if (branchGuide.isGuiding()) numbers.sort((a, b) => Number(canOpen(b)) - Number(canOpen(a)));
    this.list.show(numbers);
    triggerGuide(Events.Event_Guide_Trigger_EnterCloth);
  }

  private fill(cell: Node, number: NumberSkillRecord, index: number): void {
    cell.name = `${index}`;
    this.setLabel(cell.find('label_name'), number.skillName);
    CardFactory.Instance.setStar2(cell.find('starGroup'), number.have ? number.currStar : 0);
    this.showJersey(cell.find('sprite_cloth')!, number);
    this.showWearer(cell.find('add')!, number);
    this.showStep(cell, number);
    if (index === 0 && branchGuide.isGuiding())
      this.delayTask(() => triggerGuide(Events.Event_Guide_Trigger_EnterCloth2), GUIDE_DELAY);
  }

  private showJersey(jersey: Node, number: NumberSkillRecord): void {
    const isCrowned = number.legend?.state > LegendState.coronation;
    this.setSpriteNode(jersey, jerseyPicture(number), GameModule.Common, false);
    jersey.get(Sprite)!.gray = !number.have;
    this.setShown(jersey.find('chuanqi/sprite_jiesuo'), hasChain(number) && !isCrowned);
    this.setShown(jersey.find('chuanqi/sprite_tag'), isCrowned);
    this.setShown(jersey.find('sprite_tip'), !!number.hasLegendTips);
    this.onClickNode(jersey, () => {
      const { uiMgr } = gcore;
      if (hasChain(number))
        void uiMgr.openCommUI('role/clothchuanqi/prefab_clothchaunqiDetail', null, number.skillId, this.updateInfo);
      else void uiMgr.openCommUI('role/cloth/prefab_clothDetail', null, number);
    });
  }

  private showWearer(slot: Node, { have, state, memberInfo, condition, skillId }: NumberSkillRecord): void {
    const card = slot.find('card')!;
    card.active = state !== 0 && !!memberInfo;
    if (memberInfo) CardFactory.Instance.setCard(card, memberInfo, null, false);
    setPressable(slot, have);
    slot.find('icon')!.get(Sprite)!.gray = !have;
    this.onClickNode(
      slot,
      () =>
        void gcore.uiMgr.openCommUI('role/cloth/prefab_clothTotalRoleView', null, condition.split(','), skillId, this),
    );
  }

  private showStep(cell: Node, number: NumberSkillRecord): void {
    const button = cell.find('btn_star')!;
    const cost = number.skillNextCost?.[0];
    const canPay = !!cost && cost.currNum >= cost.num;
    const color = canPay ? ColorAuto.White : ColorAuto.Red;
    const count = cost ? getText('text00599', color, cost.currNum, cost.num) : getText('text00598');
    this.setRichText(cell.find('cost/rich_num'), count);
    this.setLabel(button.find('txt'), getText(stepLabel(number)));
    this.setShown(button.find('redTip'), canPay);
    setPressable(button, !!cost);
    this.onClickNode(button, () => {
      if (!canPay) toast('text00600');
      // Another press pays for the next star.
      else if (number.have)
        Network.Instance.send(Actions.UpStarNumberSkill, seenFirst(this.updateInfo), number.skillId);
      else claim(Actions.MakeNumberSkill, [number.skillId], { refetch: this.updateInfo });
    });
  }
}

registerComponent('ClothTotalView', ClothTotalView);
