/*
 * Replaces the wording of the bubble's lines: the picture and, for 12 pieces, `x12`, where the
 * base takes a language text.
 */
import type { RewardRecord } from '../../../model/records/RewardRecord';
import { outlineWidth } from '../rewardFlight';
import { RewardBubbleView } from './RewardBubbleView';

/** The jersey workshop, which counts in pieces. */
export class QiuyiView extends RewardBubbleView {
  protected override textOf({ pic, num }: RewardRecord): string {
    return `<b><outline color =black width=${outlineWidth()}><img src ="sprite_${pic}" />x${num}`;
  }
}
