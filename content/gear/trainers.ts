import { MonsterAttribute, MonsterType } from '../../src/modules/battle/base/monster/monsterKinds'
import { EffectType } from '../../src/modules/battle/base/skilleffect/effectTypes'
import { Burst, Hit, Shot } from '../films'
import { Roller } from '../pathUnits'
import { fixed, ofAttack } from '../roster/phrases'
import { monsters } from '../skeletons/monsters'
import type { Skill } from '../skills'
import { GearBuff as Buff, SquareBuff } from './buffs'
import { type GearEntry, Sign } from './entry'

export interface Trainer extends GearEntry {
  /** The best score from which a player has it. It takes the former one's place, so it must be worth as much. */
  readonly from: number
  readonly attack: number
  /** Its shots before it must rest, and the seconds of that. */
  readonly charges: readonly [count: number, seconds: number]
}

const FIRE = 1
const SHIELD_BREAK = 42

/** In hundredths, by type. */
export const attributesOf = ({ attack }: Trainer): Record<number, number> => ({
  1: attack * 100,
  [SHIELD_BREAK]: 5000,
})

const shot = (animationIdFly: number, animationIdBoom: number, more: Skill = {}): Skill => ({
  skillReleaseType: 1,
  isBullet: true,
  typeFindEnemy: 1,
  cdTime: fixed(1200),
  skillDamage: ofAttack(1),
  typeSkillMove: 2,
  flySpeed: 1.4,
  flyDuration: 300,
  targetType: 3,
  isRotation: true,
  animationIdFly,
  animationIdBoom,
  ...more,
})

// biome-ignore format: an effect a line
export const trainers = {
  coach: { id: 817201, from: 200, attack: 60, charges: [3, 10], skill: shot(Shot.glove, Hit.punch), effects: [
    { type: EffectType.firstSummon, p1: 100, p2: 2, p3: 1, structIntVec: [Buff.blessed] },
    { type: EffectType.trainerLevelUpAtMerge, p1: 1, p2: 3, effectID: Sign.levelUp },
  ] },
  miner: { id: 817202, from: 450, attack: 120, charges: [2, 10], skill: shot(Shot.rock, Hit.chips), effects: [
    { type: EffectType.trainerRolls, p1: Roller.boulder },
    { type: EffectType.trainerMoreUses, p1: 1 },
    { type: EffectType.trainerEnergyByPieces, p1: 20 },
  ] },
  thief: { id: 817203, from: 800, attack: 90, charges: [3, 9], skill: shot(Shot.star, Hit.cross), effects: [
    { type: EffectType.trainerStealsEnergy, p1: 80 },
    { type: EffectType.trainerMoreUsesByHits, p1: 15, p2: 1, structIntVec: [MonsterType.elite, MonsterType.boss, MonsterType.unionBoss] },
  ] },
  warden: { id: 817204, from: 1250, attack: 110, charges: [3, 9], skill: shot(Shot.icicle, Hit.frost), effects: [
    { type: EffectType.trainerBuffsNewMonsters, p1: Buff.drag },
    { type: EffectType.trainerBuffsShielded, p1: Buff.encumbered },
    { type: EffectType.trainerBuffsMonstersAtSkill, structIntVec: [Buff.chill] },
    { type: EffectType.trainerRolls, p1: Roller.snowball },
  ] },
  smith: { id: 817205, from: 1750, attack: 300, charges: [4, 9], skill: shot(Shot.fireball, Burst.flames, { elementType: FIRE }), effects: [
    { type: EffectType.trainerShieldBreak, p1: FIRE, p2: 100 },
    { type: EffectType.trainerWeakensResistance, p2: MonsterAttribute.resistElement, p3: 15, structIntVec: [3, 4, 5] },
    { type: EffectType.trainerBuffAtSkill, p1: Buff.inspiring },
  ] },
  gambler: { id: 817206, from: 2300, attack: 200, charges: [1, 25], skill: shot(Shot.love, Hit.glitter), effects: [
    { type: EffectType.trainerSquares, p1: SquareBuff.dice, p2: 15, structIntVec: [8], effectID: Sign.merge },
  ] },
  reaper: { id: 817207, from: 3000, attack: 200, charges: [2, 12], skill: shot(Shot.axe, Hit.gore), effects: [
    { type: EffectType.trainerKill, p1: 10, p2: 20, p3: monsters.ghost.id, structIntVec: [MonsterType.normal] },
  ] },
} satisfies Record<string, Trainer>
