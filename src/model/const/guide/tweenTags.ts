/** Tags of tweens that are stopped together. */
export const tweenTags = {
  tween_tag_guide_hand0: 10000,
  tween_tag_guide_hand1: 10001,
  tween_tag_guide_hand2: 10002,
  tween_tag_guide_hand3: 10003,
  tween_tag_guide_arrow_down: 10004,
  tween_tag_guide_arrow_up: 10005,
  tween_tag_guide_embattle: 10006,
  tween_tag_enterbattle: 10007,
  tween_tag_battlezhanshu: 10008,
  tween_tag_battleTurnchange: 10009,
  tween_tag_tip_openfunc: 10010,
  tween_tag_tip_newrole: 10011,
  tween_tag_interlude_progress: 10012,
  tween_tag_battle_qte: 10013,
  tween_tag_battle: 20000,
} as const;
