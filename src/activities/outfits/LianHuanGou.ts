import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { AdType } from '../../names/hosts/AdType';
import { TaskState } from '../../names/TaskState';
import { scrollToOpenLine } from '../frame/rows';
import { CHAIN, type ChainSettings, ChainWindow } from './ChainWindow';

const THEMES: Partial<Record<ActivityId, { adType: AdType; header: string }>> = {
  [ActivityId.DLS_lianhuangou]: { adType: AdType.Activity_DLSlianhuangou, header: 'dls_lianhuangou/bg' },
  [ActivityId.GongFangDuiJue]: { adType: AdType.Activity_Gongfangduijue, header: 'gongfangduijue/Bg' },
  [ActivityId.JinXueJiuShu]: { adType: AdType.Activity_JinXueJiuShu, header: 'jinxuepifu/Bg' },
};

/** The window of three chains; its opener names one. */
export class LianHuanGou extends ChainWindow {
  declare args: [id?: ActivityId];
  protected readonly settings: ChainSettings = {
    ...CHAIN,
    id: ActivityId.DLS_lianhuangou,
    adType: AdType.Activity_DLSlianhuangou,
    preview: 'prefab_lianhuangouPreview',
  };

  protected override settingsFromArgs(): Partial<ChainSettings> {
    const [id] = this.args;
    const theme = id && THEMES[id];
    return theme ? { id, adType: theme.adType } : {};
  }

  protected override onOpen(): void {
    super.onOpen();
    this.setSpriteNode('window/bg', `${THEMES[this.settings.id]?.header}/spriteFrame`, this.module);
  }

  protected override onFirstDraw(): void {
    this.addOnceTask(() => scrollToOpenLine(this.packs, ({ state }) => state !== TaskState.claimed));
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-lianhuangou:prefab_lianhuangou': LianHuanGou['args'];
  }
}
registerComponent('LianHuanGou', LianHuanGou);
