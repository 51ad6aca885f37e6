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

/** He runs cheering past the user, with a banner or a party popper, and leaves the town unless he has something else to do. */
export function runBy(scene: Scene, fan: CityPlayer, banner?: Banner, onEnd = () => scene.remove(fan)): void {
  const anim = banner ? CityPlayerAnim.huanhu_move : CityPlayerAnim.lapao_move;
  fan.startParty({ seconds: partySeconds(), anim, holdSprite: banner?.[0], holdPos: banner?.[1], onEnd });
}

/** He waves a banner where he stands. */
export function wave(fan: CityPlayer, [holdSprite, holdPos]: Banner): void {
  fan.startParty({ seconds: partySeconds(), anim: CityPlayerAnim.huanhu_move, holdSprite, holdPos, stay: true });
}
