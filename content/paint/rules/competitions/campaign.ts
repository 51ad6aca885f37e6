import { chapterMap, road } from '../../campaign/map';
import { arrival, kindScene, kindTag, plinth, stageShirt } from '../../campaign/stages';
import { icon } from '../../icon';
import { color } from '../../palette';
import type { RuleSet } from '../../rules';
import { circle, svg } from '../../svg';

const large = (name: string) => async () => svg(340, 340, await icon(name, 170, 170, 320, 5));

const pageDot = (isLit: string) =>
  svg(28, 28, circle(14, 14, 11, { fill: isLit === '1' ? color.gold : color.cream, line: color.ink, width: 3.5 }));

export const rules: RuleSet = {
  common: [[/^\/?texture\/icon\/sprite_spot_([01])$/, pageDot]],
  mission: [
    [/^textures\/sprite_chapter_(\d+)$/, chapter => chapterMap(Number(chapter))],
    [/^textures\/sprite_road$/, road],
    [/^textures\/sprite_cloth_(.+)$/, stageShirt],
    [/^textures\/sprite_index_([1-9])$/, place => plinth(Number(place))],
    [/^textures\/sprite_icon_([1-4])$/, kind => kindTag(Number(kind))],
    [/^textures\/sprite_bg_([1-4])$/, kind => kindScene(Number(kind))],
    [/^textures\/sprite_arrival_(stadium|night)$/, arrival],
    [/^textures\/sprite_car$/, large('bus')],
    [/^textures\/sprite_plane$/, large('small-airplane')],
    [/^textures\/sprite_star$/, large('star')],
  ],
};
