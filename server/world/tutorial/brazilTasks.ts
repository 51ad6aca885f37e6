import { BrazilTask } from '../../../src/names/town';
import { build, type Job, stage } from './jobs';

/** The main tasks of the second town, by their ids, with which the client's houses appear and its guides start. */
export const brazilTasks: Readonly<Record<number, Job>> = {
  [BrazilTask.chinatown]: build('建造唐人街', 'build_chinatown', 'StructureChinaTown'),
  // The stand has no tour of its own: it is built where the first town has this one.
  [BrazilTask.barbecue]: build('建造烤肉摊', 'barbecue', 'StructureGrandStand1'),
  60030: stage(1301),
  [BrazilTask.ticket]: build('建造海滩售票处', 'build_beach_ticket', 'StructureBeachTicket'),
  60100: stage(1309),
  [BrazilTask.video]: build('建造录像厅', 'videoHall', 'StructureVideo'),
  60200: stage(1409),
  [BrazilTask.qiuyi]: build('建造球衣工坊', 'jerseyWorkshop', 'StructureWall'),
};
