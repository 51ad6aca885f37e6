import { type Child, type DialogOptions, dialog, podium, RANK_ROW, rankRow, table } from '..';

/** A ranking of the plaza and its row, by their paths. `list` and `own` name its table and the player's row. */
export const weeklyRanking = (
  name: string,
  { list, own, rewards, ...options }: Omit<DialogOptions, 'size'> & { list: string; own: string; rewards: number },
  ...children: Child[]
) => ({
  [name]: dialog(
    name,
    { size: [700, 1140], ...options },
    podium('top', { at: [0, 330] }),
    table(list, { at: [0, -136], size: [660, 556], cell: RANK_ROW, gap: [0, 6] }),
    rankRow(own, { rewards, at: [0, -482], tone: 'yellow', hidden: true }),
    ...children,
  ),
  prefab_lineNode: rankRow('prefab_lineNode', { rewards }),
});
