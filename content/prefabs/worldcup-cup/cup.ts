/*
 * Puts the red cup page, its companion prefabs and its bet record into one export; the record
 * dialog and its row share BET_ROW, so their names cannot drift apart.
 */
import { betRecordDialog, betRecordRow, byName, chatRow, cupPage, cupPagePrefabs } from '../../kit/tournament';

const BET_ROW = 'prefab_worldcup_jingcai_record_node';

export const prefabs = byName(
  cupPage('prefab_worldcup_cup', 'WorldCupCup', 'red'),
  ...cupPagePrefabs('prefab_worldcup_cup', 'worldcup-cup', 'red'),
  chatRow('prefab_worldcup_jingcai_dialog_node'),
  betRecordDialog('prefab_worldcup_jingcai_record', 'WorldCupJingcaiRecord', 'red', 'worldcup-cup', BET_ROW),
  betRecordRow(BET_ROW),
);
