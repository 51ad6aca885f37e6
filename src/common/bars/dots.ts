import { core } from '../../core/core';
import { User } from '../../model/User';

/** A dot is written as "key.field"; a bare key stands for its `hasTips`. */
function fieldOf(dot: string): unknown {
  const [key = '', field = 'hasTips'] = dot.split('.');
  return User.Instance.TipsMap[key]?.[field];
}

/** Whether the server has set any of these red dots. */
export const anyDot = (...dots: string[]): boolean => dots.some(dot => Boolean(fieldOf(dot)));

/** A dot that counts; 0 when the server has not told of it. */
export const countOf = (dot: string): number => Number(fieldOf(dot)) || 0;

/** Whether the server has told anything under one of these keys. */
export const anyRecord = (...keys: string[]): boolean => keys.some(key => Boolean(User.Instance.TipsMap[key]));

const TICKETS_FOR_TEN = 10;

/** The tickets that a draw's record counts are enough for ten draws. */
export const canDrawTen = (key: string): boolean => countOf(`${key}.ticket`) >= TICKETS_FOR_TEN;

/** Whether the player has seen today's vehicles; a dot for them is then none any more. */
export function dailyHasOpenTransport(): boolean {
  const { playerId, logDay } = User.Instance;
  return core.storage.getNumber(`TransportShop_dailyOpen_${playerId}_${logDay}`) !== 0;
}

export const hasTransportDot = (): boolean => anyDot('Transport') && !dailyHasOpenTransport();
