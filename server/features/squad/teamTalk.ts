/*
 * Answers requests about the talks before a match: the plans on offer and those already practised,
 * and a question from a team member with its possible answers. Each list is built from what the
 * world module offers, with the effect put into words by liftText. A choice comes back as an id
 * alone, and the world module applies it.
 */
import { liftText } from '../../../content/catalogue/squad/teamTalks';
import { register } from '../../net/registry';
import { teamCoaches } from '../../world/squad/coaches';
import { ownTeam } from '../../world/squad/teams';
import {
  chooseAnswer,
  choosePlan,
  offeredPlans,
  offeredTalk,
  planPicture,
  practisedPlans,
} from '../../world/squad/teamTalk';

// A team without coaches leaves coachPic undefined instead of failing.
register('league@getCoachEvent', ({ account }) => ({
  coachPic: teamCoaches(account)[0]?.pic,
  randomEventList: offeredPlans(account).map(plan => {
    const { id, name, ratio } = plan;
    return { id, name, ratio, pic: planPicture(plan), intro: liftText(plan) };
  }),
}));

register('league@getCoachEventInfo', ({ account }) => ({
  buffList: practisedPlans(account).map(plan => {
    const { name, isMaxLv } = plan;
    return { name, isMaxLv, pic: planPicture(plan), intro: liftText(plan) };
  }),
}));

register('league@updateCoachEvent', ({ account, args }) => {
  choosePlan(account, args.int('id'));
  return {};
});

register('league@getEvent', ({ account }) => {
  const { members } = ownTeam(account);
  // The asker is an index into members, so the talk has to know how many there are. Question,
  // picture and name are then repeated in each answer's entry.
  const { question, answers, asker } = offeredTalk(account, members.length);
  const { pic, name } = members[asker];
  return {
    pic,
    name,
    randomEventList: answers.map(entry => ({
      id: entry.id,
      questionIntro: question,
      questionPic: pic,
      questionName: name,
      answer: entry.answer,
      eventBuff: { buffName: entry.name, intro: `本场比赛${liftText(entry)}` },
    })),
  };
});

register('league@updateEventBuff', ({ account, args }) => {
  chooseAnswer(account, args.int('eventId'));
  return {};
});
