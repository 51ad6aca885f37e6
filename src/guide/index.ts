import { modelSlots } from '../model/modelSlots';
import { User } from '../model/User';
import { townSlots } from '../town/townSlots';
import { BranchGuideManager } from './branch/BranchGuideManager';
import { GuideManager } from './main/GuideManager';
import { townScripts } from './scenes/townScripts';
import { TriggerGuideManager } from './tips/TriggerGuideManager';

townSlots.scripts = townScripts;

modelSlots.guides = {
  main: GuideManager.Instance,
  branch: BranchGuideManager.Instance,
  init() {
    const { guide, branchGuide, triggerGuide } = User.Instance;
    GuideManager.Instance.init(guide);
    BranchGuideManager.Instance.init(branchGuide);
    TriggerGuideManager.Instance.init(triggerGuide);
  },
  clear() {
    GuideManager.Instance.clear();
    BranchGuideManager.Instance.clear();
    TriggerGuideManager.Instance.clear();
  },
};
