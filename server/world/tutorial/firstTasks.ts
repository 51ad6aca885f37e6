import { build, type Job, job, stage, train } from './jobs';

/**
 * The main tasks after the story, by their ids. The client's guides go by these ids: they lead to the VIP screen at 4005 and
 * 4012, to a position's players at 4007, 4010 and 4014, to the posts at 4020, and point at the stages of 4008, 4011 and 4015.
 */
export const firstTasks: Readonly<Record<number, Job>> = {
  4002: stage(101),
  4003: stage(102),
  4004: stage(103),
  4005: job('领取贵宾任务奖励', 'vipTasks', 'Vip'),
  4006: build('建造西看台', 'firstStand', 'StructureGrandStand1'),
  4007: train('前腰'),
  4008: stage(106),
  4009: job('打开一个快递', 'chestOpened', 'Delivery'),
  4010: train('后腰'),
  4011: stage(109),
  4012: job('再领一份贵宾任务奖励', 'vipTasks', 'Vip', 2),
  4013: job('招募一名球员', 'playerDrawn', 'Drop'),
  4014: train('后卫'),
  4015: stage(201),
  4016: stage(203),
  4017: build('建造售票处', 'ticketOffice', 'StructureTicket'),
  4018: stage(205),
  4019: job('球队等级达到7级', 'teamLevel', 'Army', 7),
  4020: job('委任一名球员', 'postsHeld', 'Appoint'),
  4021: stage(302),
};
