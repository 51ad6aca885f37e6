import { padEdges } from '../../../common/screen/padEdges';
import { toast } from '../../../common/tips/toast';
import { getText } from '../../../core/text/LanguageMgr';
import { RandomUtil } from '../../../core/util/RandomUtil';
import type { BaseView } from '../../../core/view/BaseView';
import { setLabel, setShown } from '../../../core/view/widgets';
import { type Tween, tween } from '../../../engine/motion/tween/Tween';
import type { Node } from '../../../engine/scene/Node';
import { KickSide, ShooterKind } from '../../../names/activities/penalty';
import { showLevelBar } from '../levelBar';
import type { PenaltyInfo } from '../records';

const FLOAT = { x: 44, from: 32, to: 47, seconds: 1 };

/** The counts and the three kick buttons over the penalty match. */
export class ActivityBattleDianqiuView {
  private readonly ui: Node;
  private skillTimes = 0;
  private floating?: Tween<Node>;

  constructor(
    private readonly root: BaseView,
    private readonly shoot: (side: KickSide, useSkill: boolean) => void,
  ) {
    this.ui = root.getNode('view')!;
    padEdges(this.ui);
    root.onClickNode('view/bot/left', () => shoot(KickSide.left, false));
    root.onClickNode('view/bot/right', () => shoot(KickSide.right, false));
    root.onClickNode('view/bot/mid', () => this.clickSkill());
  }

  /** `addExp` is what the last kick has brought. */
  show(info: PenaltyInfo, addExp = 0): void {
    const { ui } = this;
    const progress =
      info.penaltyMemberType === ShooterKind.role
        ? getText('text02146', info.process, info.maxProcess)
        : getText('text02147', info.greatMemberPieceNum);
    this.skillTimes = info.skillTimes;
    ui.active = true;
    setLabel(ui.find('top/label_skill'), getText('text00219', info.skillTimes));
    setLabel(ui.find('top/label_tip'), getText('text00222', info.maxMissScore));
    setLabel(ui.find('top/numbertip/label_MRtxt'), progress);
    setLabel(ui.find('bot/times/label_times'), getText('text00220', info.freeBattleTimes + info.battleTimes));
    setLabel(ui.find('bot/progress/Lv/label_lv'), info.lv);
    showLevelBar(ui.find('bot/progress'), info, 'text00232');
    setShown(ui.find('bot/mid/effect'), info.skillTimes !== 0);
    for (const [index, point] of ui.find('top/points')!.children.entries()) {
      point.active = index < info.maxMissScore;
      setShown(point.find('red'), index < info.missScore);
    }
    this.txtanim(info.lv < info.maxLv ? addExp : 0);
  }

  hide(): void {
    this.ui.active = false;
  }

  private clickSkill(): void {
    if (this.skillTimes === 0) toast('text00223');
    else this.shoot(RandomUtil.nextInt(KickSide.left, KickSide.right), true);
  }

  private txtanim(addExp: number): void {
    const label = this.ui.find('bot/progress/label_addnum')!;
    this.floating?.stop();
    label.active = addExp !== 0;
    if (!label.active) return;
    setLabel(label, `+${addExp}`);
    this.floating = tween(label)
      .set({ x: FLOAT.x, y: FLOAT.from, opacity: 255 })
      .to(FLOAT.seconds, { y: FLOAT.to, opacity: 0 }, { easing: 'cubicOut' })
      .call(() => setShown(label, false))
      .start();
    this.root.addTween(this.floating);
  }
}
