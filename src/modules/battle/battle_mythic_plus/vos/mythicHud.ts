/** What a mythic-plus battle tells its panel, which puts itself here. */
export const mythicHud = {
  /** A second has passed, or time was taken off. */
  updateTime: (): void => {},
  timeDeducted: (_seconds: number): void => {},
  updateTasks: (): void => {},
  /** The own skill's cooldown or chosen effect. */
  updateSkill: (): void => {},
  sceneSkillReleased: (_sceneSkillId: number): void => {},
}
