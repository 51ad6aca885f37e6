import { coffeeRoom, drinkPicture, furniture, machines } from '../../plaza/coffeeHouse';
import { autoSwitch, beams, stageHall, stageThings } from '../../plaza/stageHall';
import type { RuleSet } from '../../rules';

/** The coffee house and the hall of the stage show. */
export const rules: RuleSet = {
  'scene-coffee': [
    [/^room$/, coffeeRoom],
    [/^order\/sprite_(coffeecup|cup)(?:_([a-z]+))?$/, drinkPicture],
    [new RegExp(`^machines/(${Object.keys(machines).join('|')})$`), name => machines[name]()],
    [new RegExp(`^furniture/(${Object.keys(furniture).join('|')})$`), name => furniture[name]()],
  ],
  'scene-laolunsi': [
    [/^hall$/, stageHall],
    [/^machines\/light$/, beams],
    [/^texture\/sprite_bg_auto(2?)$/, on => autoSwitch(on === '2')],
    [new RegExp(`^things/(${Object.keys(stageThings).join('|')})$`), name => stageThings[name]()],
  ],
};
