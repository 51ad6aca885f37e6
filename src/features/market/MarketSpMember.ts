import { RecordList } from '../../common/screen/RecordList';
import { TabHost } from '../../common/screen/TabHost';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { getText } from '../../core/text/LanguageMgr';
import { setLabel, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { Actions, Network } from '../../net/Network';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { FILTERS } from './playerFace';
import type { SpecialMember } from './records';

const TABS = ['btnAll', 'btnQf', 'btnQy', 'btnHy', 'btnHw', 'btnMj'];

function fill(cell: Node, member: SpecialMember): void {
  const { name, signed, maxNum, currNum } = member;
  CardFactory.Instance.setCard(cell.find('card')!, member, null, true);
  setLabel(cell.find('txtName'), name);
  for (const part of ['mask', 'txtSigned']) setShown(cell.find(part), signed);
  setShown(cell.find('kucun'), !signed);
  setLabel(cell.find('kucun/label_num'), getText('text00823', maxNum - currNum));
}

/** The special players who may turn up on the market, with how many of each are left. */
export class MarketSpMember extends WindowDialog {
  protected onOpen(): void {
    const list = new RecordList(this, 'window/tbList', 'prefab_signCard', fill);
    const show = (members: SpecialMember[]) => {
      members.sort((a, b) => a.memberType - b.memberType);
      const tabs = FILTERS.map((position, i) => {
        const shown = members.filter(({ memberType }) => position === undefined || memberType === position);
        return [TABS[i], { onEnter: () => list.showFromStart(shown) }];
      });
      new TabHost(this, 'window/typeGroup', Object.fromEntries(tabs)).select(TABS[0]!);
    };
    Network.Instance.send(
      Actions.MarketGetSignMemberInfo,
      this.whileOpen(({ data }) => show(data.memberList)),
    );
  }
}
registerComponent('MarketSpMember', MarketSpMember);
