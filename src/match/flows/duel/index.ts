import { defineFlows } from '../registry';
import { BreakFlow } from './BreakFlow';
import { MoveJGXLFlow } from './MoveJGXLFlow';
import { PassGuorenFlow } from './PassGuorenFlow';

defineFlows('play', { PassGuoren: PassGuorenFlow, Break: BreakFlow, MoveJGXL: MoveJGXLFlow });
