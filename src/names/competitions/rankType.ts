export enum rankType {
  power = 1,
  mission = 2,
  match = 3,
  quiz = 4,
  clubArmy = 6,
  overlord = 7,
  cupSignUp = 8,
}
