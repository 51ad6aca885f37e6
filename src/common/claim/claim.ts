import { gcore } from '../../core/gcore';
import type { RewardRecord } from '../../model/records/RewardRecord';
import type { popType } from '../../names/screens/popups';
import type { ActionRecord } from '../../net/actions/ActionRecord';
import { Network } from '../../net/Network';
import type { ValuesFor } from '../../net/Replies';

/** What follows a claim or a purchase. */
export interface AfterClaim {
  /** Runs with the reply, while the rewards show. */
  refetch?: () => void;
  /** Runs when the player has closed the rewards; at once when there are none. */
  onClosed?: () => void;
  /** The rewards wait in the popup queue, as a window of this kind. */
  queue?: popType;
}

/** Servers name what they give in two ways. */
interface Granted {
  reward?: RewardRecord[] | null;
  drop?: RewardRecord[] | null;
}

/** Shows what was given, and goes on. */
export function showGranted(
  rewards: RewardRecord[] | null | undefined,
  { refetch, onClosed, queue }: AfterClaim = {},
): void {
  if (rewards?.length) gcore.uiMgr.showDropReward(rewards, onClosed, queue !== undefined, queue);
  else onClosed?.();
  refetch?.();
}

/** Sends a request that gives something, and shows it. After a refusal nothing follows. */
export function claim<Action extends ActionRecord>(
  action: Action,
  values: ValuesFor<Action['args']>,
  after?: AfterClaim,
): void {
  const show = ({ data }: { data: unknown }) => {
    const { reward, drop } = (data ?? {}) as Granted;
    showGranted(reward ?? drop, after);
  };
  Network.Instance.send<ActionRecord, ValuesFor<string>>(action, show, ...values);
}
