import { WindowDialog } from '../../../common/screen/WindowDialog';
import { Logger } from '../../../core/log/Logger';
import { getText } from '../../../core/text/LanguageMgr';
import { setLabel, setShown } from '../../../core/view/widgets';
import { registerComponent } from '../../../engine/scene/registry';
import { ActivityId } from '../../../names/activities/ActivityId';
import { type KickSide, ShooterKind, WITH_SKILL } from '../../../names/activities/penalty';
import type { ActivityBattleType } from '../../../names/match/battle';
import { Actions, Network } from '../../../net/Network';
import { ActivityModel } from '../../frame/ActivityModel';
import type { KickReply, PenaltyInfo } from '../records';
import { ActivityBattleDianqiuView } from './ActivityBattleDianqiuView';
import { ActivityDianQiuField } from './ActivityDianQiuField';
import { ActvityBattleDianQiuFlow } from './ActvityBattleDianQiuFlow';

/** The penalty match: one kick after the other, each decided by the server, until none is left or the player leaves. */
export class ActivityBattle extends WindowDialog {
  declare args: [data: PenaltyInfo, type: ActivityBattleType, closeCallback?: () => void];
  protected override readonly settings = { closers: [] };
  private data!: PenaltyInfo;
  private model!: ActivityModel<PenaltyInfo>;
  private field!: ActivityDianQiuField;
  private hud!: ActivityBattleDianqiuView;
  private state: 'assembling' | 'waiting' | 'kicking' | 'over' = 'assembling';
  private winTimes = 0;

  protected onOpen(): void {
    [this.data] = this.args;
    this.model = new ActivityModel<PenaltyInfo>(this, ActivityId.DianQiu, {
      onInfo: info => {
        this.data = info;
      },
    });
    this.hud = new ActivityBattleDianqiuView(this, (side, useSkill) => this.shoot(side, useSkill));
    this.hud.show(this.data);
    this.onClickNode('view/btn_back', this.showResult);
    this.field = new ActivityDianQiuField(this, this.data.reward![0]!, () => this.initFinish());
  }

  protected override onLeave(): void {
    this.args[2]?.();
  }

  private initFinish(): void {
    Logger.info('[ActivityBattle]活动战斗初始化完毕开始战斗');
    if (this.state === 'assembling') this.state = 'waiting';
  }

  private shoot(side: KickSide, useSkill: boolean): void {
    if (this.state !== 'waiting') return;
    const play = this.whileOpen(({ data }: { data: unknown }) => this.enterFlow(side, data as KickReply));
    Network.Instance.send(Actions.ActivityGetReward, play, ActivityId.DianQiu, `${side}${useSkill ? WITH_SKILL : ''}`);
  }

  /** What comes next depends on the new details, so it waits for them as for the shot. */
  private enterFlow(side: KickSide, kick: KickReply): void {
    if (this.state !== 'waiting') return;
    let missing = 2;
    const arrive = this.whileOpen(() => --missing === 0 && this.goOn(kick));
    this.state = 'kicking';
    if (kick.win) this.winTimes += 1;
    this.hud.hide();
    new ActvityBattleDianQiuFlow(this, this.field, side, kick).start(arrive);
    this.model.fetch(arrive, arrive);
  }

  private goOn({ addExp }: KickReply): void {
    if (this.data.battleTimes === 0) return this.showResult();
    this.state = 'waiting';
    this.field.reset();
    this.hud.show(this.data, addExp ?? 0);
  }

  private showResult(): void {
    const result = this.getNode('result')!;
    this.state = 'over';
    this.hud.hide();
    result.active = true;
    setLabel(result.find('label_score'), getText('text00224', this.winTimes));
    setShown(result.find('sprite_bg'), this.data.penaltyMemberType === ShooterKind.role);
    this.onClickNode(result.find('sprite_mask'), this.handleClose);
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'activity-battle:prefab_activity_battle': ActivityBattle['args'];
  }
}
registerComponent('ActivityBattle', ActivityBattle);
