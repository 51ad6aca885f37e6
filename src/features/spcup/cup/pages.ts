import { pageOf } from '../../../common/tournament/bracket/Bracket';
import { CupPage } from '../../../common/tournament/CupPage';
import { GroupIndex } from '../../../common/tournament/GroupView';
import type { BetSettings, CupSettings } from '../../../common/tournament/settings';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { registerComponent } from '../../../engine/scene/registry';
import type { Generation } from '../../../model/records/zone';
import { CupType, FINALS, GUESS_TYPES } from '../../../names/competitions/cup';
import { Stage } from '../../../names/competitions/tournament';
import { Events } from '../../../names/Events';
import { GameModule } from '../../../names/GameModule';
import { BattleType } from '../../../names/match/battle';
import { TopUILayout } from '../../../names/screens/topBar';
import { UI } from '../../../names/UI';
import { Actions } from '../../../net/Network';
import { generations, openSchedule } from '../generations';
import type { CupEntry, CupProgress } from '../records';

function betsOn(generation: Generation, type: CupType, enterData: CupEntry): BetSettings {
  const { bets, chatType, suffix } = generations[generation];
  const { matchId } = enterData;
  const matchType = GUESS_TYPES[type];
  return {
    ...bets,
    values: [matchId, matchType],
    gameValues: [matchType],
    push: Actions.SPCupPushRefresh,
    formationKind: BattleType.Guess_SPCup,
    purse: enterData,
    ticketEvent: Events.Event_SPCup_RefreshGuessPoint,
    rewardTip: 'playerCupGuessReward',
    hasReward: tip => tip.matchType === matchType,
    openRecords: () =>
      gcore.uiMgr.openUI(UI.jingcai_record + suffix, GameModule.SPCup_Cup, null, { matchId, matchType }),
    chat: {
      type: chatType,
      fetch: Actions.SPCupJingcaiGetChatInfo,
      send: Actions.SPCupJingcaiChatSend,
      event: Events.Event_SocialGetNewSPCupJingcaiMsg,
      row: 'prefab_spcup_jingcai_dialog_node',
      isBold: generation === 2,
    },
  };
}

/** The champion cup or the association cup. */
export class SPCupCup extends CupPage {
  declare args: [type: CupType, enterData: CupEntry, progress: CupProgress];

  protected readonly settings = { name: 'SPCupCup', layout: TopUILayout.spcup_cup };
  protected readonly generation: Generation = 1;

  protected describe(): CupSettings {
    const [type, enterData, progress] = this.args;
    const { generation } = this;
    const { live, groups, brackets, suffix } = generations[generation];
    const { matchId } = enterData;
    const isChampionCup = type === CupType.champion;
    const { step, round, group } = isChampionCup ? progress.championCupInfo : progress.associationCupInfo;
    const isFinals = enterData.round === FINALS;
    const groupStage = {
      ...groups,
      count: GroupIndex.length,
      endEvent: Events.Event_SPCupXiaozuBattle_End,
      roundText: 'text01000',
      background: isFinals ? 'xiaozu/sprite_bg/spriteFrame' : undefined,
    };
    return {
      live,
      matchId,
      title: getText(isChampionCup ? 'text00976' : 'text00977'),
      prefab: 'prefab_spcup_cup',
      groups: isChampionCup ? groupStage : undefined,
      isInGroups: progress.teamType === CupType.champion,
      firstStage: step === Stage.groups ? Stage.groups : Stage.knockout,
      bracket: {
        fetch: brackets[type],
        endEvent: Events.Event_SPCupTaotaiBattle_End,
        firstPage: pageOf(round, group),
        placePictures: GameModule.SPCup_Common,
        background: isFinals && generation === 1 ? 'taotai/sprite_bg2/spriteFrame' : undefined,
        halvesSuffix: isChampionCup ? '' : suffix,
      },
      bets: betsOn(generation, type, enterData),
      openRoom: (myMatch, stage) =>
        gcore.uiMgr.openUI(`prefab_spcup_prepare${suffix}`, GameModule.SPCup_Prepare, null, {
          enterData,
          myMatch,
          type,
          stage,
        }),
      openSchedule: stage => openSchedule(generation, { cupType: type, stage, matchId }),
    };
  }
}

export class SPCupCup2 extends SPCupCup {
  protected override readonly generation = 2;
}

declare module '../../../core/view/Views' {
  interface Views {
    'spcup-cup:cup2/prefab_spcup_cup2': SPCupCup2['args'];
    'spcup-cup:prefab_spcup_cup': SPCupCup['args'];
  }
}
registerComponent('SPCupCup', SPCupCup);
registerComponent('SPCupCup2', SPCupCup2);
