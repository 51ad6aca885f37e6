import { worldToScreen } from '../../src/engine/draw/cameras';
import { touches } from '../../src/engine/input/TouchHub';
import { Box } from '../../src/engine/physics/Box';
import type { Node } from '../../src/engine/scene/Node';
import { reachableSpot } from '../../src/engine/testing/finger';
import { GuideManager } from '../../src/guide/main/GuideManager';
import { mainGuide } from '../../src/model/guides';
import { Joystick } from '../../src/widgets/joystick/Joystick';
import { followBranch } from '../play/harness/followers/followBranch';
import { Newcomer } from '../play/harness/followers/Newcomer';
import { openPlaza, openScene, plazaDoors, tryPlazaDoor } from '../play/harness/plaza';
import { placesOfTown, steerTo, tryWalking } from '../play/harness/town';
import { type Move, tap } from './Move';

const DIRECTIONS = { left: [-1, 0], right: [1, 0], up: [0, 1], down: [0, -1] };
/** How far the stick is drawn, and for how many seconds at most. */
const STICK = 80;
const LONGEST_WALK = 4;
/** Seconds that the end of a match takes to come. */
const FINAL_WHISTLE = 3;
const AT_A_STATION = 1;
/** Taps, a second apart. */
const INSISTING = 10;

const walks = Object.entries(DIRECTIONS).map(
  ([name, [x, y]]): Move => ({
    name: `walk ${name}`,
    kind: 'often',
    async make({ game, spot, random }) {
      const to = { x: spot.x + x * STICK, y: spot.y + y * STICK };
      touches.press(spot);
      await game.advance(0.1);
      touches.move(to);
      await game.advance(LONGEST_WALK * random());
      touches.release(to);
    },
  }),
);

/** Goes to one of the town's places, picked by chance: doors, building sites, counters, boxes. */
const visit: Move = {
  name: 'walk to a door',
  kind: 'often',
  async make({ game, random }) {
    const places = placesOfTown();
    const place = places[Math.floor(random() * places.length)];
    if (place) await tryWalking(game, place);
  },
};

/** The same in the plaza. */
const visitInPlaza: Move = {
  name: 'walk to a building',
  kind: 'often',
  async make({ game, random }) {
    const names = plazaDoors();
    await tryPlazaDoor(game, names[Math.floor(random() * names.length)]);
  },
};

/** The same in a scene, where he stays until a station's bar is full. */
const visitInScene: Move = {
  name: 'walk to a station',
  kind: 'often',
  async make({ game, random }) {
    const field = openScene()!;
    const places = field.ui.getAllBelow(Box).filter(box => box.node.name === 'collider_trigger');
    const place = places[Math.floor(random() * places.length)];
    if (place) await steerTo(game, field, field.layer('mid').toLocal(place.node.worldPosition), field.user.node.y);
    await game.advance(AT_A_STATION);
  },
};

const skipMatch: Move = {
  name: 'tap',
  kind: 'out',
  make({ game, spot }) {
    game.finger.tap(spot);
    return game.advance(FINAL_WHISTLE);
  },
};

/** The sheet for swipes lies over the stages and lets taps through, so he would never find them by himself. */
const tapStage: Move = {
  name: 'tap a stage under',
  kind: 'often',
  make({ game, random }, sheet) {
    const stages = sheet
      .parent!.find('Mission')!
      .children.filter(node => node.activeInHierarchy && node.has('touchEnd'));
    const stage = stages[Math.floor(random() * stages.length)];
    if (stage) game.finger.tap(worldToScreen(stage, stage.worldPosition)!);
  },
};

const dragPlayer: Move = {
  name: 'drag',
  kind: 'once',
  make({ game, spot, random }, node) {
    const slots = node.parent!.children.filter(slot => slot.active);
    game.finger.drag(spot, slots[Math.floor(random() * slots.length)]);
  },
};

/** Does what the tutorial asks, up to its next step. Where that never comes and the mask stays, the exploration ends with a fault. */
const followGuide: Move = {
  name: 'follow the tutorial',
  kind: 'often',
  async make({ game }, mask) {
    const step = GuideManager.Instance.smallStepData;
    const isPast = () => GuideManager.Instance.smallStepData !== step || mainGuide.guideEnd();
    await new Newcomer(game, '探路者').follow(isPast).catch(error => {
      if (mask.activeInHierarchy) throw error;
    });
  },
};

/** Taps through a scene, whose speeches stand in the street under its mask. One that never ends is a fault. */
const watchScene: Move = {
  name: 'watch a scene',
  kind: 'often',
  make: ({ game }, mask) => followBranch(game, () => !mask.activeInHierarchy || !reachableSpot(mask)),
};

/** A guide that waits in vain offers to end once its mask has been tapped long and often. */
const insist: Move = {
  name: 'insist at',
  kind: 'out',
  async make({ game, spot }, mask) {
    for (let taps = 0; taps < INSISTING && mask.activeInHierarchy && reachableSpot(mask); taps++) {
      game.finger.tap(spot);
      await game.advance(1);
    }
  },
};

/** Without a connection he tries again. A login that never works is found at the end, where he has to be in the game. */
const logIn: Move = { name: 'log in', kind: 'often', make: ({ game, user }) => game.enter(user).catch(() => {}) };

/**
 * Nodes at which the explorer does something else than his usual taps, by their paths or by what they are. The first row that
 * fits holds; one without moves is left alone.
 */
export const specialMoves: [where: RegExp | ((node: Node) => unknown), moves: Move[]][] = [
  [node => /\/(mask_main|prefab_city_full_screen_mask)\/btn$/.test(node.path) && !mainGuide.guideEnd(), [followGuide]],
  [node => node.path.endsWith('/prefab_rename/btn_ok') && !mainGuide.guideEnd(), [tap('once'), followGuide]],
  [/\/prefab_city_full_screen_mask\/btn$/, [watchScene]],
  [/\/(mask_branch\/btn|prefab_common_guide_light\/sprite_mask)$/, [tap('once'), insist]],
  [node => node.get(Joystick) && node.parent?.name === 'game' && placesOfTown().length, [...walks, visit]],
  [node => node === openPlaza()?.joystick.ui, [...walks, visitInPlaza]],
  [node => node === openScene()?.joystick.ui, [...walks, visitInScene]],
  [node => node.get(Joystick), walks],
  [/\/prefab_mission\/swipe$/, [tapStage]],
  [/\/bot\/btn_jump$/, [skipMatch]],
  [/\/prefab_embattle\/mid\/blue_\d+_\d+$/, [tap('once'), dragPlayer]],
  [/\/Login\/ui\/login\/btn_login$/, [logIn]],
  [/\/Login\/ui\/login\//, []],
  [/\/console\/(?!prefab_tip_window\/)/, []],
  // It would end the account that he plays.
  [/\/prefab_tip_deleteID\/window\/btn_left$/, []],
  [/\/(btn_?)?(close|back|return|exit|quit|cancel)\d*$|\/(sprite_)?mask$/i, [tap('out')]],
];
