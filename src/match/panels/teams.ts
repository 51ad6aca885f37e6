import { BattleType } from '../../names/match/battle';
import type { BattleEngine } from '../BattleEngine';
import type { Side } from './figures';

/** The countries for which the teams of the world event play; other matches have none. */
export function countriesOf({ battleType, data }: BattleEngine): Partial<Record<Side, string>> {
  if (battleType !== BattleType.worldcup_xiaozu && battleType !== BattleType.worldcup_taotai) return {};
  return { left: data.metaData?.hostInfo?.countryPic, right: data.metaData?.guestInfo?.countryPic };
}
