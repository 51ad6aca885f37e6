import { SkillType } from '../../../src/names/match/BattleConst';
import { type Player, playersOf } from '../players';
import { type SkillInfo, skillsOfFamily } from '../skills';

/** The video in which a star shows one of his tricks. Its id is that of its skill. */
export interface Video {
  skill: SkillInfo;
  player: Player;
  /** Positions that may carry it, joined by ",". */
  condition: string;
}

const STAR_QUALITY = 5;
const CONDITIONS = ['0', '1,2', '1,2', '3,4', '3,4'];

const turns = [0, 0, 0, 0, 0];
/** Each goes to the next star of one of the positions that play it. */
export const videos: readonly Video[] = skillsOfFamily(SkillType.vedio).map((skill, index) => {
  const position = skill.lines[index % skill.lines.length]!;
  return { skill, player: playersOf(STAR_QUALITY, position)[turns[position]!++]!, condition: CONDITIONS[position]! };
});

export const videoById = (skillId: number): Video | undefined => videos.find(({ skill }) => skill.id === skillId);
