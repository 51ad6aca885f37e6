import { Platform } from '../../../core/config/Platform';
import { adapters } from '../../sdk/adapters';
import { WebPageSdk } from './WebPageSdk';

/** A web page whose ids are those of the settings. */
export class HupuSDK extends WebPageSdk {}

adapters[Platform.Hupu] = () => new HupuSDK();
