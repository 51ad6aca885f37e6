import type { HalfTimeRest, LineupRequest } from '../../common/goto/openLineup';
import { gcore } from '../../core/gcore';
import type { FormationRecord, SubstituteEntry, TeamRecord } from '../../model/records/squad/FormationRecord';
import type { PairRecord, SavedLineup } from '../../model/records/squad/lineupReplies';
import { BattleType } from '../../names/match/battle';
import { AUTO_PLAYED, type AutoPlayed, Booking, type EditorMode } from '../../names/squad/lineup';
import type { Slot } from '../../names/squad/member';
import { Actions, Network } from '../../net/Network';
import { CROSS_SERVER, type CrossServerKind, PREDICTIONS, SAVE_BY_MODE, WITHOUT_EXCHANGE } from './kinds';

/** Puts a card into a slot. */
export type Move = [playerMemberId: number, to: Slot];

export enum Half {
  first = 1,
  second = 2,
}

/** The `cacheMode` of fetching a line-up that is being edited. */
const AGAIN = 1;

/** The line-up that is edited, and why. Every change is made on the server; its callback comes with the new `data`. */
export class LineupModel {
  /** Commands don't name the line-up that they change: servers take the one that was fetched last. This is whose that is. */
  private static fetchedLast?: LineupModel;

  /** Outside predictions, `attTeam` is always the user's side. */
  data: FormationRecord;
  /** The server names the user's side second. */
  isGuest = false;
  halfType = Half.first;
  readonly type: EditorMode;
  readonly isOnlyFormation: boolean;

  /** The pair of a team battle, or what is left of the half-time break. */
  args: LineupRequest['extra'];

  constructor(readonly request: LineupRequest) {
    const { formation, mode = 'normal', editOnly = false, extra } = request;
    this.type = mode;
    this.args = extra;
    this.data = formation;
    this.data = this.withUserFirst(formation);
    this.isOnlyFormation = !!this.autoPlayed || (!this.isPrediction && editOnly);
    LineupModel.fetchedLast = this;
  }

  get own(): TeamRecord {
    return this.data.attTeam;
  }

  /** Nothing where only the user's side is shown. */
  get opponent(): TeamRecord | undefined {
    const { defTeam } = this.data;
    return !this.isOnlyFormation && defTeam?.members?.length ? defTeam : undefined;
  }

  get autoPlayed(): AutoPlayed | undefined {
    return (AUTO_PLAYED as Partial<Record<EditorMode, AutoPlayed>>)[this.type];
  }

  get crossServer(): CrossServerKind | undefined {
    return this.data.battleType && CROSS_SERVER[this.data.battleType];
  }

  get pair(): PairRecord | undefined {
    return this.isTeamBattle && this.args && 'players' in this.args ? this.args : undefined;
  }

  get rest(): HalfTimeRest | undefined {
    return this.type === 'middlerest' && this.crossServer && this.args && 'matchId' in this.args
      ? this.args
      : undefined;
  }

  get isInMatch(): boolean {
    return this.type === 'middlerest' || this.type === 'redcard';
  }

  get isPrediction(): boolean {
    return PREDICTIONS.includes(this.data.battleType);
  }

  get isTeamBattle(): boolean {
    return this.data.battleType === BattleType.Team;
  }

  get isLeague(): boolean {
    return this.data.battleType === BattleType.Match || this.data.type === BattleType.Match;
  }

  get offersExchange(): boolean {
    return !WITHOUT_EXCHANGE.includes(this.data.battleType);
  }

  get hasSentOffPlayer(): boolean {
    return this.own.members.some(({ yellowCardNum }) => yellowCardNum === Booking.sentOff);
  }

  /** The editor has closed. One that still lies below it has its own line-up fetched before it goes on. */
  end(): void {
    if (LineupModel.fetchedLast === this) LineupModel.fetchedLast = undefined;
  }

  /** Fetches the line-up anew. Without a way to do so, `done` comes at once. */
  refetch(done: (isNew: boolean) => void): void {
    if (this.autoPlayed) this.fetchHalf(this.halfType, () => done(true));
    else if (this.request.refetch) this.request.refetch(data => this.taking(() => done(true))({ data }));
    else done(false);
  }

  fetchHalf(half: Half, done: () => void): void {
    const { type, halves } = this.autoPlayed!;
    const take = this.taking(() => {
      this.halfType = half;
      done();
    });
    Network.Instance.send(Actions.FormationGetInfo, take, type, halves[half - 1], AGAIN);
  }

  sendChange(moves: Move[], done: () => void): void {
    const text = moves.map(([id, { x, line }]) => `${id}|${x}|${line}`).join();
    this.onServer(() => Network.Instance.send(Actions.FormationChangeMember, this.taking(done), text));
  }

  /** Asks who could take a slot. */
  getSubMembers({ line, x }: Slot, done: (subMember: SubstituteEntry[]) => void): void {
    const { lastFormationId, formationId } = this.data;
    const take = ({ data }: { data: { subMember?: SubstituteEntry[] } }) => done(data.subMember ?? []);
    const values = [lastFormationId || formationId, line, x] as const;
    this.onServer(() => Network.Instance.send(Actions.FormationGetSubMember, take, ...values));
  }

  fillBest(done: () => void): void {
    const { battleType = '', args } = this.data;
    this.onServer(() => Network.Instance.send(Actions.triggerOnAll, this.taking(done), battleType, args));
  }

  changeFormation(formationId: number, coachId: number, done: () => void): void {
    const { args, type } = this.data;
    const values = [args, formationId, type, coachId] as const;
    this.onServer(() => Network.Instance.send(Actions.ChangeCoachFormation, this.taking(done), ...values));
  }

  setAutoPlay(aiParam: string, done: () => void): void {
    const take = () => {
      this.own.aiParam = aiParam;
      done();
    };
    this.onServer(() => Network.Instance.send(Actions.FormationUpdateAI, take, aiParam));
  }

  /** Commits the line-up where its kind asks for that. */
  save(done: () => void): void {
    const action = SAVE_BY_MODE[this.type] ?? this.crossServer?.save;
    if (!action) return done();
    const saved = ({ data }: { data: SavedLineup }) => {
      const { succ, msg }: Partial<SavedLineup> = data ?? {};
      if (succ === 0 && msg) gcore.uiMgr.toast(msg);
      done();
    };
    // Also after a refusal: some kinds have no other way out of the editor.
    this.onServer(() => Network.Instance.ask(action, saved, done));
  }

  /** Commits the changes of a half time on the server's clock. Any other needs no request. */
  saveHalf(done?: (() => void) | null): void {
    const { crossServer, rest } = this;
    if (crossServer && rest) Network.Instance.send(crossServer.saveHalf, () => done?.(), rest.matchId);
    else done?.();
  }

  /** Sends what concerns this line-up, once that is the one which the server takes it for. */
  private onServer(send: () => void): void {
    if (LineupModel.fetchedLast === this) send();
    else this.refetch(send);
  }

  /** Takes a newer record, and keeps what only the client knows of the old one. */
  private taking(done: () => void) {
    return (reply: { data: FormationRecord }): void => {
      const old = this.data;
      LineupModel.fetchedLast = this;
      const { attTeam, defTeam, ...record } = this.withUserFirst(reply.data);
      const { aiParam = attTeam.aiParam, countryPic = attTeam.countryPic } = old.attTeam;
      this.data = {
        ...record,
        battleType: old.battleType,
        attTeam: { ...attTeam, aiParam, countryPic },
        defTeam: { ...defTeam, countryPic: old.defTeam?.countryPic ?? defTeam?.countryPic },
      };
      done();
    };
  }

  private withUserFirst(record: FormationRecord): FormationRecord {
    this.isGuest = !this.isPrediction && record.attTeam.isSelf === 0;
    return this.isGuest ? { ...record, attTeam: record.defTeam, defTeam: record.attTeam } : record;
  }
}
