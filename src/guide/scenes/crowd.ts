import { RandomUtil } from '../../core/util/RandomUtil';
import { CityPlayerAnim } from '../../names/town';
import type { CityPlayer } from '../../town/figure/CityPlayer';
import type { Scene } from './Scene';

/** Which banner is held, and where. */
export type Banner = readonly [picture: string, at: { x: number; y: number }];

export const Banners = {
  small: ['1', { x: -14, y: 5 }],
  wide: ['2', { x: 63, y: -16 }],
} as const satisfies Record<string, Banner>;

const partySeconds = () => 0.1 * RandomUtil.nextInt(40, 60);

/** He runs cheering past the user, with a banner or a party popper, and leaves the town. */
export function runBy(scene: Scene, fan: CityPlayer, banner?: Banner): void {
  const anim = banner ? CityPlayerAnim.huanhu_move : CityPlayerAnim.lapao_move;
  fan.startParty(partySeconds(), anim, false, banner?.[0], banner?.[1], () => scene.remove(fan));
}

/** He waves a banner where he stands. */
export function wave(fan: CityPlayer, [picture, at]: Banner): void {
  fan.startParty(partySeconds(), CityPlayerAnim.huanhu_move, false, picture, at, null, true);
}
