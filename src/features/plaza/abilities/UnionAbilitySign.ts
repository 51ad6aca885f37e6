import { core } from '../../../core/core';
import { gcore } from '../../../core/gcore';
import { Logger } from '../../../core/log/Logger';
import { popMgr } from '../../../core/view/popup/popMgr';
import { setShown } from '../../../core/view/widgets';
import { Skeleton } from '../../../engine/motion/skeleton/Skeleton';
import type { Node } from '../../../engine/scene/Node';
import { User } from '../../../model/User';
import { GameModule } from '../../../names/GameModule';
import { MusicRes } from '../../../names/MusicRes';
import { popType, popWeight } from '../../../names/screens/popups';
import { Actions, Network } from '../../../net/Network';
import { dressAsCast } from '../../../town/walk/figure/cast';
import { Ability } from '../field/Ability';
import { WaitBar } from '../field/WaitBar';
import type { Association } from '../records';
import type { UnionField } from '../street/UnionField';

const NEED_TIME = 2;
const CLERK = { skin: 'mimei', at: { x: -116, y: 172 }, turnsAt: -580, workSeconds: 1.5 };
const ClerkAnim = { idle: 'idle1', beckon: 'idle2', work: 'idle3' };

/** The desk at which one signs in once a day, by standing there for a moment. */
export class UnionAbilitySign extends Ability<UnionField> {
  private readonly bar = new WaitBar(this.node, NEED_TIME, () => this.sign());
  private lookUser = false;
  private roleNode?: Node;

  override init(): void {
    setShown(this.node.find('dialog'), this.isOpen);
    this.field.loadPrefab('buildings/prefab_union_building_sign_role', GameModule.Union, prefab => {
      this.roleNode = this.node.addChild(prefab.instantiate());
      this.roleNode.position = CLERK.at;
      this.roleNode.siblingIndex = 1;
      dressAsCast(this.clerk!, CLERK.skin, this.field.resLoader, () => this.watch(this.lookUser));
    });
  }

  override excutePreTrigger(): void {
    if (!this.isOpen) return;
    this.building.showRange();
    this.watch(true);
  }

  override excuteLeavePreTrigger(): void {
    if (!this.isOpen) return;
    this.building.hideRange();
    this.watch(false);
  }

  override excuteTrigger(): void {
    if (!this.isOpen) return;
    this.bar.start();
    core.audioMgr.playEffect(MusicRes.StreetSign1, GameModule.Music);
  }

  override excuteLeaveTrigger(): void {
    this.bar.stop();
  }

  override update(dt: number): void {
    if (this.lookUser && this.roleNode) this.roleNode.scaleX = this.field.user.node.x <= CLERK.turnsAt ? 1 : -1;
    this.bar.update(dt);
  }

  private get isOpen(): boolean {
    return this.field.association.data.myInfo.signFlag === 0;
  }

  private get clerk(): Skeleton | undefined {
    return this.roleNode?.find('role')?.get(Skeleton);
  }

  private watch(lookUser: boolean): void {
    this.lookUser = lookUser;
    this.clerk?.play(lookUser ? ClerkAnim.beckon : ClerkAnim.idle, true);
  }

  private sign(): void {
    const { field } = this;
    Logger.info('[Union][building]玩家签到');
    this.bar.stop();
    field.association.data.myInfo.signFlag = 1;
    Network.Instance.sendWithoutModal(
      Actions.UnionSign,
      field.whileThere(({ data }) => {
        core.audioMgr.playEffect(MusicRes.StreetSign2, GameModule.Music);
        gcore.uiMgr.showDropReward(
          data.reward,
          field.whileThere(() => this.work()),
          true,
        );
        setShown(this.node.find('dialog'), false);
        this.building.hideRange();
        field.association.refresh();
        offerGroupChat(field.association.data);
      }),
    );
  }

  private work(): void {
    this.clerk?.play(ClerkAnim.work);
    this.field.delay(() => this.clerk?.play(ClerkAnim.idle, true), CLERK.workSeconds);
  }
}

/** Once for each player and device, and not on the server's first day. */
function offerGroupChat({ serverOpenDay, qrCodeUrl }: Association): void {
  const key = `dropView_spec_${User.Instance.playerId}_wxgroup`;
  if (serverOpenDay <= 1 || !qrCodeUrl || core.storage.get(key, '0') !== '0') return;
  core.storage.set(key, '1');
  const open = () => gcore.uiMgr.openUI('prefab_wxgroup', GameModule.Activity_WxGroup, null, qrCodeUrl);
  popMgr.Instance.addPopup(popType.wxgroup, popWeight.normalActivity, open);
}
