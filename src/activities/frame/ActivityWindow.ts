import type { NormalActivity } from '../../common/activity/NormalActivity';
import { catchUnmeantTap } from '../../common/screen/secondTap';
import { WindowDialog, type WindowSettings } from '../../common/screen/WindowDialog';
import { buyPack, type PackSeller } from '../../common/shop/buyPack';
import type { Timed } from '../../model/records/activities/ActivityRows';
import type { ActivityId } from '../../names/activities/ActivityId';
import { ActivityModel, type ClaimOptions, type ClaimOrder, type ClaimReply } from './ActivityModel';
import { showTimeLine, type TimeLine } from './timeLine';

/** How the window of one activity differs from the others. */
export interface ActivitySettings extends WindowSettings {
  id: ActivityId;
  /** By default it shows with its details. Else it shows at once and fetches at once, or once it has grown. */
  opening?: 'dialogFirst' | 'animationFirst';
  time?: TimeLine;
  /** 'together' when absent. */
  claimOrder?: ClaimOrder;
  /** Each reply sets the marks of being opened, which some activities keep. */
  marksOpened?: boolean;
  /** Of the request for the details. */
  infoParam?: string | number;
}

/**
 * The window of an activity. It fetches the details, draws each reply, and keeps the time line and the red dot. Write
 * `onOpen` for the wiring and `draw`; `hasTip` and `onLeave` if needed.
 */
export abstract class ActivityWindow<Info extends Timed> extends WindowDialog {
  /** Once it is open, these are complete with what its arguments say. */
  protected abstract override settings: ActivitySettings;
  protected model!: ActivityModel<Info>;
  private isShown = false;

  /** Absent until the first reply. */
  get info(): Info | undefined {
    return this.model.info;
  }

  get activity(): NormalActivity<Info> | null {
    return this.model.activity;
  }

  override onCreate(): void {
    this.settings = { ...this.settings, ...this.settingsFromArgs() };
    const { id, opening, infoParam } = this.settings;
    this.model = new ActivityModel<Info>(this, id, {
      param: infoParam,
      onInfo: info => this.take(info),
    });
    if (opening) this.showWindow();
    if (opening !== 'animationFirst') this.fetchFirst();
  }

  /** Fetches the details anew, and draws them. */
  readonly refresh = (): void => this.model.fetch();

  /** Draws the details at hand again, as after a change of tabs. */
  readonly redraw = (): void => {
    if (this.info) this.draw(this.info);
  };

  /** Claims, shows the rewards and fetches anew, in the order of the settings. */
  claim<Reply extends ClaimReply = ClaimReply>(param?: string | number, options?: ClaimOptions<Reply>): void {
    this.model.claim(param, { order: this.settings.claimOrder, ...options });
  }

  /** Takes a pack of the activity on the road that it has, and fetches anew. */
  buy(pack: Parameters<typeof buyPack>[0], seller?: Partial<PackSeller>): void {
    buyPack(pack, { from: this.settings.id, refetch: this.refresh, ...seller });
  }

  protected abstract draw(info: Info): void;

  /** For a window that serves several activities: what its arguments change of its settings. */
  protected settingsFromArgs(): Partial<ActivitySettings> {
    return {};
  }

  /** The activity's red dot by these details. Nothing leaves it as the list has set it. */
  protected hasTip(_info: Info): boolean | undefined {
    return undefined;
  }

  protected override onGrown(): void {
    if (this.settings.opening === 'animationFirst') this.fetchFirst();
  }

  protected onFirstDraw(): void {}

  private fetchFirst(): void {
    this.model.fetch(
      this.whileOpen(() => this.onFirstDraw()),
      this.whileOpen(() => this.isShown || this.close()),
    );
  }

  private showWindow(): void {
    this.isShown = true;
    super.onCreate();
    // It may have opened by itself, with a price under a finger that is still tapping.
    if (this.settings.isPopup && !this.markClose) catchUnmeantTap();
  }

  private take(info: Info): void {
    const { marksOpened, time } = this.settings;
    if (marksOpened) this.model.markOpened();
    if (!this.isShown) this.showWindow();
    if (this.markClose) return;
    const leftTime = (time?.fromList ? undefined : info.leftTime) ?? this.activity?.data.leftTime ?? 0;
    if (time) showTimeLine(this, time, leftTime, () => this.handleClose());
    const tip = this.hasTip(info);
    if (tip !== undefined) this.model.setTip(tip);
    this.draw(info);
  }
}
