/** Adds experience, and spends it on as many levels as it pays for. */
export function addExp(
  kept: { lv: number; exp: number },
  exp: number,
  topLevel: number,
  needExpAt: (lv: number) => number,
): void {
  kept.exp += exp;
  for (; kept.lv < topLevel && kept.exp >= needExpAt(kept.lv); kept.lv++) kept.exp -= needExpAt(kept.lv);
}
