import { RecordList } from '../../common/screen/RecordList';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { askThen } from '../../common/tips/askThen';
import { toast } from '../../common/tips/toast';
import { getText } from '../../core/text/LanguageMgr';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import type { Talent } from '../../model/records/squad/coachReplies';
import { GameModule } from '../../names/GameModule';
import { Actions, Network } from '../../net/Network';
import { bonusText, TalentPlan } from './TalentPlan';

const STEPS = [
  ['btnMinus', -1],
  ['btnAdd', 1],
] as const;

/** The coaches' talents. Points are moved between them freely, and count once they are confirmed. */
export class CoachTalent extends WindowDialog {
  declare args: [onClose?: (() => void) | null];
  private plan?: TalentPlan;
  private list!: RecordList<Talent>;

  override handleClose(): void {
    const [onClose] = this.args;
    onClose?.();
    super.handleClose();
  }

  protected onOpen(): void {
    this.list = new RecordList(this, 'window/ItemList', 'tuJian/prefab_talentNode', (row, talent) =>
      this.fillRow(row, talent),
    );
    this.onClickNode('window/btnConfirm', this.confirm);
    this.onClickNode('window/btnReset', this.askToReset);
    this.fetch();
  }

  private readonly fetch = this.whileOpen(() =>
    Network.Instance.send(
      Actions.GetCoachTalentInfo,
      this.whileOpen(({ data }) => this.showPlan(new TalentPlan(data))),
    ),
  );

  private showPlan(plan: TalentPlan): void {
    this.plan = plan;
    this.setLabel('window/label_level', getText('text01096', plan.info.totalTalentLv));
    this.setLabel('window/label_points', getText('text00217', plan.pointsLeft, plan.info.totalTalentPoint));
    this.list.show(plan.info.list);
  }

  private fillRow(row: Node, talent: Talent): void {
    const plan = this.plan!;
    const lv = plan.levelOf(talent);
    this.setSpriteNode(row.find('sprite_icon'), `texture/coachskills/${talent.pic}`, GameModule.Common);
    this.setRichText(row.find('rich_intro'), bonusText(talent, lv));
    this.setLabel(row.find('label_lv'), talent.maxLv ? getText('text00217', lv, talent.maxLv) : lv);
    for (const [name, by] of STEPS) {
      this.setShown(row.find(name), plan.canMove(talent, by));
      this.onClickNode(row.find(name), () => {
        plan.move(talent, by);
        this.showPlan(plan);
      });
    }
  }

  private confirm(): void {
    const changes = this.plan?.changeList;
    if (!changes) return;
    const confirmed = () => {
      toast('text01097');
      this.fetch();
    };
    Network.Instance.send(Actions.CoachGroupUpTalent, confirmed, changes);
  }

  private askToReset(): void {
    const reset = () => Network.Instance.send(Actions.CoachTalentReset, this.fetch);
    askThen(getText('text01562'), reset);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'tujian:tuJian/prefab_coachTalent': CoachTalent['args'];
  }
}
registerComponent('CoachTalent', CoachTalent);
