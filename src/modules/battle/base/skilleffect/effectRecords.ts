import { PTCL_T_Notice_Other_Effect_Struct } from '@/modules/protocol/fight'
import { tellsFor } from '../actions/acting'
import { transport } from '../seams/transport'
import { identityOf } from '../tower/building'
import type { VOTower } from '../vos/VOTower'
import type { VOTowerPosition } from '../vos/VOTowerPosition'
import { EffectRecord } from './effectRecordTypes'

// How the other client is told of results that only this one knows. Records of one action go in one request.
// `net/applyEffectRecords.ts` is the other end.

/** The numbers that each record carries. Those without a side are about the sender's camp. */
export interface EffectNumbers {
  summonCount: [square: number, side: number, left: number]
  mergeCount: [heroId: number, count: number]
  cooldownCleared: [square: number, side: number, skillId: number]
  playerSkill: [side: number, cooldown: number]
  /** Kind 1: spent, 2: gained. */
  playerSkillEnergy: [kind: number, amount: number, buffId: number, spAttack: number]
  duelExperience: [total: number]
  jokerCount: [side: number, count: number]
  ingotRoller: [side: number, ingots: number, heroId: number, rollerId: number]
  mythicSkill: [side: number, effectIndex: number]
  /** The other client only keeps it, for scenes and for its robot. */
  mythicChoice: [side: number, effectIndex: number]
  sceneSkill: [sceneSkillId: number, releaseTime: number]
  mythicBoss: [taskIndex: number, taskState: number, kills: number, bossId: number]
  loveCount: [count: number]
  /** The other client only keeps these three, for scenes and for its robot. */
  summonsForSkill: [count: number]
  trainerRises: [count: number]
  giftWave: [wave: number]
  playerSkillUses: [side: number, added: number]
  stolenEnergy: [amount: number, unused: 0]
  squareBuffLaid: [square: number, side: number, buffId: number, layingSide: number]
  squareBuffLifted: EffectNumbers['squareBuffLaid']
  /** The other client only keeps it, for scenes. */
  autoLevelUp: [side: number, isOn: number]
  /** Mythic plus: a monster has come through, and taken time off. */
  mythicArrival: [side: number]
  /** Those that count for the camp's next boss. */
  mythicKills: [side: number, kills: number]
  /** Where both players count all kills: one on the path of this side. */
  raceKill: [side: number, monsterType: number, gid: number]
}

type Told = PTCL_T_Notice_Other_Effect_Struct

/** Sends the records of one action, if there are any and this client reports for the camp. */
export function sendEffects(camp: number, ...records: Told[]): void {
  if (records.length && tellsFor(camp)) transport.requestBattle_NoticeOtherEffect(records)
}

/** `effectRecord('jokerCount', player.homeaway, player.releaseNum)` */
export const effectRecord = <Name extends keyof EffectNumbers>(
  name: Name,
  ...numbers: EffectNumbers[Name]
): Told => record({ type: EffectRecord[name], paramIntVec: numbers })

export const swapRecord = (dragged: VOTower, other: VOTower): Told =>
  record({ type: EffectRecord.swap, buffVec: [dragged, other].map(tower => tower.m_voTowerPosition.index) })

/** The giver is described, because it may have left the board over there. */
export function buffRecord(buffIds: readonly number[], target: VOTower, source = target): Told {
  return record({
    type: EffectRecord.buffs,
    buffVec: [...buffIds],
    paramIntVec: [target.m_voTowerPosition.index, target.homeaway],
    towerData: identityOf(source),
  })
}

/** A square of the rival's is hexed. What stands there by then is for the rival's client to see. */
export const hexRecord = (
  square: VOTowerPosition,
  side: number,
  buffIds: readonly number[],
  hexer: VOTower,
): Told =>
  record({
    type: EffectRecord.hex,
    buffVec: [...buffIds],
    paramIntVec: [square.index, side],
    towerData: identityOf(hexer),
  })

/** The tower has lost its buffs of this effect type. */
export function shieldRecord(tower: VOTower, effectType: number): Told {
  return record({
    type: EffectRecord.shieldUsed,
    buffVec: [tower.m_voTowerPosition.index, effectType, tower.homeaway],
  })
}

const record = (fields: Partial<Told>): Told => Object.assign(new PTCL_T_Notice_Other_Effect_Struct(), fields)
