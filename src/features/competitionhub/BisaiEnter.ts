import { PreloadManager } from '../../common/preload/PreloadManager';
import { FullPanel } from '../../common/screen/FullPanel';
import { onSwipe } from '../../common/screen/swipe';
import { toast } from '../../common/tips/toast';
import { gcore } from '../../core/gcore';
import { tween } from '../../engine/motion/tween/Tween';
import { registerComponent } from '../../engine/scene/registry';
import { GameConst } from '../../model/const/GameConst';
import { triggerGuide } from '../../model/guideEvents';
import { branchGuide } from '../../model/guides';
import type { BannerRecord } from '../../model/records/activities/BannerRecord';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { TopUILayout } from '../../names/screens/topBar';
import { Actions, Network } from '../../net/Network';
import { type Banner, banners } from './banners';
import { type Entry, hotEntry, plainEntries } from './entries';

const PAGES = [1, 2];
const PAGE_WIDTH = 750;
/** Units a second. */
const SLIDE_SPEED = 1500;
const SWIPE = 50;
const JUMPS: Partial<Record<number, () => void>> = { 3: plainEntries.challenge.open, 4: plainEntries.ranked.open };

/** The competition hub: two pages of buttons, each of which opens a competition. */
export class BisaiEnter extends FullPanel {
  declare args: [finishback?: (() => void) | null, openIndex?: number | null, page?: number | null];
  protected readonly settings = { name: 'Arena', layout: TopUILayout.arena_enter, keepsBar: true };
  private readonly records = new Map<Banner, BannerRecord>();
  private currPage = 1;

  protected onOpen(): void {
    const [finishback, openIndex, page] = this.args;
    const { dlcVersion } = User.Instance;
    for (const entry of Object.values(plainEntries)) this.showEntry(entry, entry.open);
    this.showEntry(hotEntry, () => this.openHot());
    for (const banner of banners) this.showEntry(banner, () => banner.press(this.records.get(banner)));
    if (dlcVersion > 0) this.showIcon(plainEntries.league, `enter/sprite_icon_liansai${dlcVersion}`);

    this.showPage(branchGuide.isCurrGuideEqual(GameConst.guide_branch_TeamBattle) ? 2 : page || 1);
    for (const other of PAGES) this.pageNode(other).x = this.placeOf(other);
    JUMPS[openIndex ?? 0]?.();

    this.addOnceTask(() => {
      triggerGuide(Events.Event_Guide_Trigger_EnterBisaiEnter);
      onSwipe(this.getNode('pageTag')!, SWIPE, by => this.turn(by));
    });
    for (const other of PAGES) this.onClickNode(`pageTag/page${other}`, () => this.slideTo(other));
    if (finishback) this.delayTask(finishback, 0.01);
    const { matchmaking: _, ...early } = plainEntries;
    for (const entry of [...Object.values(early), hotEntry]) preload(entry);
  }

  protected override onLeave(): void {
    triggerGuide(Events.Event_Guide_Trigger_CloseBisaiEnter);
  }

  /** The callback and the jump are for the first opening. */
  protected override argsOnReturn(): unknown[] {
    return [undefined, 0, this.args[2]];
  }

  private showEntry({ path, gate, hasDot }: Entry, press: () => void): void {
    const isOpen = User.Instance.isFuncOpen(gate);
    const { openIntro, openIntro2, isDateOpen } = User.Instance.getFuncData(gate) ?? {};
    this.onClickNode(path, press);
    this.setShown(`${path}/redTip`, isOpen && hasDot());
    this.setShown(`${path}/lock`, !isOpen);
    this.setLabel(`${path}/lock/txt_intro`, (isDateOpen ? openIntro : openIntro2 || openIntro) ?? '');
  }

  private showIcon({ path }: Entry, picture: string): void {
    this.setSpriteNode(`${path}/icon`, picture, GameModule.BisaiEnter, false);
  }

  private openHot(): void {
    Network.Instance.send(
      Actions.HotGetPowerInfo,
      this.whileOpen(({ data }) => void gcore.uiMgr.openPanel('prefab_hot', GameModule.Hot, data)),
      0,
    );
  }

  private turn(by: number): void {
    if (PAGES.includes(this.currPage + by)) this.slideTo(this.currPage + by);
    else toast(by > 0 ? 'text00353' : 'text00354');
  }

  private slideTo(page: number): void {
    this.showPage(page);
    this.tweenContainer.stopAllTween();
    const seconds = Math.abs(this.pageNode(page).x) / SLIDE_SPEED;
    for (const other of PAGES)
      this.addTween(
        tween(this.pageNode(other))
          .to(seconds, { x: this.placeOf(other) }, { easing: 'cubicOut' })
          .start(),
      );
  }

  private showPage(page: number): void {
    this.currPage = page;
    for (const other of PAGES) {
      const dot = `enter/sprite_spot_${other === page ? 'light' : 'dark'}`;
      this.setSpriteNode(`pageTag/page${other}/sprite_tag`, dot, GameModule.BisaiEnter, false);
    }
    if (page === 1) return;
    for (const entry of [...banners, plainEntries.matchmaking]) preload(entry);
    for (const banner of banners)
      if (User.Instance.isFuncOpen(banner.gate) && !this.records.has(banner))
        Network.Instance.send(
          banner.action,
          this.whileOpen(({ data }) => this.showBanner(banner, data)),
        );
  }

  private showBanner(banner: Banner, record: BannerRecord): void {
    this.records.set(banner, record);
    if (banner.icon) this.showIcon(banner, banner.icon);
    const text = banner.texts[record.step]?.(record);
    if (text === undefined) return;
    this.setShown(`${banner.path}/info`, true);
    this.setRichText(`${banner.path}/info/rich_info`, text);
  }

  private pageNode(page: number) {
    return this.getNode(`pages/page${page}`)!;
  }

  private placeOf(page: number): number {
    return ((page - this.currPage) * PAGE_WIDTH) / this.getNode('pages')!.scaleX;
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'bisaienter:prefab_bisaiEnter': BisaiEnter['args'];
  }
}
registerComponent('BisaiEnter', BisaiEnter);

function preload({ preloads, gate }: Entry): void {
  for (const module of preloads) PreloadManager.Instance.loadChildGameModuleWithFuncId(module, gate);
}
