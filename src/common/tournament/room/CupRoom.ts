import { getText } from '../../../core/text/LanguageMgr';
import type { TournamentMatch, TournamentTeam } from '../../../model/records/competitions/tournament';
import { Stage } from '../../../names/competitions/tournament';
import type { BattleType } from '../../../names/match/battle';
import type { ActionRecord } from '../../../net/actions/ActionRecord';
import { Network } from '../../../net/Network';
import { toast } from '../../tips/toast';
import type { KickoffPhase } from '../KickoffClock';
import { closeEditor } from '../live';
import type { LiveSettings } from '../settings';
import { CheerWindow, cheerBonus } from './CheerWindow';
import { MatchRoom, type RoomSettings } from './MatchRoom';

/** What sets one cup's room apart from another's. */
export interface CupRoomSettings {
  live: LiveSettings;
  /** The names of the cup and of the stage. */
  title: string;
  resultKind: BattleType;
  cheer: ActionRecord;
  /** Prefab of the question before a cheer, in the room's module. */
  cheerWindow: string;
}

/** The least that a cup's room is opened with. */
export interface CupRoomArgument {
  myMatch: TournamentMatch;
  stage: Stage;
}

const ROUND_NAMES = ['text01009', 'text01010', 'text01011', 'text01012', 'text01013', 'text01014'];

/** The room of a cup match, in which the user may cheer for his side. */
export abstract class CupRoom<Argument extends CupRoomArgument = CupRoomArgument> extends MatchRoom {
  declare args: [argument: Argument];

  private cup!: CupRoomSettings;
  private window?: CheerWindow;

  protected abstract describeCup(): CupRoomSettings;

  protected get argument(): Argument {
    return this.args[0];
  }

  private get myTeam(): TournamentTeam {
    const { attTeam, defTeam } = this.argument.myMatch;
    return attTeam.isSelf ? attTeam : defTeam;
  }

  protected describe(): RoomSettings {
    this.cup = this.describeCup();
    return {
      ...this.cup,
      match: this.argument.myMatch,
      coachPlayerId: this.myTeam.playerId,
      server: 'serverName',
      kickoffDelay: 0.2,
      lastHidden: ['mid/btn_cheer', 'mid/btn_format', 'mid/label_countdown', 'mid/label_cheer_limit'],
    };
  }

  protected updateView(): void {
    const { stage, myMatch } = this.argument;
    const { round } = myMatch;
    this.setLabel('top/label_round', this.cup.title);
    this.setLabel(
      'top/label_round2',
      stage === Stage.groups ? getText('text00254', round) : getText(ROUND_NAMES[round - 1]),
    );
    this.onClickNode('mid/btn_cheer', this.clickCheer);
    this.updateMid();
  }

  protected override updateCD(phase: KickoffPhase): void {
    super.updateCD(phase);
    if (phase === 'waiting') return;
    closeEditor(this.cup.live);
    if (this.argument.stage !== Stage.knockout) return;
    this.banBtn('mid/btn_format');
    this.setLabel('mid/btn_format/label_btn', getText('text01004'));
  }

  protected override onLeave(): void {
    this.window?.destroy();
    super.onLeave();
  }

  private updateMid(): void {
    const { attTeam, defTeam } = this.argument.myMatch;
    const { canGuwu, guwuFlag } = this.myTeam.guwuInfo ?? {};
    this.updateCheer('mid/cheer/left', attTeam);
    this.updateCheer('mid/cheer/right', defTeam);
    this.setShown('mid/btn_cheer/sprite_forbid', !canGuwu || !!guwuFlag);
    this.setLabel('mid/label_cheer_limit', getText(canGuwu ? 'text01006' : 'text01005'));
  }

  private updateCheer(path: string, { guwuInfo }: TournamentTeam): void {
    this.setShown(path, !!guwuInfo?.guwuFlag);
    // Who has not cheered may have no bonus yet.
    if (guwuInfo?.guwuFlag) this.setRichText(`${path}/rich_cheer`, getText('text01015', cheerBonus(guwuInfo)));
  }

  private clickCheer(): void {
    const { guwuInfo } = this.myTeam;
    if (guwuInfo?.guwuFlag) return toast('text01016');
    if (!guwuInfo?.canGuwu) return toast('text01005');
    const cheered = this.whileOpen(() => {
      toast('text01017');
      Object.assign(guwuInfo, { guwuFlag: 1, canGuwu: 0 });
      this.updateMid();
    });
    this.window ??= new CheerWindow(this, this.cup.cheerWindow);
    this.window.open(guwuInfo, () => Network.Instance.send(this.cup.cheer, cheered, this.argument.myMatch.id));
  }
}
