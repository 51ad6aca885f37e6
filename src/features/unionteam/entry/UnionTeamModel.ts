import type { ClubOffer, CreateInfo } from '../records';

/** The clubs that a player could join, and what it takes to found one. */
export class UnionTeamModel {
  teamListInfo: { list: ClubOffer[] } = { list: [] };
  /** Those that have room. */
  meetListInfo: ClubOffer[] = [];
  teamCreateInfo: CreateInfo = { vipLv: 0, picList: [] };

  setTeamListInfo(info: { list: ClubOffer[] }): void {
    this.teamListInfo = info;
    this.meetListInfo = info.list.filter(({ memberNum, memberMaxNum }) => memberNum < memberMaxNum);
  }

  setTeamCreateInfo(info: CreateInfo): void {
    this.teamCreateInfo = info;
  }

  /** The first club with exactly this name or id. */
  find(text: string): ClubOffer | undefined {
    return this.teamListInfo.list.find(({ name, id }) => name === text || id === Number(text));
  }
}
