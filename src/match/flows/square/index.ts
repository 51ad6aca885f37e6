/*
 * Registers the square-pass and interception flows by name under 'play', and the volleyed
 * clearance under 'vedio', where the key is a video skill's code.
 */
import { VedioSkill } from '../../../names/match/skills';
import { defineFlows } from '../registry';
import { Line3HorizontalPassFlow } from './Line3HorizontalPassFlow';
import { Line3InterceptFlow } from './Line3InterceptFlow';
import { Line4GaokongHorizontalPassFlow } from './Line4GaokongHorizontalPassFlow';
import { Line4HorizontalPassFlow } from './Line4HorizontalPassFlow';
import { Line4InterceptFlow } from './Line4InterceptFlow';
import { TTZDFlow } from './TTZDFlow';

defineFlows('play', {
  Line3HorizontalPass: Line3HorizontalPassFlow,
  Line4HorizontalPass: Line4HorizontalPassFlow,
  Line4GaokongHorizontalPass: Line4GaokongHorizontalPassFlow,
  Line3Intercept: Line3InterceptFlow,
  Line4Intercept: Line4InterceptFlow,
});
// TTZDFlow looks up this same skill in the frame when it is started with isvedio set.
defineFlows('vedio', { [VedioSkill.fxzd]: TTZDFlow });
