/*
 * Answers the requests about skill videos: listing, raising, equipping and resetting them. The
 * rules and the stored state are in the world's video module; the handlers here read the request,
 * call it and shape the answer. Where an answer needs the state from before a change, that is read
 * first, and refunds are given after the change has gone through.
 */
import { itemReward } from '../../../content/catalogue/rewards';
import { videos } from '../../../content/catalogue/squad/videos';
import { FuncId } from '../../../src/names/FuncId';
import { VideoState } from '../../../src/names/squad/growth';
import { register } from '../../net/registry';
import { defineCommand } from '../../world/commands';
import { demandOpen, isFunctionOpen } from '../../world/functions';
import { give, showReward, showRewards } from '../../world/rewards';
import { withRise } from '../../world/squad/cards/cardRise';
import { levelRefund } from '../../world/squad/cards/cardStars';
import {
  activateAllVideos,
  equipVideo,
  raiseVideo,
  resetVideo,
  STAND_IN,
  unlockEarnedVideos,
  videoNews,
  videoRecord,
  videoRefund,
} from '../../world/squad/cards/videos';
import { defineTip } from '../../world/tips';

register('videoskill@getInfo', ({ account }) => {
  // Must come before the records are built, so that a video earned since the last visit already
  // shows as unlocked.
  unlockEarnedVideos(account);
  return { skillList: videos.map(({ skill }) => videoRecord(account, skill.id)) };
});

register('videoskill@getSkillInfo', ({ account, args }) => videoRecord(account, args.int('skillId')));

register('member@getMemberItemInfo', ({ account }) => {
  const item = itemReward(STAND_IN, 1);
  return { itemInfo: [{ ...showReward(account, item), id: item.id }] };
});

register('videoskill@upStar', ({ account, args }) => {
  demandOpen(account, FuncId.SkillVideo);
  const id = args.int('skillId');
  // Kept from before the raise: the answer shows the old star and text, takes the new text from
  // the old record's `skillIntro2`, and calls the video new if it was still `ready`.
  const before = videoRecord(account, id);
  const spent = raiseVideo(account, id, args.text('consumerIds'));
  return {
    before: { star: before.star, beforeSkillIntro: before.skillIntro1 },
    after: { afterSkillIntro: before.skillIntro2 },
    newHandbook: before.state === VideoState.ready,
    reward: give(account, levelRefund(spent)),
  };
});

register('videoskill@equip', ({ account, args }) => {
  const id = args.int('pmId');
  withRise(account, id, () => equipVideo(account, id, args.int('skillId')));
  return {};
});

register('videoskill@previewReset', ({ account, args }) => ({
  reward: showRewards(account, videoRefund(account, args.int('skillId'))),
}));

register('videoskill@reset', ({ account, args }) => {
  const id = args.int('skillId');
  // Worked out before the reset, which clears the progress that the refund is reckoned from.
  const refund = videoRefund(account, id);
  resetVideo(account, id);
  return { reward: give(account, refund) };
});

// A closed function answers both marks as false, without asking for news.
defineTip('videoSkill', account =>
  isFunctionOpen(account, FuncId.SkillVideo) ? videoNews(account) : { hasTips: false, hasUpStarTips: false },
);

defineCommand('videos', activateAllVideos);
