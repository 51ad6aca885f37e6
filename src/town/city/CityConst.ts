import { RandomUtil } from '../../core/util/RandomUtil';
import { User } from '../../model/User';
import { BRAZIL } from '../../names/town';

export { CityPhyGroup, CityPlayerAnim } from '../../names/town';
export { CityPlayerCloth } from '../walk/figure/cast';
export { WalkLayer as CityLayer } from '../walk/WalkLayer';

/** What a figure of the town can be doing. */
export enum CityFSMState {
  idle = 0,
  move = 1,
  auto_move = 2,
  none = 3,
  /** Mows grass. */
  gecao = 4,
  /** Breaks a wall. */
  zaqiang = 5,
  party = 6,
  /** Brings a street box. */
  follow = 7,
  guideFollow = 8,
}

const chestBoxPlayer = ['laoban', 'jizhe', 'mimei', 'qiumi'];

/** The townspeople who bring street boxes. */
export const CityCasualPlayer = {
  chestBoxPlayer,
  getCasualChestBoxPlayer: (): string => RandomUtil.pick(chestBoxPlayer),
};

/** The player has moved on to the second town. */
export const isBrazil = (): boolean => User.Instance.dlcVersion === BRAZIL;

/** The player goes through the shorter tutorial, which has a street of its own. */
export const isGuideType1 = (): boolean => User.Instance.guideType === 1;
