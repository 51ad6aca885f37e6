import type { StarCost, VideoState } from '../../../names/squad/growth';
import type { RewardRecord } from '../RewardRecord';

/** A skill of one player that others learn from a video. */
export interface VideoRecord {
  skillId: number;
  skillName: string;
  skillIntro?: string;
  /** Counts as active when absent. */
  state?: VideoState;
  canUpStar?: number | boolean;
  quality: number;
  star: number;
  maxStar: number;
  /** Positions that may carry it, joined by ",". */
  condition: string;
  /** The player whom it shows. */
  memberId: number;
  name: string;
  pic: string;
  sp: number;
  type: number;
  memberLv?: number;
  /** The card that carries it; 0 for none. */
  equipId: number;
  equipMemberName?: string;
  equipMemberPic?: string;
}

/** What a card tells of the video that it carries. */
export type WornVideo = Omit<VideoRecord, 'quality' | 'maxStar' | 'name' | 'sp' | 'type'>;

/** A video with its next step. */
export interface VideoDetail extends VideoRecord {
  /** What it does now, and after the next step. */
  skillIntro1: string;
  skillIntro2: string;
  upStarCost: StarCost[];
}

/** The answer to an activation or a star-up. */
export interface VideoStep {
  before: { star: number; beforeSkillIntro: string };
  after: { afterSkillIntro: string };
  newHandbook: boolean;
  reward?: RewardRecord[];
}

declare module '../../../net/Replies' {
  interface Replies {
    'videoskill@getInfo': { skillList: VideoRecord[] };
    'videoskill@getSkillInfo': VideoDetail;
    'videoskill@upStar': VideoStep;
    'member@getMemberItemInfo': { itemInfo: (RewardRecord & { id: number })[] };
  }
}
