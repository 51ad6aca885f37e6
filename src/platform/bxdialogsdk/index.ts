import { publisherKit } from '../sdk/publisherKit';
import { BXDIALOGSDK } from './BXDIALOGSDK';

/** The publisher's own dialogs. Importing this registers them. */
import.meta.glob(['./dialogs/BX*.ts', './lists/BX*.ts'], { eager: true });

publisherKit.entry = BXDIALOGSDK;
