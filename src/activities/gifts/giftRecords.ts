import { fillSlot } from '../../common/claim/fillSlots';
import { RecordList } from '../../common/screen/RecordList';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { Tool } from '../../core/util/Tool';
import { setLabel, setShown } from '../../core/view/widgets';
import { registerComponent } from '../../engine/scene/registry';
import type { RewardRecord } from '../../model/records/RewardRecord';
import type { GivenGift, NewYearGiftInfo, ValentineInfo } from './records';

/** The gifts that were given, the newest first. */
abstract class GiftRecord<Info extends { record: GivenGift[] }> extends WindowDialog {
  declare args: [info: Info];
  protected override readonly settings = { grows: true };
  protected abstract readonly cell: string;

  protected onOpen(): void {
    const [info] = this.args;
    const gifts = new RecordList<GivenGift>(this, 'window/tableview', this.cell, (row, gift, index) => {
      setShown(row.find('sprite_bg'), index % 2 === 1);
      setLabel(row.find('label_send'), gift.sendPlayerName);
      setLabel(row.find('label_get'), gift.receivePlayerName);
      setLabel(row.find('label_time'), Tool.ms2ymd(gift.time));
      fillSlot(row.find('reward')!, this.giftOf(info, gift));
    });
    gifts.show([...(info.record ?? [])].sort((a, b) => b.time - a.time));
  }

  protected abstract giftOf(info: Info, gift: GivenGift): RewardRecord | undefined;
}

/** Those of Valentine's Day, which are all alike. */
export class ValentineGiftRecord extends GiftRecord<ValentineInfo> {
  protected readonly cell = 'gift/prefab_valentine_gift_record_node';

  protected giftOf({ packList }: ValentineInfo): RewardRecord | undefined {
    return packList[1].reward[0];
  }
}

/** Those of the new year, each one of three. */
export class YuanDanGiftRecord extends GiftRecord<NewYearGiftInfo> {
  protected readonly cell = 'gift/prefab_yuandan_gift_record_node';

  protected giftOf({ packList }: NewYearGiftInfo, gift: GivenGift): RewardRecord | undefined {
    return packList[1].optionPack.find(({ optionId }) => optionId === gift.optionId)?.reward[0];
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-valentine:gift/prefab_valentine_gift_record': ValentineGiftRecord['args'];
    'activity-yuandan:gift/prefab_yuandan_gift_record': YuanDanGiftRecord['args'];
  }
}
registerComponent('ValentineGiftRecord', ValentineGiftRecord);
registerComponent('YuanDanGiftRecord', YuanDanGiftRecord);
