/*
 * Merges the four command tables into one, then looks up the record's action in it and calls the
 * handler with the town and the record itself.
 */
import type { MainViewFuncRecord } from '../../common/guide/records';
import { Logger } from '../../core/log/Logger';
import type { CityView } from '../city/CityView';
import type { Command, Commands } from './Command';
import { figureCommands } from './figureCommands';
import { screenCommands } from './screenCommands';
import { scriptCommands } from './scriptCommands';
import { streetCommands } from './streetCommands';

/**
 * Where two tables share a key, the one spread last wins.
 */
const commands: Commands = { ...figureCommands, ...streetCommands, ...screenCommands, ...scriptCommands };

/** Does what a tutorial asks of the town. An unknown action does nothing. */
export function runCommand(town: CityView, record: MainViewFuncRecord): void {
  Logger.info('[引导] CityView 执行引导 action:{}', record.action);
  commands[record.action]?.(town, record as Command);
}
