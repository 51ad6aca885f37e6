import { CityFSMState } from '../../city/CityConst';
import { WalkerState } from '../../walk/states/WalkerState';
import type { CityPlayer } from '../CityPlayer';
import { CityAutoMoveState } from './CityAutoMoveState';
import { CityFollowState } from './CityFollowState';
import { CityGecaoState } from './CityGecaoState';
import { CityGuideFolloState } from './CityGuideFolloState';
import { CityIdleState } from './CityIdleState';
import { CityMoveState } from './CityMoveState';
import { CityPartyState } from './CityPartyState';
import { CityZaqiangState } from './CityZaqiangState';

/** The class of each state. */
export const cityStates: Record<CityFSMState, new (player: CityPlayer) => WalkerState> = {
  [CityFSMState.idle]: CityIdleState,
  [CityFSMState.move]: CityMoveState,
  [CityFSMState.auto_move]: CityAutoMoveState,
  [CityFSMState.none]: WalkerState,
  [CityFSMState.gecao]: CityGecaoState,
  [CityFSMState.zaqiang]: CityZaqiangState,
  [CityFSMState.party]: CityPartyState,
  [CityFSMState.follow]: CityFollowState,
  [CityFSMState.guideFollow]: CityGuideFolloState,
};
