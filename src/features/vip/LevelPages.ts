import { fillSlots } from '../../common/claim/fillSlots';
import { RecordList } from '../../common/screen/RecordList';
import { getText } from '../../core/text/LanguageMgr';
import type { BaseView } from '../../core/view/BaseView';
import { setRichText } from '../../core/view/widgets';
import { tween } from '../../engine/motion/tween/Tween';
import type { VipInfo, VipLevel } from '../../model/records/money/VipInfo';
import { TaskState } from '../../names/TaskState';

const FADE_SECONDS = 0.2;

/** The middle of the VIP dialog: what one level brings, and the way to the others. */
export class LevelPages {
  /** At first the level that comes next; only paging changes it. */
  private currDisplayLv?: number;
  private vips: VipLevel[] = [];
  private readonly privileges: RecordList<string>;

  constructor(private readonly view: BaseView) {
    this.privileges = new RecordList(view, 'window/mid/effectList', 'prefab_effectNode', (row, line) =>
      setRichText(row.find('intro'), getText('text01145', line)),
    );
    view.onClickNode('window/swapLv/turnNext', () => this.turn(1));
    view.onClickNode('window/swapLv/turnLast', () => this.turn(-1));
  }

  show({ vipInfo, vips }: VipInfo): void {
    this.vips = vips;
    if (this.currDisplayLv === undefined) this.goTo(vipInfo.isMaxLv ? vipInfo.lv : vipInfo.lv + 1);
    this.showLvInfo();
  }

  private goTo(level: number): void {
    this.currDisplayLv = level;
    this.view.setShown('window/swapLv/turnLast', level > 1);
    this.view.setShown('window/swapLv/turnNext', level < this.vips.length - 1);
  }

  private turn(by: number): void {
    const { view } = this;
    const page = view.getNode('window/mid')!;
    const turned = () => {
      page.opacity = 255;
      this.showLvInfo();
      view.setShown('window/swapLv', true);
    };
    view.setShown('window/swapLv', false);
    this.goTo(this.currDisplayLv! + by);
    view.addTween(tween(page).to(FADE_SECONDS, { opacity: 1 }).call(turned).start());
  }

  private showLvInfo(): void {
    const { view } = this;
    const level = this.vips[this.currDisplayLv!];
    if (!level) return;
    view.setLabel('window/mid/sprite_icon/intro', level.lv);
    view.setLabel('window/mid/label_level', getText('text01144', level.lv));
    this.privileges.show(level.intro.split(';').slice(0, -1));
    fillSlots(view.getNode('window/mid/rewards'), level.reward, level.rewardState === TaskState.claimed);
  }
}
