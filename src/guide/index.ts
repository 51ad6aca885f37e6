import { modelSlots } from '../model/modelSlots';
import { User } from '../model/User';
import { townSlots } from '../town/townSlots';
import { GuideManager } from './main/GuideManager';
import { townScripts } from './scenes/townScripts';
import { TriggerGuideManager } from './tips/TriggerGuideManager';

townSlots.scripts = townScripts;

modelSlots.guides = {
  main: GuideManager.Instance,
  init() {
    const { guide, triggerGuide } = User.Instance;
    GuideManager.Instance.init(guide);
    TriggerGuideManager.Instance.init(triggerGuide);
  },
  clear() {
    GuideManager.Instance.clear();
    TriggerGuideManager.Instance.clear();
  },
};
