import type { MatchResult } from '../../../../src/model/records/match/MatchResult';
import type { Account } from '../../Account';
import { sendMail } from '../../society/mail';
import type { Running } from './Running';

/** Tells a user by mail how a match has ended that went on without him, and what it has paid. Friendlies count for nothing. */
export function tellMissed(account: Account, { fixture, stake }: Running, result: MatchResult): void {
  if (!stake || fixture.script) return;
  const { host, guest } = fixture;
  const { hostScore, guestScore, hostSpotScore, guestSpotScore, reward = [] } = result;
  const spots = hostSpotScore === undefined ? '' : `（点球${hostSpotScore}:${guestSpotScore}）`;
  const paid = reward.map(({ name, num }) => `${name}×${num}`).join('、');
  sendMail(account, {
    title: '比赛结果',
    content: [
      '你离开后，比赛已经踢完：',
      `${host.name} ${hostScore}:${guestScore} ${guest.name}${spots}`,
      ...(paid ? [`奖励已经发放：${paid}`] : []),
    ].join('\n'),
  });
}
