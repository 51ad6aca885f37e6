/*
 * Builds the result dialogs and the one line prefab beside them.
 */
import { byName, framedHead, GENERATIONS, placeLine, resultsDialog } from '../../kit/tournament';

/**
 * The head is made inside the map, so each dialog gets its own.
 */
export const prefabs = byName(
  ...GENERATIONS.map(suffix => resultsDialog(suffix, 'SpMatchResult', 'purple', framedHead('head', 124, {}))),
  placeLine(),
);
