import { Config } from '../../../core/config/Config';
import { Platform } from '../../../core/config/Platform';
import { core } from '../../../core/core';
import { ActivityId } from '../../../names/activities/ActivityId';
import { Events } from '../../../names/Events';
import { adapters } from '../../sdk/adapters';
import type { Result } from '../page/pageSdk';
import type { Fields } from '../reports';
import { GameClubTasks } from './GameClubTasks';
import { hostApi } from './HostApi';
import { MiniGameSdk, PACKAGE_NAME } from './MiniGameSdk';

type ClubAnswer = { dataType: number; value: number }[];

/** Alipay: a game club, but no reports of purchases and no messages. */
export class ZFBSdk extends MiniGameSdk {
  private readonly my = hostApi('my');
  protected override readonly packageName = PACKAGE_NAME;
  private readonly gameClubData = new GameClubTasks(this.my, ActivityId.AlipayClubDayTask, (answer, done) =>
    done(Array.isArray(answer) ? (answer as ClubAnswer).map(({ dataType, value }) => ({ type: dataType, value })) : []),
  );

  protected override initPlatformFun(): void {
    this.my.onShow?.(() => {
      this.gameClubData.forget();
      core.message.dispatchEvent(Events.Event_miniGame_BackGame);
    });
  }

  protected override strength(): Fields {
    return {};
  }

  override reportLoadingCompleted(): void {
    this.my.gameBiz?.reportLoadingCompleted?.();
  }

  override getGameClubData(onDone?: Result): void {
    this.gameClubData.fetch(onDone);
  }

  override canShowAdvertisement(): boolean {
    return !Config.Instance.isAliPcPlatform;
  }
}

adapters[Platform.Ali] = () => new ZFBSdk();
