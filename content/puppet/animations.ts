import type { Animation } from './pose';
import { basics } from './poses/basics';
import { dances } from './poses/dances';
import { keeper } from './poses/keeper';
import { match } from './poses/match';
import { rides } from './poses/rides';
import { skills } from './poses/skills';
import { town } from './poses/town';

/** Everything that the puppet can do, by the name of the pose. */
export const poses: Record<string, Animation> = {
  ...basics,
  ...match,
  ...keeper,
  ...skills,
  ...town,
  ...dances,
  ...rides,
};

/** Further names of animations and the poses they show. A '*' stands for any text. */
export const otherNames: Record<string, string> = {
  idle_work: 'idle_tuopan',
  idle4: 'anger_idle',
  idle5: 'idle1',
  kick: 'shoot',
  attack: 'shoot',
  pass: 'short_pass1',
  header: 'jump_heading_shoot',
  tackle: 'sliding_tackle',
  dive: 'puqiu1',
  save: 'puqiu2',
  move1: 'run',
  defend2: 'guard',
  defend3: 'defend1',
  fall_down1: 'fall_down',
  fall_down4: 'fall_down',
  fall_down_fake_pre: 'fall_down_front',
  break_through_2: 'break_through',
  sliding_tackle_2: 'sliding_tackle',
  block_down_1: 'block_down',
  block_down_3: 'block_fall',
  block_newdown: 'block_fall',
  block_newup: 'puqiu2',
  jump_heading_defend: 'jump_heading_shoot',
  line4_jump_heading_shoot: 'jump_heading_shoot',
  line4_overhead_kick: 'overhead_kick',
  skill_line3_swivel: 'swivel',
  skill_wxwb1: 'break_through',
  skill_wxwb2: 'shoot',
  skill_wxwb3: 'fall_down2',
  skill_wxwb4: 'fall_down',
  skill_wxwb5: 'win',
  skill_qwsk_mx: 'skill_qwsk',
  skill_tianma1: 'skill',
  skill_tianma2: 'zuoji_tianma2',
  'skill_*': 'skill',
  user_qiaowang: 'user_qiaozhuan',
  'dance@': 'dance2',
  syr1: 'skill',
  syr2: 'dance8',
  syr3: 'win',
  syr4: 'dance12',
  zvk1: 'cheer',
  zvk2: 'jump_shoot',
  zvk3: 'dance4',
  zvk4: 'dance8',
};
