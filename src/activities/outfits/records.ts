import type { StepPack, Timed } from '../../model/records/activities/ActivityRows';
import type { PayInfo } from '../../model/records/money/PayInfo';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { ActivityId } from '../../names/activities/ActivityId';

export interface ChainInfo extends Timed {
  packList: StepPack[];
}

export interface SinglePack {
  /** 1 once it is bought. */
  state: number;
  payNum: number;
  payInfo: PayInfo;
  reward: RewardRecord[];
}

export interface SinglePackInfo extends Timed {
  packList: SinglePack[];
  /** Of the first of two stages: "0" or "1", for its backdrop. */
  style?: string;
}

declare module '../../net/Replies' {
  interface ActivityInfos {
    [ActivityId.HaoLi]: ChainInfo;
    [ActivityId.HaoLi2]: ChainInfo;
    [ActivityId.MagicMan]: ChainInfo;
    [ActivityId.DLS_lianhuangou]: ChainInfo;
    [ActivityId.GongFangDuiJue]: ChainInfo;
    [ActivityId.JinXueJiuShu]: ChainInfo;
    [ActivityId.SaiYaRen]: SinglePackInfo;
    [ActivityId.WordQiuWang]: SinglePackInfo;
  }
}
