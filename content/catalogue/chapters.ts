/** The land that a chapter plays in. */
export type Land = 'meadow' | 'town' | 'coast' | 'desert' | 'snow' | 'night';

/** A chapter of the campaign, with the icon of the sight that its map shows. */
export interface Chapter {
  name: string;
  land: Land;
  sight: string;
}

const rows: [name: string, land: Land, sight: string][] = [
  ['街角开球', 'town', 'house-with-garden'],
  ['校园联赛', 'meadow', 'school'],
  ['海边小镇', 'coast', 'sailboat'],
  ['麦田之战', 'meadow', 'tractor'],
  ['工厂杯', 'town', 'factory'],
  ['夜市球局', 'night', 'red-paper-lantern'],
  ['沙丘远征', 'desert', 'camel'],
  ['雪原集训', 'snow', 'snowman'],
  ['港口德比', 'coast', 'passenger-ship'],
  ['森林客场', 'meadow', 'camping'],
  ['都市之光', 'night', 'cityscape'],
  ['绿洲邀请赛', 'desert', 'tent'],
  ['古堡对决', 'meadow', 'castle'],
  ['冰湖挑战', 'snow', 'ice-skate'],
  ['列车巡回', 'town', 'locomotive'],
  ['珊瑚群岛', 'coast', 'desert-island'],
  ['游乐园之夜', 'night', 'ferris-wheel'],
  ['火山脚下', 'desert', 'volcano'],
  ['高原主场', 'meadow', 'mountain'],
  ['极地之旅', 'snow', 'penguin'],
  ['首都会战', 'town', 'classical-building'],
  ['鲸鱼海湾', 'coast', 'spouting-whale'],
  ['烟火大会', 'night', 'fireworks'],
  ['石像荒原', 'desert', 'moai'],
  ['花海杯', 'meadow', 'sunflower'],
  ['雪山之巅', 'snow', 'snow-capped-mountain'],
  ['冠军大道', 'town', 'stadium'],
  ['黄金海岸', 'coast', 'beach-with-umbrella'],
  ['大桥夜战', 'night', 'bridge-at-night'],
  ['烈日征途', 'desert', 'sun-with-face'],
  ['草原雄风', 'meadow', 'lion'],
  ['北国缆车', 'snow', 'mountain-cableway'],
  ['喷泉广场', 'town', 'fountain'],
  ['远洋航线', 'coast', 'ship'],
  ['马戏之城', 'night', 'circus-tent'],
  ['失落古城', 'desert', 'amphora'],
  ['彩虹谷', 'meadow', 'rainbow'],
  ['冰川王座', 'snow', 'polar-bear'],
  ['豪门盛宴', 'town', 'hotel'],
  ['风暴之角', 'coast', 'water-wave'],
  ['星空决战', 'night', 'rocket'],
  ['世界之巅', 'meadow', 'trophy'],
];

/** By its number, from 1. */
export function chapterById(id: number): Chapter {
  const [name, land, sight] = rows[id - 1] ?? rows[0];
  return { name, land, sight };
}
