import { gcore } from '../../core/gcore';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { User } from '../../model/User';
import { FuncId } from '../../names/FuncId';
import { Actions, Network } from '../../net/Network';

/** As many sweeps or storms as one tap makes. */
export const SEVERAL = 10;

export const maySweepSeveral = (): boolean => User.Instance.isFuncOpen(FuncId.ArmyTenRushAttack);

/** Gets what the player is being shown. */
export type OnDrops = (drops: RewardRecord[]) => void;

const instantWin =
  (action: typeof Actions.quickAtt | typeof Actions.StormPowerAtt) =>
  (stageId: number, count: number, done: OnDrops): void => {
    const show = ({ data }: { data: { drop?: RewardRecord[][] | null } }) => {
      const drops = data.drop?.[0] ?? [];
      gcore.uiMgr.showDropReward(drops);
      done(drops);
    };
    Network.Instance.send(action, show, stageId, count);
  };

/** Both win a stage so many times without a match, and show what it drops. */
export const sweep = instantWin(Actions.quickAtt);
export const storm = instantWin(Actions.StormPowerAtt);
