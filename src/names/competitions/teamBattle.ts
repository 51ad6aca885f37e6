export enum ArmyState {
  locked = 0,
  open = 1,
  cleared = 2,
}

export enum TeamState {
  forming = 0,
  lineup = 1,
  playing = 2,
}

/** The `formationMode`. */
export enum Front {
  host = 1,
  guest = 2,
}

export enum InviteType {
  club = 1,
  friends = 2,
}

export enum TeamEvent {
  changed = 1,
  dissolved = 2,
  stateChanged = 3,
  lineupChanged = 4,
  kickoff = 6,
  removed = 7,
  swapAsked = 8,
  swapRefused = 9,
}

/** The host's answer to a guest who wants to swap. */
export enum SwapAnswer {
  yes = 1,
  no = 2,
}
