import { skipAnnouncement } from '../../common/hud/notices/competitions';
import { FullPanel } from '../../common/screen/FullPanel';
import { hasTips } from '../../common/tournament/live';
import { serverText } from '../../common/tournament/teams';
import { datesText } from '../../common/tournament/times';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import { atLeastAMinute } from '../../core/util/texts/durationTexts';
import { registerComponent } from '../../engine/scene/registry';
import { GameConst } from '../../model/const/GameConst';
import { User } from '../../model/User';
import { Stage } from '../../names/competitions/tournament';
import { WorldStep } from '../../names/competitions/worldCup';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { ServerType } from '../../names/ServerType';
import { TopUILayout } from '../../names/screens/topBar';
import { Actions, Network } from '../../net/Network';
import { CardFactory } from '../../widgets/cards/CardFactory';
import type { Champion, SignUpInfo, WorldCupInfo } from './records';
import { isOpen, roundWord } from './rounds';

const PANELS = ['closed', 'sign', 'ruwei', 'cup', 'end'] as const;

/** The home of the world event: it shows the running stage, and leads to all the other screens. */
export class WorldCupEnter extends FullPanel {
  declare args: [notice?: object | null];
  protected readonly settings = { name: 'WorldCupEnter', layout: TopUILayout.worldcup };

  protected onOpen(): void {
    const { uiMgr } = gcore;
    this.onClickNode('btn_reward', () => uiMgr.openUI('prefab_worldMatchReward', GameModule.WorldCup_Reward));
    this.onClickNode('btn_result', () => uiMgr.openUI('prefab_matchResult', GameModule.WorldCup_Result));
    this.onClickNode('tip/window/sprite_btn', () => this.setShown('tip', false));
    core.message.on(Events.Event_TipsPushInfoHasInit, this.refresh, this);
    this.refresh();
  }

  private refresh(): void {
    Network.Instance.send(
      Actions.WorldCupGetInfo,
      this.whileOpen(({ data }) => this.updateView(data)),
    );
  }

  private updateView(info: WorldCupInfo): void {
    const { step, matchId } = info;
    if (step !== WorldStep.closed && step !== WorldStep.ended) skipAnnouncement('worldCup');
    Network.Instance.connMgr.setServerInfo(ServerType.WorldCup, info.matchServerInfo);
    this.bindButtons(info);
    this.setShown('btn_memberlist', step !== WorldStep.ended);
    this.updateTips();
    if (step === WorldStep.closed) this.showPanelOf(step);
    else if (step === WorldStep.cup) this.showCup(info);
    else if (step === WorldStep.ended)
      Network.Instance.send(
        Actions.WorldCupGetHistoryChampionInfo,
        this.whileOpen(({ data }) => this.showEnd(data.list[0])),
      );
    else if (step === WorldStep.signUp || step === WorldStep.selection)
      Network.Instance.send(
        Actions.WorldMatchGetSignUpInfo,
        this.whileOpen(({ data }) => this.showRounds(info, data)),
        matchId,
      );
  }

  private bindButtons(info: WorldCupInfo): void {
    const { uiMgr } = gcore;
    const { matchId } = info;
    const net = Network.Instance;
    const openSignUp = this.whileOpen(
      (signUp: SignUpInfo) =>
        void uiMgr.openUI('prefab_worldcup_sign', GameModule.WorldCup_Dialog_Sign, null, signUp, info),
    );
    for (const path of ['sign/btn_sign', 'ruwei/btn_signlist'])
      this.onClickNode(path, () => net.send(Actions.WorldMatchGetSignUpInfo, ({ data }) => openSignUp(data), matchId));
    this.onClickNode('btn_memberlist', () =>
      net.send(
        Actions.WorldMatchGetQualifyFinalInfo,
        this.whileOpen(
          ({ data }) =>
            void uiMgr.openUI('prefab_worldcup_memberlist', GameModule.WorldCup_Dialog_MemberList, null, data),
        ),
        matchId,
      ),
    );
    this.onClickNode('ruwei/btn_enter', () =>
      net.send(
        Actions.WorldMatchGetQualifyInfo,
        this.whileOpen(({ data }) => void uiMgr.openPanel('prefab_worldcup_ruwei', GameModule.WorldCup_Ruwei, data)),
        matchId,
      ),
    );
    this.onClickNode('cup/btn_cup', () =>
      net.send(
        Actions.WorldMatchGetInfo,
        this.whileOpen(({ data }) => void uiMgr.openPanel('prefab_worldcup_cup', GameModule.WorldCup_Cup, info, data)),
        matchId,
      ),
    );
    this.onClickNode('btn_help', () => {
      this.setLabel('tip/window/label_servers', info.serverList.map(({ serverName }) => serverName).join('、'));
      this.setShown('tip', true);
    });
  }

  private showPanelOf(step: WorldStep): void {
    for (const [index, path] of PANELS.entries()) this.setShown(path, index === step);
    this.setShown('reward', false);
  }

  private showRounds(info: WorldCupInfo, { roundList }: SignUpInfo): void {
    this.showPanelOf(info.step);
    if (info.step === WorldStep.signUp) {
      const { round, cd } = roundList.find(isOpen) ?? roundList[roundList.length - 1];
      this.setLabel('sign/label_stage', getText('text01163', roundWord(round), Tool.ms2DHM3(atLeastAMinute(cd))));
    } else {
      const running = roundList.filter(round => !isOpen(round)).at(-1) ?? roundList[0];
      const next = isOpen(running) ? running : roundList.at(running.round);
      this.setLabel('ruwei/label_dates', datesText('text00769', info));
      this.setLabel('ruwei/label_stage', getText('text01164', roundWord(running.round)));
      this.setLabel(
        'ruwei/label_next',
        next ? getText('text01165', roundWord(next.round), Tool.ms2DHM3(atLeastAMinute(next.cd))) : '',
      );
    }
    const { rewardFlag, reward } = info.signRewardInfo;
    if (rewardFlag !== 1 || !roundList.some(isOpen)) return;
    this.setShown('reward', true);
    CardFactory.Instance.setCard(this.getNode('reward/card')!, reward[0], null, true, true);
  }

  private showCup(info: WorldCupInfo): void {
    this.showPanelOf(WorldStep.cup);
    this.setLabel('cup/label_dates', datesText('text00769', info));
    this.setLabel('cup/label_stage', getText(info.currMatchType === Stage.groups ? 'text01166' : 'text01167'));
  }

  private showEnd(champion?: Champion): void {
    this.showPanelOf(WorldStep.ended);
    this.setShown('end/champion', !!champion);
    if (!champion) return;
    const { name, avatar, playerId, serverName } = champion.playerInfo;
    const cards = CardFactory.Instance;
    cards.setAvatarHead(this.getNode('end/champion/head/view/pic')!, (name && avatar) || GameConst.default_avatar);
    cards.setCountry(this.getNode('end/champion/sprite_country'), champion.countryPic);
    this.setLabel('end/champion/label_name', name || playerId);
    this.setLabel('end/champion/label_server', serverText(serverName));
    this.setLabel('end/champion/label_country', champion.countryName);
  }

  private updateTips(): void {
    const { canSignUp, hasSignUp } = User.Instance.TipsMap.worldCup ?? {};
    this.setShown('cup/btn_cup/redTip', hasTips('worldCupGuessReward') || hasTips('worldCupFormation'));
    for (const path of ['sign/btn_sign', 'ruwei/btn_signlist'])
      this.setShown(`${path}/redTip`, !!canSignUp && !hasSignUp);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'worldcup-enter:prefab_worldcup_enter': WorldCupEnter['args'];
  }
}
registerComponent('WorldCupEnter', WorldCupEnter);
