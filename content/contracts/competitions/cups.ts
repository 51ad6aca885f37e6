/*
 * Lists the node paths of the cup prefabs, from entry screens through preparation rooms to the
 * knockout tables. Paths that several prefabs share sit in two constants, so a change to one of
 * these applies to each prefab that uses it.
 */
import type { Contracts } from '..';

/**
 * Required of four prefabs in two modules. A node that only one of them has goes into that
 * prefab's own list, as mid/btn_format2 does.
 */
const ROOM = ['btn_back', 'btn_matchinfo/tip/label_tip', 'mid/btn_format/sprite_tip', 'mid/sprite_countdown'];
const OWN_MATCH = ['btn_match/label_btn', 'btn_match/label_time', 'btn_match/sprite_tip'];

export const contracts: Contracts = {
  'kfmach-enter': {
    prefab_kfmatch_finalenter: ['mid/team/team4/sprite_badge', 'mid/team/sprite_final', 'mid/end/label_end'],
  },
  'kfmach-dialog-prepare': {
    prefab_kfmatch_prepare: [...ROOM, 'mid/btn_format2', 'mid/cheer/right/heads/sprite_head15'],
    prefab_kfmatch_prepare2: ROOM,
  },
  'spcup-enter': {
    prefab_spcup_enter: [
      'bg',
      'mid/teamFinal/4',
      'mid/teamFinal/sprite_final',
      'mid/final',
      'mid/end',
      'mid/sprite_cupShadow',
    ],
  },
  'spcup-prepare': { prefab_spcup_prepare: ROOM, prefab_spcup_prepare2: ROOM },
  'spcup-cup': {
    prefab_spcup_cup_taotai_32bot2: [...OWN_MATCH, 'nodes/nodeR1_16', 'nodes/nodeR3_4', 'vedios/btn_vedioR2_4'],
    prefab_spcup_cup_taotai_8: [...OWN_MATCH, 'nodes/node_R1_8', 'nodes/node_R3_2', 'vedios/btn_vedioR2_2'],
    prefab_spcup_cup_taotai_champion: [...OWN_MATCH, 'nodes/node_4', 'titles/sprite_title4', 'lines/label_matchtime2'],
  },
};
