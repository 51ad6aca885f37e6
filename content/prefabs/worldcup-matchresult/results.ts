/*
 * Puts together the red match results dialog with a framed head, and its place line.
 */
import { byName, framedHead, placeLine, resultsDialog } from '../../kit/tournament';

export const prefabs = byName(resultsDialog('', 'WorldMatchResult', 'red', framedHead('head', 124, {})), placeLine());
