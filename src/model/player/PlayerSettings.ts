import { Config } from '../../core/config/Config';
import { core } from '../../core/core';
import type { PlayerState } from '../PlayerState';

interface Switch {
  field: 'musicOpen' | 'audioEffectOpen' | 'highFrameOpen';
  apply: (isOn: boolean) => void;
}

const MUSIC: Switch = {
  field: 'musicOpen',
  apply: isOn => (isOn ? core.audioMgr.musicOn() : core.audioMgr.musicOff()),
};
const EFFECTS: Switch = {
  field: 'audioEffectOpen',
  apply: isOn => (isOn ? core.audioMgr.effectOn() : core.audioMgr.effectOff()),
};
const FRAMES: Switch = {
  field: 'highFrameOpen',
  apply: isOn => Config.Instance.setFrameRate(isOn ? 60 : 30),
};

/** The switches of the settings screen. They are kept on the device, for each player. */
export class PlayerSettings {
  constructor(private readonly player: PlayerState) {}

  readonly initSetting = (): void => {
    for (const setting of [MUSIC, EFFECTS, FRAMES])
      this.set(setting, core.storage.get(this.key(setting), '1') as string);
  };

  readonly changeMusic = (): void => this.flip(MUSIC);
  readonly changeAuidoEffect = (): void => this.flip(EFFECTS);
  readonly changeFrame = (): void => this.flip(FRAMES);

  private flip(setting: Switch): void {
    this.set(setting, this.player[setting.field] === '1' ? '0' : '1');
    core.storage.set(this.key(setting), this.player[setting.field]);
  }

  private set(setting: Switch, value: string): void {
    this.player[setting.field] = value;
    setting.apply(value === '1');
  }

  private key({ field }: Switch): string {
    return `${this.player.playerId}_${field}`;
  }
}
