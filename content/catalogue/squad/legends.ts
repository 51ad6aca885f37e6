import type { AttrKey } from '../../../src/names/squad/attrs';

/** The right answer comes first; it is shown in another place. */
type Question = [title: string, answers: string[], story: string];

/** What can become of a jersey number. */
export interface LegendStory {
  questions: Question[];
  /** The first two play a form of the number's skill of their own. Each raises an attribute by so many percent. */
  branches: [name: string, attr: AttrKey, percent: number][];
}

/** By the id of the number. */
export const legendStories: Readonly<Partial<Record<number, LegendStory>>> = {
  4010: {
    questions: [
      [
        '一支球队通常把10号交给谁？',
        ['组织进攻的核心', '最高大的后卫', '替补门将', '队里的厨师'],
        '小镇的第一件10号，是老队长用窗帘布亲手缝的。',
      ],
      [
        '10号最常活动的区域是哪里？',
        ['前锋身后', '本方小禁区', '角旗旁边', '替补席'],
        '他总说：站在对手看不见的地方，才看得见整个球场。',
      ],
      [
        '队友前插、防线出现空当时，该怎么做？',
        ['送出直塞', '回传门将', '把球踢出界', '停下来系鞋带'],
        '那记穿过五个人的直塞，让俱乐部捧回了第一座奖杯。',
      ],
    ],
    branches: [
      ['冷箭射手', 'kick', 5],
      ['妙传大师', 'pass', 5],
      ['不倦之心', 'hp', 15],
    ],
  },
  4007: {
    questions: [
      ['传统的7号踢什么位置？', ['边锋', '门将', '中后卫', '后腰'], '第一位7号原是镇上的送报少年，跑得比自行车还快。'],
      [
        '边锋最拿手的本领是什么？',
        ['速度与过人', '扑点球', '指挥人墙', '开球门球'],
        '他沿着边线一趟趟冲刺，那里的草从来长不高。',
      ],
      [
        '禁区里一片混乱，球落到脚下，该怎么做？',
        ['果断起脚', '等大家站好', '用手抱住', '带回中圈'],
        '决赛的最后一分钟，他的射门碰了三条腿，滚进了网窝。',
      ],
    ],
    branches: [
      ['锐不可当', 'kick', 5],
      ['越战越勇', 'hp', 5],
      ['追风少年', 'att', 15],
    ],
  },
};
