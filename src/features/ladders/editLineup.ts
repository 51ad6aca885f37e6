import { openLineup } from '../../common/goto/openLineup';
import type { FormationRecord } from '../../model/records/squad/FormationRecord';
import { BattleType } from '../../names/match/battle';
import { AUTO_PLAYED } from '../../names/squad/lineup';
import { Actions, Network } from '../../net/Network';

const MATCHMAKING_LINEUP = 62;

/** Opens the editor with the line-up of the matchmaking ladder. */
export function editMatchmakingLineup(): void {
  const refetch = (done: (formation: FormationRecord) => void) =>
    Network.Instance.send(
      Actions.FormationGetInfo,
      ({ data }) => done({ ...data, battleType: BattleType.Pipei }),
      MATCHMAKING_LINEUP,
      '',
      '',
    );
  refetch(formation => openLineup({ formation, editOnly: true, refetch, mode: 'pipei' }));
}

/** Opens it with the first half of the ranked ladder's. */
export function editRankedLineup(): void {
  const { type, halves } = AUTO_PLAYED.matchrank;
  Network.Instance.send(
    Actions.FormationGetInfo,
    ({ data }) =>
      openLineup({ formation: { ...data, battleType: BattleType.Rank }, editOnly: true, mode: 'matchrank' }),
    type,
    halves[0],
    0,
  );
}
