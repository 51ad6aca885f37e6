import { GameConst as G } from '../../../model/const/GameConst';
import { Events } from '../../../names/Events';
import { REPLACE_STEP } from '../../../names/guide/branchGuideIds';
import { CAN_STRENGTHEN } from '../../../names/guide/tutorial';
import { atOnce, execMask, masked, on, type StepPart, send, startMask, vec } from '../../engine/stepParts';
import { CAMPAIGN, CARD, DIALOG, EDITOR, LEVEL_UP, RESULT, SQUAD, WINDOW } from '../../paths';
import {
  afterRewards,
  BROUGHT,
  coachSays,
  dispatch,
  endsOn,
  explain,
  firstOf,
  inCard,
  inEditor,
  inSquad,
  late,
  point,
  press,
  pressFirstPlayer,
  pressSquad,
  step,
  urge,
  wait,
} from '../steps';

const STAR_BOX = { ui: `${CAMPAIGN}/btn_collect`, lightSize: vec(170, 180) };
/** Whom the first calls bring, and the slots in which a new club's own players are weaker. */
const PLAYMAKER = { memberId: 1042, quality: 4, line: 3, x: 9 };
const STRIKER = { memberId: 1018, quality: 4, line: 4, x: 9 };
const slotOf = ({ line, x }: typeof STRIKER) => `${EDITOR}/mid/blue_${line}_${x}`;
const START = { ui: G.Guide_UI_EmBattle_btnStart, lightSize: vec(10, 10, 1) };

const claimStars = () => press('点击领取', late(2, STAR_BOX), afterRewards, send, execMask);

const openStage = (stage: number, ...parts: StepPart[]) => [
  press('点击领取', STAR_BOX, masked),
  press('点击关卡', `${CAMPAIGN}/Mission/mission${stage}`, afterRewards, execMask),
  press(
    '点击挑战',
    late(0.3, `${WINDOW}/prefab_missionDetail/bottom/btnGroup/btn_league`),
    on(Events.Event_Guide_Trigger_missionDetail_Enter),
    execMask,
    ...parts,
  ),
];

const BEFORE_MATCH_STEP = 'beforeMatch';
/** Whoever has found a better player by then keeps him on the pitch. */
const unlessWeaker = (newcomer: typeof STRIKER): StepPart => ({
  excuteCheck: { action: CAN_STRENGTHEN, arg: { ...newcomer, jump2Step: BEFORE_MATCH_STEP } },
});

/** A player of the bench takes a place on the pitch. */
const bringOn = (newcomer: typeof STRIKER, ...parts: StepPart[]) => [
  press('选择位置', { ui: slotOf(newcomer), finishCurrStep: false }, atOnce, execMask, ...parts),
  step(
    '关闭高亮',
    G.Guide_Func_CloseHighLight,
    {},
    on(Events.Event_Guide_Trigger_EnterEmbattleChangeView),
    atOnce,
    execMask,
    { id: REPLACE_STEP },
  ),
  press(
    '选择球员',
    late(0.4, BROUGHT),
    on(Events.Event_Guide_Trigger_EnterEmbattleChangeViewShowRole, newcomer.memberId),
    masked,
  ),
];

export const BranchMissionStar5 = {
  steps: [
    explain(late(2, STAR_BOX), 'text00062', 0, afterRewards, execMask),
    explain(STAR_BOX, 'text00063', 0, send, masked),
    ...openStage(3, startMask),
    explain(
      { ui: `${EDITOR}/mid`, lightSize: vec(690, 415), lightPos: vec(0, 62) },
      'text01841',
      -490,
      inEditor,
      execMask,
    ),
    coachSays('text00066', -200, execMask, unlessWeaker(PLAYMAKER)),
    ...bringOn(PLAYMAKER),
    urge({ ui: `${slotOf(PLAYMAKER)}/upgrade`, delay: 0.6, lightSize: vec(50, 50) }, 'text02224', -100, execMask),
    press('点击升级', LEVEL_UP, inCard, execMask),
    press('点击关闭', `${CARD}/btn_close`),
    explain(late(0.5, `${EDITOR}/bot/user_info`), 'text00068', -200, execMask, { id: BEFORE_MATCH_STEP }),
    press('点击开始', START),
  ],
};

export const BranchMissionStar10 = {
  steps: [
    explain({ ...late(2, STAR_BOX), head: 'user' }, 'text00060', 0, afterRewards, send, execMask),
    ...openStage(5),
    ...bringOn(STRIKER, inEditor, unlessWeaker(STRIKER)),
    press(
      '无损替换',
      late(0.1, `${DIALOG}/prefab_embattle_exchangeMember/window/btn_specChange`),
      on(G.ChangeMember_Enter),
      send,
      execMask,
    ),
    press('点击开始', late(1, START), masked, { id: BEFORE_MATCH_STEP }),
    wait('等待比赛结束', 1, afterRewards),
  ],
};

export const BranchMissionStar15 = { steps: [claimStars(), wait('等待', 0.5, masked)] };

export const BranchMissionStar20 = {
  steps: [
    claimStars(),
    coachSays('text00061', -200, afterRewards, execMask),
    pressSquad(masked),
    press('点击前腰', `${SQUAD}/ToggleGroup/Toggle3`, inSquad),
    step(
      '切换前腰',
      G.Guide_Func_DispatchEvent,
      { preFinish: true, event: Events.Event_RoleView_Func, arg: 'ChangeTagLine3' },
      masked,
    ),
    press('选择球员', BROUGHT, on(Events.Event_Guide_Trigger_RoleShowRole, 1027), masked),
    press('点击升星', `${CARD}/btn_star_tag`, inCard, masked),
    press('点击材料', `${CARD}/upStar/cost1/prefab_commonRoleCard`, masked),
    press(
      '选择材料',
      firstOf(`${DIALOG}/prefab_upStarList/window/ItemList/view/content`),
      on(Events.Event_Guide_Trigger_EnterRoleUpStarChooseExp),
      masked,
    ),
  ],
};

export const BranchShibai = {
  steps: [
    coachSays('text00073', 0, send, masked),
    press('点击前往', `${RESULT}/prefab_battle_result/xunlian/line0/btn_goto`, masked),
    pressFirstPlayer(on(Events.Event_Guide_Trigger_RoleUpdateBestRole), masked),
    point('点击升级', LEVEL_UP, inCard, endsOn(Events.Event_Guide_Trigger_CloseRole)),
  ],
};

/** No guide of the list has it. */
export const BranchMissionEnter108 = {
  steps: [
    explain({ ui: `${EDITOR}/mid`, lightSize: vec(400, 250), lightPos: vec(0, 180) }, 'text00059', -200, send, masked),
    dispatch('拖拽换阵', Events.Event_EmbattleView_Func, 'Guide1', 0),
  ],
};
