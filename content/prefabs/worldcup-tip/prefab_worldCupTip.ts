import { announcement } from '../../kit/tournament';

export default announcement(
  'prefab_worldCupTip',
  'WorldCupTip',
  '世界大赛',
  'red',
  'ui/header/red/580x300/trophy/globe-showing-americas/fireworks',
);
