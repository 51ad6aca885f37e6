import type { PartName } from './parts';
import type { Extra } from './pose';
import type { Bone } from './rig';

/** A slot: its name, the bone that carries it, what is drawn in it, and when. */
export interface Place {
  slot: string;
  bone: Bone;
  part: PartName;
  /** Bare until something is put on. */
  empty?: true;
  extra?: Extra | 'never';
}

/** The slots of one kind of figure in the words of the place where it is dressed. */
export interface Body {
  places: Place[];
  /** Slots that look different for each head, with what is drawn in them. */
  byHead: string[];
}

const place = (slot: string, bone: Bone, part: PartName, more: Partial<Place> = {}): Place => ({
  slot,
  bone,
  part,
  ...more,
});
const worn = (slot: string, bone: Bone, part: PartName): Place => place(slot, bone, part, { empty: true });
const extra = (slot: Extra, bone: Bone, part: PartName): Place => place(slot, bone, part, { extra: slot });

/** What animations show on top of any figure. */
const signs: Place[] = [
  extra('ball', 'qiu', 'ball'),
  extra('tears', 'tou', 'tears'),
  extra('sweat', 'tou', 'sweat'),
  ...(['question', 'surprise', 'anger', 'heart', 'note', 'spark'] as const).map(name => extra(name, 'fuhao', name)),
];

/** What an arm is drawn with where no sleeve of its own is put on. */
type Arm = [upper: PartName, lower: PartName];
const bare: Arm = ['upperArm', 'foreArm'];
const covered: Arm = ['longSleeve', 'lowerSleeve'];

const farArm = ([upper, lower]: Arm, sleeve: Place): Place[] => [
  extra('tray', 'zuoshou', 'tray'),
  place('zuoshou', 'zuoshou', 'hand'),
  place('zuobi', 'zuobi', lower),
  place('zuoshangbi', 'zuodabi', upper),
  sleeve,
];

const nearArm = ([upper, lower]: Arm, sleeve: Place, lowerSleeve?: Place): Place[] => [
  extra('hammer', 'youshou', 'hammer'),
  extra('mower', 'youshou', 'mower'),
  place('youshou', 'youshou', 'hand'),
  place('youxiaobi', 'youxiaobi', lower),
  ...(lowerSleeve ? [lowerSleeve] : []),
  place('youdabi', 'youdabi', upper),
  sleeve,
];

/** From the far one to the near one. `dressed` ends the names of the slots that can be dressed. */
const legs = (dressed = ''): Place[] =>
  (['zuo', 'you'] as const).flatMap(side => [
    place(`${side}xiaotui`, `${side}xiaotui`, 'shin'),
    place(`${side}jiao${dressed}`, `${side}jiao`, 'foot'),
    place(`${side}datui${dressed}`, `${side}datui`, 'thigh'),
  ]);

const skinSlots = [
  'youshou',
  'youxiaobi',
  'youdabi',
  'zuoshou',
  'zuobi',
  'zuoshangbi',
  'youxiaotui',
  'zuoxiaotui',
  'tou',
];

/** The user and other clubs' owners, dressed piece by piece. */
const avatar: Body = {
  byHead: [],
  places: [
    extra('horse', 'che', 'horse'),
    place('che/cl12', 'cl1', 'wheel', { empty: true, extra: 'cart' }),
    place('che/cl22', 'cl2', 'wheel', { empty: true, extra: 'cart' }),
    place('che/che2', 'che', 'cartBack', { empty: true, extra: 'cart' }),
    place('che/zuo', 'che', 'cartSeat', { empty: true, extra: 'cart' }),
    ...farArm(bare, place('zuodabi_a', 'zuodabi', 'sleeve')),
    place('zuoshou3', 'zuoshou', 'hand', { empty: true, extra: 'never' }),
    ...legs('_a'),
    place('kudang_a', 'kudang', 'hips'),
    worn('qunzi_a', 'kudang', 'skirt'),
    place('qugan_a', 'qugan', 'torso'),
    place('tou', 'tou', 'head'),
    place('mian', 'tou', 'face'),
    place('faxing', 'tou', 'hair'),
    ...nearArm(bare, place('youxiu_a', 'youdabi', 'sleeve'), worn('youxiaxiu_a', 'youxiaobi', 'lowerSleeve')),
    place('che', 'che', 'cartBody', { empty: true, extra: 'cart' }),
    place('che/cl11', 'cl1', 'wheel', { empty: true, extra: 'cart' }),
    place('che/cl21', 'cl2', 'wheel', { empty: true, extra: 'cart' }),
    ...signs,
  ],
};

/** People of the town: the head names the person, and with it skin and clothes. */
const townBody = (arm: Arm): Body => ({
  byHead: skinSlots,
  places: [
    ...farArm(arm, place('zuodabi', 'zuodabi', 'sleeve')),
    ...legs(),
    place('kudang', 'kudang', 'hips'),
    place('qugan', 'qugan', 'torso'),
    place('tou', 'tou', 'wholeHead'),
    ...nearArm(arm, place('youxiu', 'youdabi', 'sleeve')),
    ...signs,
  ],
});

/** Players in a match, in six pieces of kit; keepers wear gloves. */
const matchBody = (gloves: boolean): Body => ({
  byHead: [...skinSlots, 'youjiao', 'zuojiao'],
  places: [
    ...farArm(bare, place('zuoyixiu', 'zuodabi', 'sleeve')),
    ...(gloves ? glovesOf('zuo', 'zuoshou') : []),
    ...legs(),
    place('dangbu', 'kudang', 'hips'),
    place('qugan', 'qugan', 'torso'),
    place('tou', 'tou', 'wholeHead'),
    ...nearArm(bare, place('youyixiu', 'youdabi', 'sleeve')),
    ...(gloves ? glovesOf('you', 'youshou') : []),
    ...signs,
  ],
});

/** Closed ones always, spread ones in saves. */
const glovesOf = (side: 'zuo' | 'you', bone: Bone): Place[] => [
  place(`${side}woquan1`, bone, 'glove'),
  place(`${side}woquan2`, bone, 'glove', { extra: 'never' }),
  place(`${side}zhangkai1`, bone, 'openGlove', { extra: side === 'you' ? 'openHands' : 'never' }),
  place(`${side}zhangkai2`, bone, 'openGlove', { extra: side === 'you' ? 'never' : 'openHands' }),
];

export const bodies = {
  avatar,
  shortSleeves: townBody(bare),
  longSleeves: townBody(covered),
  player: matchBody(false),
  keeper: matchBody(true),
} satisfies Record<string, Body>;

export type BodyName = keyof typeof bodies;
