import { icon } from '../icon';
import { color, tones } from '../palette';
import { circle, path, rect } from '../svg';
import {
  awning,
  bar,
  block,
  bunting,
  bush,
  door,
  flag,
  GLASS,
  goods,
  ink,
  lantern,
  pane,
  panes,
  roof,
  STEEL,
  shadow,
  sign,
  standing,
  times,
} from './parts';

/** Draws a building at a level from 1 to 3. */
export type Building = (level: number) => Promise<string>;

const { cream, red, blue, yellow, green, orange, purple, brown, gray, pink } = tones;

const showcase = (x: number, width: number) => rect(x - width / 2, -136, width, 104, 8, ink('#fff3c4'));

const counter = (x: number, width: number, fill: string = color.wood) =>
  rect(x - width / 2, -62, width, 62, 5, ink(fill)) + rect(x - width / 2 - 8, -72, width + 16, 14, 5, ink(color.cream));

/** A stall, a bistro, and at last a house of two floors. */
export const restaurant: Building = level =>
  standing(
    720,
    520,
    shadow(680),
    level === 3 && block(-270, 500, 140, cream, -210) + roof(-270, 500, -350, red) + panes(-20, -262, 5),
    block(-320, 600, 210, level === 1 ? brown : cream),
    level === 2 && block(170, 46, 70, red, -260) + roof(-320, 600, -208, red, 96),
    showcase(-180, 230) + showcase(170, 170) + door(10, red),
    goods(-180, -100, ['steaming-bowl', 'dumpling', 'bento-box']),
    goods(170, -78, ['poultry-leg', 'green-salad']),
    counter(-180, 240),
    awning(-330, 620, -186, level === 1 ? orange : red),
    level > 1 && lantern(-318, -140, 0.8) + lantern(282, -140, 0.8),
    sign(-20, -226, level === 1 ? '盒饭小铺' : '球队餐厅', 'fork-and-knife-with-plate', orange),
  );

export const fanShop: Building = level =>
  standing(
    760,
    560,
    shadow(720),
    level > 1 &&
      block(-280, level === 2 ? 330 : 540, 150, blue, -216) +
        panes(level === 2 ? -115 : -10, -278, level === 2 ? 3 : 5),
    level === 3 && icon('soccer-ball', 10, -440, 140, 4),
    level === 3 && flag(-240, -376, 0) + flag(230, -376, 1),
    block(-330, 630, 216, level === 1 ? green : blue),
    showcase(-195, 230) + showcase(175, 210) + door(-5, yellow),
    goods(-195, -82, ['t-shirt', 'scarf', 'billed-cap'], 62),
    goods(175, -82, ['soccer-ball', 'running-shoe', 'trophy'], 56),
    awning(-340, 650, -186, level === 1 ? green : blue),
    sign(-10, -228, '球迷商店', 't-shirt', yellow),
    level > 1 && bush(-335, 4, 0.6),
  );

export const fitnessroom: Building = level =>
  standing(
    880,
    540,
    shadow(840),
    level === 3 &&
      block(-330, 640, 140, purple, -220) +
        rect(-300, -338, 580, 76, 10, ink(GLASS)) +
        times(7, i => path(`M${-228 + i * 72} -338v76`, { line: color.ink, width: 3 })),
    level === 2 && path('M-380-224Q0-440 400-236Z', ink(purple.main, 5)) + circle(0, -292, 26, ink(GLASS)),
    level === 3 &&
      bar('M-110-424H110', STEEL, 14) +
        times(4, i => rect([-140, -108, 78, 112][i], i % 3 ? -470 : -456, 30, i % 3 ? 92 : 64, 8, ink('#3a4356'))),
    block(-390, 750, 220, level === 1 ? gray : cream),
    rect(-388, -182, 746, 22, 0, { fill: purple.main }),
    pane(-255, -36, 220, 110) + pane(170, -36, 320, 110) + door(-70, purple),
    goods(-255, -88, ['person-lifting-weights', 'boxing-glove'], 76),
    goods(170, -88, ['person-running', 'person-biking', 'person-cartwheeling'], 76),
    sign(-20, -222, '健身房', 'flexed-biceps', purple, 42),
  );

export const ticket: Building = level => {
  const tone = [brown, orange, red][level - 1];
  return standing(
    340,
    350,
    shadow(290),
    level === 3 && flag(-80, -226, 1) + flag(80, -226, 2),
    block(-110, 190, 170, level === 1 ? brown : cream),
    level > 1 && roof(-110, 190, -168, tone, 66),
    pane(-15, -66, 130, 66),
    icon('admission-tickets', -15, -92, 50, 2),
    awning(-118, 206, -158, level === 1 ? green : tone),
    sign(-10, -190, '售票处', 'ticket', blue, 28),
  );
};

const booth = (text: string, picture: string, tone: typeof red, wares: string[]) =>
  standing(
    300,
    350,
    shadow(270),
    block(-112, 196, 200, cream) + roof(-112, 196, -198, tone, 84) + showcase(-14, 160),
    goods(-14, -98, wares, 50),
    counter(-14, 176, tone.main) + awning(-120, 212, -178, tone),
    sign(-4, -228, text, picture, tone, 28),
  );

export const kiosk = () => booth('交通工具', 'bus', pink, ['bicycle', 'tractor']);
export const scout = () =>
  booth('球探中心', 'magnifying-glass-tilted-left', green, ['scroll', 'globe-showing-americas']);

export const busStation = () =>
  standing(
    560,
    380,
    shadow(520),
    rect(-200, -210, 360, 150, 6, ink('#d9f3fc')) + rect(20, -196, 126, 122, 6, ink(color.cream, 3)),
    icon('world-map', 83, -135, 100),
    bar('M-200 0v-220M160 0v-220M232 0v-230', STEEL, 10) + bar('M-160 0v-44M-20 0v-44', STEEL, 7),
    rect(-180, -56, 180, 16, 6, ink(color.wood)) + path('M-236-212q216-76 432 0v16h-432Z', ink(blue.main, 5)),
    circle(232, -250, 38, ink(color.white)),
    icon('bus', 232, -254, 52),
    sign(-20, -274, '征程车站', 'stadium', blue, 34),
  );

export const chinatown = () =>
  standing(
    800,
    590,
    shadow(760),
    block(-220, 410, 130, red, -290) + panes(-15, -326, 4),
    path('M-300-436q50 20 90-70H210q40 90 90 70q-20 26-60 26H-240q-40 0-60-26Z', ink(green.dark, 5)),
    block(-330, 630, 220, cream) + times(4, i => rect(-334 + [0, 230, 380, 610][i], -220, 28, 220, 4, ink(red.main))),
    path('M-388-240q60 20 110-66H278q50 86 110 66q-20 30-66 30H-322q-46 0-66-30Z', ink(green.dark, 5)),
    showcase(-205, 170) + showcase(175, 170) + door(-15, red),
    goods(-205, -82, ['dumpling', 'teapot']),
    goods(175, -82, ['t-shirt', 'soccer-ball']),
    lantern(-350, -200) + lantern(350, -200) + lantern(-90, -190, 0.7) + lantern(64, -190, 0.7),
    sign(-10, -256, '唐人街', 'red-paper-lantern', red, 40),
  );

const THATCH = { light: '#f7e2a0', main: '#e9c46a', dark: '#c79a3d' };

export const barbecue: Building = level =>
  standing(
    640,
    440,
    shadow(590),
    level > 1 && block(-250, 470, 210, orange),
    bar('M-250 0v-220M250 0v-220', color.wood, 14) + roof(-250, 470, -206, THATCH, 70 + level * 24),
    goods(-130, -98, ['fire', 'meat-on-bone', 'fire'], 62),
    goods(130, -98, ['tropical-drink', 'pineapple', 'coconut']),
    counter(-130, 220, '#56616b') + counter(130, 220),
    level === 3 && bunting(-250, 500, -196),
    sign(0, -256, '烤肉摊', 'cut-of-meat', red),
  );

export const video: Building = level =>
  standing(
    820,
    560,
    shadow(780),
    level > 1 &&
      block(-240, 450, 130 + level * 20, tones.night, -210) +
        rect(-216, -324 - level * 20, 402, 70 + level * 20, 8, ink(color.pitchLight)),
    level > 1 && goods(-15, -312, ['person-running', 'soccer-ball', 'goal-net'], 76),
    block(-350, 670, 210, purple) + times(16, i => circle(-326 + i * 41, -176, 7, ink(color.gold, 2))),
    showcase(-210, 200) + showcase(180, 200) + door(-15, red),
    goods(-210, -82, ['videocassette', 'clapper-board'], 70),
    goods(180, -82, ['popcorn', 'television'], 70),
    sign(-15, -222, '录像厅', 'film-projector', yellow),
  );

export const qiuyi: Building = level =>
  standing(
    640,
    460,
    shadow(590),
    level === 3 && flag(-190, -300, 1) + flag(190, -300, 3),
    block(-270, 510, 220, yellow),
    level > 1 && roof(-270, 510, -218, green, 90),
    times(3, i => rect(-250 + i * 100, -150, 88, 112, 6, ink([blue, red, green][i].light))) + door(160, green),
    goods(-106, -94, ['running-shirt', 't-shirt', 'running-shirt'], 90),
    sign(124, -212, '球衣工坊', 'artist-palette', green),
  );
