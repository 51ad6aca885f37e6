import type { PlayerState } from '../PlayerState';

/** How far the tutorial has come. It reaches the server only when the tutorial saves `getGuideStr`. */
export class GuideProgress {
  constructor(private readonly player: PlayerState) {}

  load(text: string): void {
    const [step, branch = '', trigger = ''] = text.split('|');
    this.player.guide = step;
    this.player.branchGuide = ids(branch);
    this.player.triggerGuide = ids(trigger);
  }

  readonly saveGuide = (step: string): void => {
    this.player.guide = step;
  };

  readonly saveBranchGuide = (id: string): void => {
    if (!this.hasBranchGuide(id)) this.player.branchGuide.push(id);
  };

  readonly hasBranchGuide = (id: string): boolean => this.player.branchGuide.includes(id);

  readonly saveTriggerGuide = (id: string): void => {
    if (!this.player.triggerGuide.includes(id)) this.player.triggerGuide.push(id);
  };

  readonly getGuideStr = (): string => {
    const { guide = '', branchGuide, triggerGuide } = this.player;
    return [guide, branchGuide.join(','), triggerGuide.join(',')].join('|');
  };
}

const ids = (text: string): string[] => text.split(',').filter(id => id !== '');
