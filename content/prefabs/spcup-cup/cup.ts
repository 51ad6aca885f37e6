/*
 * Builds the cup pages and the betting records, with one record dialog for each suffix in
 * GENERATIONS.
 */
import {
  betRecordDialog,
  betRecordRow,
  byName,
  chatRow,
  cupPage,
  cupPagePrefabs,
  GENERATIONS,
} from '../../kit/tournament';

/**
 * Named once because the record dialogs refer to the row by this name and betRecordRow creates it.
 */
const BET_ROW = 'prefab_jingcai_record_node';

/**
 * The first key is written by hand since it holds a folder that the node's own name lacks.
 */
export const prefabs = {
  'cup2/prefab_spcup_cup2': cupPage('prefab_spcup_cup2', 'SPCupCup2', 'purple'),
  ...byName(
    cupPage('prefab_spcup_cup', 'SPCupCup', 'purple'),
    ...cupPagePrefabs('prefab_spcup_cup', 'spcup-cup', 'purple', GENERATIONS),
    chatRow('prefab_spcup_jingcai_dialog_node'),
    ...GENERATIONS.map(suffix =>
      betRecordDialog(`prefab_jingcai_record${suffix}`, `SPCupJingcaiRecord${suffix}`, 'purple', 'spcup-cup', BET_ROW),
    ),
    betRecordRow(BET_ROW),
  ),
};
