import { guarded } from '../../../engine/errors';
import { Actions, Network } from '../../../net/Network';
import { SdkManager } from '../../sdk/SdkManager';
import type { Result } from '../page/pageSdk';
import type { ClubDeeds } from './GameClubTasks';

declare module '../../../net/Replies' {
  interface Replies {
    /** JSON text; absent when it can't be decrypted. */
    'player@parseWxData': { originalData?: string | null };
  }
}

interface Sealed {
  iv?: string;
  encryptedData?: string;
}

interface Opened {
  dataList?: { dataType: { type: number }; value: number }[] | null;
}

/** WeChat's answer is encrypted: the game server opens it. What can't be read holds no deeds. */
export function readWechatDeeds(answer: unknown, done: Result<ClubDeeds>): void {
  const { iv, encryptedData } = answer as Sealed;
  const open = (text?: string | null) => {
    let deeds: ClubDeeds = [];
    guarded('game club data', () => {
      const opened: Opened = JSON.parse(text || '{}');
      deeds = (opened.dataList ?? []).map(({ dataType, value }) => ({ type: dataType.type, value }));
    });
    done(deeds);
  };
  const { sessionKey } = SdkManager.Instance;
  Network.Instance.send(
    Actions.player_parseWxData,
    ({ data }) => open(data.originalData),
    sessionKey,
    iv,
    encryptedData,
  );
}
