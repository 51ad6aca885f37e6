import './DropCloth';
import './DropComm';
import './DropEquip';
import './DropMember';
import './DropRewardView';
import './ManualDropMember';
