/**
 * What the other client's effect records ask of units that only some modes have. Each puts itself here. Camps
 * exist, and no number is negative; whether an id has a row is for the owner to check.
 */
export const effectRecordHooks = {
  setDuelExperience: (_total: number): void => {},
  releaseMythicSkill: (_camp: number, _effectIndex: number): void => {},
  chooseMythicSkill: (_camp: number, _effectIndex: number): void => {},
  releaseSceneSkill: (_sceneSkillId: number, _releaseTime: number): void => {},
  deductMythicTime: (): void => {},
  setMythicKills: (_camp: number, _kills: number): void => {},
  summonMythicBoss: (_taskIndex: number, _taskState: number, _bossId: number): void => {},
}
