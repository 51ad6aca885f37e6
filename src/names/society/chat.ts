/** Channel of a chat message. */
export enum ChatType {
  privat = 1,
  local = 10, // world chat
  system = 11,
  unionTeam = 12, // club chat
  friend = 100,
  stranger = 101,
  team = 102, // line-ups shared to chat
  kfMatch = 200, // live comments over a club league match
  spCup_jingcai = 201, // betting room of the cup
  spCup_danmu = 202, // live comments over a cup match
  worldcup_jingcai = 203,
  worldcup_danmu = 204,
  dls_jdss = 205, // match support in the summer event
  spCup_jingcai2 = 206,
  spCup_danmu2 = 207,
}

/** What a chat message shares. */
export enum ShareType {
  team = 1,
  unionTeam = 2,
  guess = 3,
  card = 4,
  equip = 5,
}
