import { SoundId } from '../../../src/common/sound/SoundId'
import { BuffType, GivenBy } from '../../../src/modules/battle/base/buff/buffTypes'
import { NEEDS_TOWER, RoleType } from '../../../src/modules/battle/base/kinds'
import { EffectType } from '../../../src/modules/battle/base/skilleffect/effectTypes'
import { CSVBoneTableData } from '../../../src/staticdata/looks'
import {
  BattlePlayerSkillTableData,
  CSVPveBuffData,
  CSVPveBuffGroup,
  CSVSkillEffectTableData,
  CSVSkillTableData,
  CSVSkillTimesTableData,
  CSVStrengthLimitTableData,
  PveFunctionStrengthTableData,
  PveFunctionTableData,
} from '../../../src/staticdata/skills'
import {
  BattleHeroWeaponTableData,
  BattlePositionBuffTableData,
  BattleRuneFinalTableData,
  TowerMixLvBuffGropeTableData,
  TrainerTableData,
} from '../../../src/staticdata/towers'
import { Burst } from '../../films'
import { allGear, allGems, allPlayerSkills, allRunes, allTrainers, allWeapons, allWorn } from '../../gear/all'
import { GearBuff, gearBuffs, Helper, SquareBuff } from '../../gear/buffs'
import { effectIdOf, gearIcon, Sign, SKILL_BANNER, type Worn } from '../../gear/entry'
import { attributesOf } from '../../gear/trainers'
import { shownAs } from '../../marks'
import { fixed, ofAttack } from '../../roster/phrases'
import { Attribute, PACE_PER_STAR } from '../../roster/terms'
import { rows } from '../../rows'
import type { Buff } from '../../skills'
import { upTo } from '../../upTo'
import type { WordKey } from '../../words'

export const skills = rows(CSVSkillTableData, [
  ...allGear.map(({ id, skill, effects }) => ({
    id,
    ...skill,
    skillEffectVec: effects.map((_, i) => effectIdOf(id, i)),
  })),
  {
    id: Helper.meteor,
    skillReleaseType: 1,
    isBullet: true,
    flyDuration: 0,
    skillDamage: ofAttack(8),
    animationIdBoom: Burst.explosion,
    hitSoundId: SoundId.boom,
  },
  { id: Helper.frostWave, skillEffectVec: [Helper.frostWave] },
])

export const effects = rows(CSVSkillEffectTableData, [
  ...allGear.flatMap(({ id, effects }) => effects.map((effect, i) => ({ id: effectIdOf(id, i), ...effect }))),
  { id: Helper.frostWave, type: EffectType.buffAllMonstersAtMerge, p1: GearBuff.stun },
  { id: Helper.frenzy, type: EffectType.equipBuffPerAttack, structIntVec: [GearBuff.fury] },
  { id: Helper.muster, type: EffectType.equipBuffPerAttack, structIntVec: [GearBuff.might] },
])

// What grants them.

export const playerSkills = rows(
  BattlePlayerSkillTableData,
  allPlayerSkills.map(({ id, seconds, uses }) => ({
    playerSkillId: id,
    skillID: id,
    cd: seconds * 1000,
    cdNum: uses,
    icon: gearIcon(id),
    releaseType: NEEDS_TOWER,
    releaseEffectBg: SKILL_BANNER,
  })),
)

export const trainers = rows(
  TrainerTableData,
  allTrainers.map(trainer => ({
    id: trainer.id,
    trainerAttr: Object.entries(attributesOf(trainer)).map(([type, value]) => ({
      type: Number(type),
      value,
    })),
  })),
)

export const charges = rows(
  CSVSkillTimesTableData,
  allTrainers.map(({ id, charges: [maxNum, seconds] }) => ({ id, maxNum, cd: seconds * 1000 })),
)

const HIGHEST_HERO_LEVEL = 5

export const weapons = rows(
  BattleHeroWeaponTableData,
  allWeapons.map(({ id, levels }) => {
    const list = levels.map(triggerLevel => ({ triggerLevel, skillID: id }))
    return {
      weaponId: id,
      level: 1,
      upperLimit: HIGHEST_HERO_LEVEL,
      battleSkillVec: list,
      cooprationSkillVec: list,
      roguelikeSkillVec: list,
    }
  }),
)

export const runes = rows(
  BattleRuneFinalTableData,
  allRunes.map(({ id, attributes }) => ({ runeId: id, level: 1, skillVec: [id], attributeVec: attributes })),
)

const ANY = -1
const limit = (id: number, roleTypeLimit: number, jobLimit = ANY, heroLimit = ANY) => ({
  id,
  des: `gear_info_${id}` as WordKey,
  roleTypeLimit,
  jobLimit,
  heroLimit,
})

/** A single effect is added as it is, so that a piece knows of it as it is built; anything more is a skill. */
const worn = ({ id, job, hero, attr, skill, effects }: Worn) => ({
  ...limit(id, RoleType.tower, job, hero),
  ...(attr && { attr }),
  ...(skill || effects.length > 1 ? { skill: id } : { skillEffect: effects.length && effectIdOf(id) }),
})

const limits = [
  ...allPlayerSkills.map(({ id }) => ({ ...limit(id, ANY), playerSkill: id })),
  ...allTrainers.map(({ id }) => ({ ...limit(id, RoleType.trainer), skill: id })),
  ...allGems.map(gem => ({ ...worn(gem), playerSkill: gem.playerSkill })),
  ...allWorn.map(entry => ({ ...worn(entry), onlyId: entry.id })),
]

export const strengthLimits = rows(CSVStrengthLimitTableData, limits)
export const strengths = rows(
  PveFunctionStrengthTableData,
  limits.map(({ id }) => ({ id, strengthLimitVec: [id] })),
)
export const functions = rows(
  PveFunctionTableData,
  limits.map(({ id }) => {
    const unrivalled = allWorn.find(entry => entry.id === id)?.unrivalled
    return {
      id,
      type: 1,
      battleSubID: id,
      cooprationSubID: unrivalled,
      duelMatchSubID: unrivalled,
      roguelikeSubID: unrivalled,
    }
  }),
)

// Buffs.

/** By the sum of those heroes' merge levels: the percent for each, and how many of them count. */
const PACE = {
  versus: { first: 817000, percent: PACE_PER_STAR.versus, levels: 30 },
  together: { first: 817050, percent: PACE_PER_STAR.together, levels: 25 },
}
/** Two full boards at the highest merge level. */
const MOST_LEVELS = 2 * 15 * 7

const paceBuff = ({ first, levels }: typeof PACE.versus, level: number): number =>
  first + Math.min(level, levels)

const allBuffs: (Buff & { id: number; maxNum?: number; mark?: number })[] = [
  ...Object.entries(gearBuffs).map(([name, { handsOn, ...buff }]: [string, Buff & { handsOn?: string }]) => ({
    id: GearBuff[name as keyof typeof gearBuffs],
    ...buff,
    ...(handsOn && { paramInt: GearBuff[handsOn as keyof typeof gearBuffs] }),
  })),
  ...Object.values(PACE).flatMap(pace =>
    upTo(pace.levels).map(level => ({
      id: paceBuff(pace, level),
      type: BuffType.monsterSpeed,
      effectType: GivenBy.pace,
      propertySourceTower: fixed(pace.percent * level),
      propertySourceFix: true,
    })),
  ),
]

export const buffs = rows(
  CSVPveBuffData,
  allBuffs.map(({ maxNum: _, mark: __, ...buff }) => ({ ...buff, groupID: buff.id, level: 1 })),
)
export const buffGroups = rows(
  CSVPveBuffGroup,
  allBuffs.map(({ id, maxNum = 1, mark }) => ({ id, maxNum, animationIdVec: shownAs(mark) })),
)

export const paces = rows(
  TowerMixLvBuffGropeTableData,
  upTo(MOST_LEVELS).map(mixLv => ({
    mixLv,
    battleBuffId: paceBuff(PACE.versus, mixLv),
    cooperationBuffId: paceBuff(PACE.together, mixLv),
    timeScale: 1 + Math.min(mixLv, PACE.versus.levels) / 20,
  })),
)

export const squareBuffs = rows(BattlePositionBuffTableData, [
  { id: SquareBuff.dice, heroid: ANY, addBuffVec: [GearBuff.favoured], effectID: Sign.diceSquare },
  {
    id: SquareBuff.star,
    heroid: ANY,
    addBuffVec: [GearBuff.favoured],
    attributeVec: [fixed(15, Attribute.critRate)],
    effectID: Sign.starSquare,
  },
])

export const signs = rows(
  CSVBoneTableData,
  (['warning', 'doom', 'weakened', 'hexed', 'diceSquare', 'starSquare', 'warded'] as const).map(name => ({
    id: Sign[name],
    skUrl: `bone/${name}Sign.json`,
  })),
)
