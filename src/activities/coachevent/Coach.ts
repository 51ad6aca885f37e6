import { ActivityManager } from '../../common/activity/ActivityManager';
import { runningCoachEdition } from '../../common/activity/coachEditions';
import { claim } from '../../common/claim/claim';
import { hasClaimable } from '../../common/claim/taskRow';
import { TEN } from '../../common/draw/prices';
import { afterLostAnswer } from '../../common/screen/afterLostAnswer';
import { padEdges } from '../../common/screen/padEdges';
import { isFreePack } from '../../common/shop/packRow';
import { core } from '../../core/core';
import { EventMessage } from '../../core/EventMessage';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { COACH_EDITIONS } from '../../names/activities/activity';
import { TopUILayout } from '../../names/screens/topBar';
import { Actions, Network } from '../../net/Network';
import { ActivityModel } from '../frame/ActivityModel';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import { CoachAttr } from './CoachAttr';
import { CoachGift } from './CoachGift';
import { CoachLeaderboard } from './CoachLeaderboard';
import { CoachTalk } from './CoachTalk';
import { CoachTanpan } from './CoachTanpan';
import { CoachTask } from './CoachTask';
import { showCandidates, showCoach, showDrawButtons } from './coachScreen';
import type { CoachEventInfo, CoachProgress, NegotiationInfo, TalkReply } from './records';

/** Wins a coach by talking with him, in any of the event's editions. */
export class Coach extends ActivityWindow<CoachEventInfo> {
  declare args: [coachId?: number | string | null, mode?: string | null, id?: ActivityId | null];
  protected readonly settings: ActivitySettings = {
    id: ActivityId.Coach,
    closers: ['btn_back'],
    layout: TopUILayout.activity_coach,
    marksOpened: true,
    time: { path: 'time/txt', key: 'text00240', fromList: true },
  };
  private negotiation!: ActivityModel<NegotiationInfo>;
  private readonly attrs = new CoachAttr(this);
  private readonly talk = new CoachTalk(this);
  private readonly leaderboard = new CoachLeaderboard(this);
  private readonly tasks = new CoachTask(this, ({ id }) =>
    claim(Actions.ActivityGetReward, [this.settings.id, id], { refetch: this.refresh }),
  );
  private readonly gifts = new CoachGift(this, pack => this.buy(pack, { withPrize: false }));
  private readonly tanpan = new CoachTanpan(this, () =>
    this.negotiation.claim('', { order: 'fetchFirst', onReply: () => this.model.fetch() }),
  );

  /** With the negotiation, whose score rises with the talks, and whose red dot is here. */
  override readonly refresh = (): void => {
    const fetchEvent = () => this.model.fetch();
    if (ActivityManager.Instance.isListedAsRunning(this.negotiation.id)) this.negotiation.fetch(fetchEvent, fetchEvent);
    else fetchEvent();
  };

  protected override settingsFromArgs(): Partial<ActivitySettings> {
    return { id: this.args[2] ?? runningCoachEdition() ?? ActivityId.Coach };
  }

  protected onOpen(): void {
    const [coachId, mode] = this.args;
    const withNegotiation = (open: (info: NegotiationInfo) => void) => () =>
      this.negotiation.fetch(() => open(this.negotiation.info!));
    this.negotiation = new ActivityModel<NegotiationInfo>(this, ActivityId.CoachTanPanLeader, {
      onInfo: info => this.takeNegotiation(info),
    });
    if (coachId) this.info!.coachId = Number(coachId);
    this.onClickNode('btnTip', () => this.setShown('tip', true));
    this.onClickNode('tip/sprite_btn', () => this.setShown('tip', false));
    this.onClickNode('btn_attrdetail', () => this.currCoach && this.attrs.open(this.currCoach));
    this.onClickNode('btn_free', () => this.talkTimes(1));
    this.onClickNode('btn_cost', () => this.talkTimes(TEN));
    this.onClickNode('side/btn_task', () => this.tasks.open(this.info!.taskList));
    this.onClickNode('side/btn_shop', () => this.gifts.open(this.info!.packList));
    this.onClickNode(
      'side/btn_tanpan',
      withNegotiation(info => this.tanpan.open(this.withEdition(info))),
    );
    this.onClickNode(
      'side/btn_leaderboard',
      withNegotiation(info => this.leaderboard.open(info)),
    );
    padEdges(this.node);
    core.message.on(EventMessage.GAME_OPENPANEL, this.handleClose, this);
    // A talk whose answer has got lost may have been the free one. Without the negotiation: where a slow server lets one question
    // after the other wait, the connection is built anew, and both would be asked again.
    afterLostAnswer(this, () => this.model.fetch());
    if (mode === 'gift') this.gifts.open(this.info!.packList);
  }

  protected draw(info: CoachEventInfo): void {
    const { currCoach } = this;
    const negotiation = ActivityManager.Instance.getActivity(ActivityId.CoachTanPanLeader);
    this.setShown('side/btn_tanpan', !!negotiation);
    this.setShown('side/btn_leaderboard', !!negotiation?.data.isOpenRank);
    if (currCoach) showCoach(this, currCoach);
    showCandidates(this, info.progressInfo, currCoach, coach => this.choose(coach));
    showDrawButtons(this, info);
    this.tasks.update(info.taskList);
    this.gifts.update(info.packList);

    const dots = {
      btn_task: hasClaimable(info.taskList),
      btn_shop: info.packList.some(isFreePack),
      btn_tanpan: hasClaimable(this.negotiation.activity?.detailData?.taskList),
    };
    for (const [button, isLit] of Object.entries(dots)) this.setShown(`side/${button}/redTip`, isLit);
    if (info.freeTimes === 0 && info.itemNum < TEN && !Object.values(dots).includes(true)) this.model.setTip(false);
  }

  /** An id that names no candidate gives the first one. */
  private get currCoach(): CoachProgress | undefined {
    const { progressInfo, coachId } = this.info!;
    return progressInfo.find(coach => Number(coach.coachId) === Number(coachId)) ?? progressInfo[0];
  }

  private withEdition(info: NegotiationInfo) {
    return { ...info, edition: COACH_EDITIONS.indexOf(this.settings.id) + 1 };
  }

  private takeNegotiation(info: NegotiationInfo): void {
    this.negotiation.setTip(hasClaimable(info.taskList));
    this.tanpan.update(this.withEdition(info));
    this.redraw();
  }

  private talkTimes(times: number): void {
    const currCoach = this.currCoach;
    const show = ({ data }: { data: unknown }) => {
      if (currCoach) this.talk.open({ ...(data as TalkReply), currCoach });
      this.refresh();
    };
    Network.Instance.send(Actions.ActivityDraw, this.whileOpen(show), this.settings.id, times);
  }

  private choose({ coachId }: CoachProgress): void {
    const take = ({ data }: { data: unknown }) => {
      this.model.info = data as CoachEventInfo;
      this.redraw();
    };
    Network.Instance.send(Actions.ActivityChooseCoach, this.whileOpen(take), this.settings.id, coachId, '');
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-coach:prefab_coach': Coach['args'];
  }
}
registerComponent('Coach', Coach);
