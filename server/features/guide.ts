import { register } from '../net/registry';
import { defineSlice, type Owner } from '../world/Owner';

/** Main step, finished branch guides and finished trigger guides, joined by "|". Empty: the tutorial begins. */
const guideData = defineSlice('guide', owner => ({ text: owner.start === 'veteran' ? 'Finish||' : '' }));

export const guideText = (owner: Owner): string => guideData(owner).text;

// The same command brings a line for the log, under another key: that must not wipe the progress.
register('guide@savePlayerGuide', ({ account, args }) => {
  if (args.has('guide')) guideData(account).text = args.text('guide', { max: 20_000 });
  return {};
});
