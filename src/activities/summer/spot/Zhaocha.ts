import { hasClaimable } from '../../../common/claim/taskRow';
import { padEdges } from '../../../common/screen/padEdges';
import { toast } from '../../../common/tips/toast';
import { getText } from '../../../core/text/LanguageMgr';
import { Sprite } from '../../../engine/draw/sprite/Sprite';
import { registerComponent } from '../../../engine/scene/registry';
import { ActivityId } from '../../../names/activities/ActivityId';
import { SPOT_LEVELS } from '../../../names/activities/spotLevels';
import { SPOT_TASKS } from '../../../names/activities/summer';
import { Actions, Network } from '../../../net/Network';
import type { ClaimReply } from '../../frame/ActivityModel';
import { type ActivitySettings, ActivityWindow } from '../../frame/ActivityWindow';
import type { SpotInfo } from '../records';
import { FULL_SCREEN, openSummerView } from '../screens';
import { AttemptEnd } from './Attempt';
import { spotLevel } from './ZhaochaConfig';
import type { AttemptResult } from './ZhaochaResult';

/** When none is left for today, the last one stays on show. */
const currMission = ({ passed, max }: SpotInfo) => Math.max(1, Math.min(passed + 1, max));
const isWaiting = ({ passed, max }: SpotInfo) => passed < max;

/** The way into the picture game: it shows the next level, and reports those that are passed. */
export class Zhaocha extends ActivityWindow<SpotInfo> {
  protected readonly settings: ActivitySettings = { ...FULL_SCREEN, id: ActivityId.DLS_ZhaoCha };

  /** `onDone` follows the new details. */
  claimTasks(onDone: () => void): void {
    this.claim(SPOT_TASKS, { order: 'popupFirst', onDone });
  }

  protected onOpen(): void {
    padEdges(this.node);
    this.onClickNode('mid/btn_enter', this.enter);
    this.onClickNode('mid/btn_tip', () => openSummerView('zhaocha/prefab_dls_zhaocha_tip'));
    this.onClickNode('mid/btn_reward', () => openSummerView('zhaocha/prefab_dls_zhaocha_reward', this));
  }

  protected draw(info: SpotInfo): void {
    const level = spotLevel(currMission(info));
    this.setLabel('mid/label_mission', level.name);
    this.setSpriteNode('mid/sprite_pic', level.picture('bot'), this.module, false);
    this.setShown('mid/pass', info.passed === SPOT_LEVELS);
    this.setShown('mid/btn_enter', info.passed < SPOT_LEVELS);
    this.setLabel('mid/btn_enter/label_btn', getText(isWaiting(info) ? 'text00463' : 'text01893'));
    this.findComponent('mid/btn_enter', Sprite)!.gray = !isWaiting(info);
    this.setShown('mid/btn_reward/redTip', hasClaimable(info.taskList));
  }

  protected override hasTip(info: SpotInfo): boolean {
    return isWaiting(info) || hasClaimable(info.taskList);
  }

  private enter(): void {
    const info = this.info!;
    if (!isWaiting(info)) return toast('text01893');
    const onEnd = (end: AttemptEnd, closeFunction: () => void) =>
      this.showResult(currMission(info), end, closeFunction);
    openSummerView('zhaocha/prefab_dls_zhaocha_mission', spotLevel(currMission(info)), onEnd);
  }

  private showResult(mission: number, result: AttemptEnd, closeFunction: () => void): void {
    const enter = this.whileOpen(() => this.enter());
    const isLast = mission === this.info!.max;
    const show = (reward?: ClaimReply['reward']) => {
      const nextMissionFunction = () => this.model.fetch(isLast ? undefined : enter);
      const record: AttemptResult = {
        data: spotLevel(mission),
        result,
        reward,
        isLast,
        closeFunction,
        restartFunction: enter,
        nextMissionFunction,
      };
      openSummerView('zhaocha/prefab_dls_zhaocha_result', record);
    };
    if (result !== AttemptEnd.won) return show();
    Network.Instance.safeSend(
      Actions.ActivityGetReward,
      ({ data }) => show((data as ClaimReply).reward),
      this.settings.id,
      mission,
    );
  }
}
registerComponent('Zhaocha', Zhaocha);
