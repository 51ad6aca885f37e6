import { randomUUID } from 'node:crypto';
import { itemReward } from '../../../content/catalogue/rewards';
import { TaskState } from '../../../src/names/TaskState';
import { registerPage } from '../../http/services';
import { demand, refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import { defineSlice, type Owner } from '../../world/Owner';
import { give, showRewards } from '../../world/rewards';
import { defineTip } from '../../world/tips';

const PAGE = '/survey';

const surveys = [
  {
    wjId: 1,
    name: '你最喜欢哪种玩法？',
    answers: ['征程闯关', '联赛和竞技', '培养球员', '经营社区'],
    reward: [itemReward('icon_diam', 100), itemReward('icon_draw', 1), itemReward('icon_energy', 30)],
  },
  {
    wjId: 2,
    name: '比赛的节奏怎么样？',
    answers: ['太快了', '刚刚好', '太慢了'],
    reward: [itemReward('icon_diam', 50), itemReward('box_silver', 1)],
  },
];

/** `ticket` is in the address of the player's questionnaires: the page has no login. */
const surveyData = defineSlice('surveys', () => ({
  ticket: '',
  answers: {} as Record<number, string>,
  claimed: [] as number[],
}));

const openSurveys = (owner: Owner) => surveys.filter(({ wjId }) => !surveyData(owner).claimed.includes(wjId));
const isAnswered = (owner: Owner, wjId: number) => wjId in surveyData(owner).answers;

register('question@getInfo', ({ account }) => {
  const data = surveyData(account);
  data.ticket ||= randomUUID();
  return {
    info: openSurveys(account).map(({ wjId, name, reward }) => ({
      wjId,
      name,
      reward: showRewards(account, reward),
      state: isAnswered(account, wjId) ? TaskState.done : TaskState.running,
      url: `${PAGE}?player=${account.playerId}&ticket=${data.ticket}&wjId=${wjId}`,
    })),
  };
});

register('question@getReward', ({ account, args }) => {
  const { wjId, reward } =
    openSurveys(account).find(one => one.wjId === args.int('wjId')) ?? refuse('该问卷奖励已领取');
  demand(isAnswered(account, wjId), '请先填写问卷');
  surveyData(account).claimed.push(wjId);
  return { reward: give(account, reward) };
});

defineTip('question', account => ({ hasTips: openSurveys(account).some(({ wjId }) => isAnswered(account, wjId)) }));

const STYLE =
  'body{font:22px sans-serif;background:#fdeecb;color:#3b2417;text-align:center;padding:8vh 1em}' +
  'a{display:block;max-width:14em;margin:1em auto;padding:.7em;border-radius:.6em;background:#36993f;color:#fff;text-decoration:none}';

const html = (title: string, body = '') =>
  `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>问卷</title><style>${STYLE}</style><h2>${title}</h2>${body}`;

// The questionnaire itself. Each answer is a link to the same page.
registerPage(PAGE, ({ world, query }) =>
  world.run(() => {
    const account = world.account(query.get('player') ?? '');
    const survey = surveys.find(({ wjId }) => String(wjId) === query.get('wjId'));
    const data = account && surveyData(account);
    if (!survey || !data?.ticket || data.ticket !== query.get('ticket')) return html('这份问卷不存在');
    const answer = survey.answers[Number.parseInt(query.get('answer') ?? '', 10)];
    if (answer) data.answers[survey.wjId] ??= answer;
    if (survey.wjId in data.answers) return html('感谢参与！请回到游戏领取奖励。');
    const own = `${PAGE}?player=${account?.playerId}&amp;ticket=${data.ticket}&amp;wjId=${survey.wjId}`;
    return html(survey.name, survey.answers.map((text, i) => `<a href="${own}&amp;answer=${i}">${text}</a>`).join(''));
  }),
);
