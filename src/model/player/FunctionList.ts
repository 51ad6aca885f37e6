import type { FuncId } from '../../names/FuncId';
import type { PlayerState } from '../PlayerState';
import type { FunctionRecord } from '../records/FunctionRecord';

/** Which functions of the game are open. */
export class FunctionList {
  constructor(private readonly player: PlayerState) {}

  /** Takes in new records; those that are not named stay. */
  readonly updateFuncList = (records: readonly FunctionRecord[]): void => {
    for (const record of records) this.player.funcMap.set(record.id, record);
  };

  /** A function that the server never named is closed. */
  readonly isFuncOpen = (id: FuncId): boolean => this.getFuncData(id)?.isOpen === true;

  readonly getFuncData = (id: FuncId): FunctionRecord | undefined => this.player.funcMap.get(id);
}
