import { setLabel, setShown } from '../../../core/view/widgets';
import { branchGuide } from '../../../model/guides';
import { FuncId } from '../../../names/FuncId';
import { branchGuideIds } from '../../../names/guide/branchGuideIds';
import { enterCoffee } from '../scene/enterScenes';
import { GatedDoor } from './GatedDoor';

/** The door of the coffee house, with its opening hours. */
export class UnionAbilityCoffee extends GatedDoor {
  protected readonly func = FuncId.Coffee;

  override init(): void {
    const { node, isOpen } = this;
    super.init();
    setShown(node.find('label_open'), !isOpen);
    setShown(node.find('label_title'), isOpen);
    setShown(node.find('label_time'), isOpen);
    setLabel(node.find('label_open'), this.openIntro);
    setLabel(node.find('label_time'), this.field.association.data.coffeeTime);
  }

  protected enter(): void {
    enterCoffee(this.field, !branchGuide.checkGuideDown(branchGuideIds.guide_branch_coffee_step2));
  }
}
