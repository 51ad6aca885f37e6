import { GameConst } from '../../model/const/GameConst';

/** What is said about one kind of moment in a match. */
export interface Tip {
  id: string;
  /** Text keys; a tip may have no title. */
  title: string;
  content: string;
  /** Once is enough: "OK" finishes it, too. */
  okFinish?: boolean;
}

const tip = (id: string, title: string, content: string): Tip => ({ id, title, content });

/** The tips of matches. */
export const TriggerGuides: { map: readonly Tip[] } = {
  map: [
    tip(GameConst.guide_trigger_battle_line3break, 'text01202', 'text00120'),
    tip(GameConst.guide_trigger_battle_line4break, 'text01203', 'text00121'),
    tip(GameConst.guide_trigger_battle_border, 'text01204', 'text00122'),
    tip(GameConst.guide_trigger_battle_intercept, 'text01205', 'text00123'),
    { ...tip(GameConst.guide_trigger_battle_skill, 'text01206', 'text00124'), okFinish: true },
    tip(GameConst.guide_trigger_battle_prop, 'text01207', 'text00125'),
    tip(GameConst.guide_trigger_battle_dianqiu, '', 'text00126'),
    tip(GameConst.guide_trigger_battle_breakdie, 'text01209', 'text00127'),
    tip(GameConst.guide_trigger_battle_hengchuan, 'text01219', 'text00138'),
    tip(GameConst.guide_trigger_battle_number2, 'text01210', 'text00128'),
    tip(GameConst.guide_trigger_battle_number3, 'text01211', 'text00129'),
    tip(GameConst.guide_trigger_battle_number4, 'text01212', 'text00130'),
    tip(GameConst.guide_trigger_battle_number5, 'text18569', 'text00131'),
    tip(GameConst.guide_trigger_battle_number6, 'text01213', 'text00132'),
    tip(GameConst.guide_trigger_battle_number7, 'text01214', 'text00133'),
    tip(GameConst.guide_trigger_battle_number8, 'text01215', 'text00134'),
    tip(GameConst.guide_trigger_battle_number9, 'text01216', 'text00135'),
    tip(GameConst.guide_trigger_battle_number10, 'text01217', 'text00136'),
    tip(GameConst.guide_trigger_battle_number11, 'text01218', 'text00137'),
  ],
};
