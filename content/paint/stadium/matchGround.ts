import { GROUND_SIZE } from '../../../src/names/match/pitch';
import { group, svg } from '../svg';
import { grass, markings } from './markings';
import { FAR, NEAR } from './perspective';
import { boards, farStand, nearStand } from './stands';
import { themeOf } from './themes';

/** Where the boards stand. Pets and those who throw in have their room before them. */
const FAR_BOARDS = FAR + 56;
const NEAR_BOARDS = NEAR - 130;

/** The ground of a match, along which its camera moves. The players' 0, 0 is the picture's middle. */
export async function matchGround(key: string): Promise<string> {
  const theme = themeOf(key);
  const { width, height } = GROUND_SIZE;
  const parts = [
    grass(theme, FAR_BOARDS, -height / 2),
    farStand(theme, width, -height / 2, -FAR_BOARDS),
    await boards(theme.boards, width, -FAR_BOARDS),
    markings(theme),
    await boards(theme.boards, width, -NEAR_BOARDS),
    nearStand(theme, width, -NEAR_BOARDS + 26, height / 2),
  ];
  return svg(width, height, group(`translate(${width / 2} ${height / 2})`, ...parts));
}
