import type { VOTower } from '../vos/VOTower'

/**
 * What the other client's effect records ask of units that only some battles have. Each puts itself here. Camps and
 * towers exist, and no number is negative; whether an id has a row is for the owner to check.
 */
export const effectRecordHooks = {
  releasePlayerSkill: (_camp: number, _cooldown: number): void => {},
  /** The camp's player skill keeps this energy for its damage, and takes the buff unless that is 0. */
  chargePlayerSkill: (_camp: number, _spAttack: number, _buffId: number): void => {},
  addPlayerSkillUses: (_camp: number, _added: number): void => {},
  sendRoller: (_source: VOTower, _rollerId: number): void => {},
  setDuelExperience: (_total: number): void => {},
  releaseMythicSkill: (_camp: number, _effectIndex: number): void => {},
  chooseMythicSkill: (_camp: number, _effectIndex: number): void => {},
  releaseSceneSkill: (_sceneSkillId: number, _releaseTime: number): void => {},
  deductMythicTime: (): void => {},
  setMythicKills: (_camp: number, _kills: number): void => {},
  summonMythicBoss: (_taskIndex: number, _taskState: number, _bossId: number): void => {},
}
