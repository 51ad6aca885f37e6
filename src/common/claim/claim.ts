import { gcore } from '../../core/gcore';
import type { RewardRecord } from '../../model/records/RewardRecord';
import type { popType } from '../../names/screens/popups';
import type { ActionRecord } from '../../net/actions/ActionRecord';
import { Network } from '../../net/Network';
import type { ValuesFor } from '../../net/Replies';
import { showsNew } from '../screen/secondTap';

/** What follows a claim or a purchase. */
export interface AfterClaim {
  /** Runs with the reply, while the rewards show. */
  refetch?: () => void;
  /** Runs when the player has closed the rewards; at once when there are none. */
  onClosed?: () => void;
  /** The rewards wait in the popup queue, as a window of this kind. */
  queue?: popType;
  /** A grand prize that comes with it shows after the rest. */
  withPrize?: boolean;
}

type Rewards = RewardRecord[] | null | undefined;

/** Servers name what they give in two ways. */
interface Granted {
  reward?: Rewards;
  drop?: Rewards;
  bigPackReward?: Rewards;
}

/**
 * Shows what was given, then a grand prize that came with it, and goes on. In a list that is drawn anew, another row may come
 * to lie under a finger that taps twice, and cost something.
 */
export function showGranted(
  rewards: Rewards,
  { refetch, onClosed, queue }: AfterClaim = {},
  grandPrize?: Rewards,
): void {
  showsNew();
  const show = (list: Rewards, next?: () => void) => gcore.uiMgr.showDropReward(list, next, queue !== undefined, queue);
  show(rewards, grandPrize?.length ? () => show(grandPrize, onClosed) : onClosed);
  refetch?.();
}

/** Sends a request that gives something, and shows it. After a refusal nothing follows. */
export function claim<Action extends ActionRecord>(
  action: Action,
  values: ValuesFor<Action['args']>,
  after?: AfterClaim,
): void {
  const show = ({ data }: { data: unknown }) => {
    const { reward, drop, bigPackReward } = (data ?? {}) as Granted;
    showGranted(reward ?? drop, after, after?.withPrize ? bigPackReward : null);
  };
  Network.Instance.send<ActionRecord, ValuesFor<string>>(action, show, ...values);
}
