import type { CardRecord } from '../../../model/records/squad/CardRecord';
import type { VideoRecord } from '../../../model/records/squad/VideoRecord';
import { VideoState } from '../../../names/squad/growth';
import { byPositionClass, videoState } from '../../growth/SkillVideoItemCompt';

/** The videos of other players that suit a card's position: his own first, then active, ready and locked ones. */
export function offeredVideos(
  videos: readonly VideoRecord[],
  card: Pick<CardRecord, 'playerMemberId' | 'memberId' | 'memberType'>,
): VideoRecord[] {
  const isHis = ({ equipId }: VideoRecord) => Number(equipId === card.playerMemberId);
  const rank = (video: VideoRecord) => Math.min(videoState(video), VideoState.active);
  return videos
    .filter(
      ({ memberId, condition }) => memberId !== card.memberId && condition.split(',').includes(`${card.memberType}`),
    )
    .sort((a, b) => isHis(b) - isHis(a) || rank(b) - rank(a) || b.star - a.star || byPositionClass(a, b));
}
