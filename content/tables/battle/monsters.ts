import { SoundId } from '../../../src/common/sound/SoundId'
import { BuffType } from '../../../src/modules/battle/base/buff/buffTypes'
import { MonsterType } from '../../../src/modules/battle/base/monster/monsterKinds'
import { CSVMonsterData } from '../../../src/staticdata/monsters'
import { CSVPveBuffData, CSVPveBuffGroup, CSVSkillTableData } from '../../../src/staticdata/skills'
import { Mark, shownAs } from '../../marks'
import { BossSkill, bossIcon, bossName, bossSorts, type Sort, sorts } from '../../monsters'
import { fixed } from '../../roster/phrases'
import { Sign } from '../../roster/signs'
import { rows } from '../../rows'
import { bosses } from '../../skeletons/bosses'
import { monsters } from '../../skeletons/monsters'
import { bossTimed } from '../../skills'
import type { WordKey } from '../../words'

const rowOf = (id: number, sort: Sort) => ({
  id,
  monsterAvata: id,
  type: sort.type ?? MonsterType.normal,
  hp: sort.hp,
  speed: sort.speed,
  dropEnergy: sort.energy,
  physicalReduction: sort.armour ?? 0,
  magicReduction: sort.ward ?? 0,
  threat: sort.threat ?? 0,
  patrolRange: 100,
  isAddMonster: sort.isSentOn ?? false,
  isAnitStun: sort.cannotBeStunned ?? false,
  damage: 1,
  deadsound: SoundId.monsterFalls,
})

export const monsterRows = rows(
  CSVMonsterData,
  Object.entries(monsters).map(([name, { id }]) => {
    const sort = sorts[name as keyof typeof monsters]
    return { ...rowOf(id, sort), bossIconSmall: sort.type === MonsterType.elite ? bossIcon(id) : '' }
  }),
)

/** A boss's name is the word `boss_name_` and its id. */
export const bossRows = rows(
  CSVMonsterData,
  Object.entries(bosses).map(([name, { id }]) => {
    const sort = bossSorts[name as keyof typeof bosses]
    return {
      ...rowOf(id, { ...sort, type: MonsterType.boss, threat: 3 }),
      damage: 2,
      deadsound: SoundId.bossFalls,
      battleMainBoss: true,
      skillIdVec: sort.skills,
      bossInfo: `boss_info_${id}` as WordKey,
      bossNameImag: bossName(id),
      bossIcon: bossIcon(id),
      bossIconSmall: bossIcon(id),
    }
  }),
)

const Receiver = { itself: 1, heroes: 2 } as const

/** Every skill has one buff, in a group of its own, under the skill's id. */
const { curse, warCry, stoneSkin, shackle, defy, frighten } = BossSkill

export const bossSkills = rows(CSVSkillTableData, [
  {
    ...bossTimed(curse, 2000, 7000),
    soundId: SoundId.curse,
    hitCount: 2,
    buffsInitSkillStart: [{ id: curse, receiverType: Receiver.heroes, auraType: 0 }],
  },
  {
    ...bossTimed(warCry, 2500, 6000),
    soundId: SoundId.warCry,
    aurasInitSkillStart: [{ id: warCry, receiverType: Receiver.itself, auraType: 0 }],
  },
  {
    ...bossTimed(stoneSkin, 4000, 7000),
    soundId: SoundId.stoneSkin,
    buffsInitSkillStart: [{ id: stoneSkin, receiverType: Receiver.itself, auraType: 0 }],
  },
  {
    ...bossTimed(shackle, 5000, 10_000),
    soundId: SoundId.shackles,
    hitCount: 3,
    buffsInitSkillStart: [{ id: shackle, receiverType: Receiver.heroes, auraType: 0 }],
  },
  {
    ...bossTimed(defy, 2000, 9000),
    soundId: SoundId.warCry,
    buffsInitSkillStart: [{ id: defy, receiverType: Receiver.itself, auraType: 0 }],
  },
  {
    ...bossTimed(frighten, 2000, 9000),
    soundId: SoundId.curse,
    hitCount: 2,
    buffsInitSkillStart: [{ id: frighten, receiverType: Receiver.heroes, auraType: 0 }],
  },
])

const lasting = (id: number, type: number, ms: number) => ({
  id,
  type,
  groupID: id,
  workTime: fixed(ms),
  workCount: 1,
  isRefreshOneLevel: true,
})

export const bossBuffs = rows(CSVPveBuffData, [
  { ...lasting(curse, BuffType.lock, 5000), isDebuff: true },
  {
    ...lasting(warCry, BuffType.monsterSpeed, 2500),
    propertySourceTower: fixed(100),
    propertySourceFix: true,
  },
  { ...lasting(stoneSkin, BuffType.untouchable, 2000), isSync: true },
  { ...lasting(shackle, BuffType.noMerge, 8000), isDebuff: true },
  { ...lasting(defy, BuffType.immune, 5000), isSync: true, paramInt: Sign.blocked },
  { ...lasting(frighten, BuffType.fixedDamage, 4000), isDebuff: true, propertySourceMonster: fixed(5) },
])

export const bossBuffGroups = rows(
  CSVPveBuffGroup,
  [
    [curse, Mark.curse],
    [warCry, Mark.rage],
    [stoneSkin, Mark.stone],
    [shackle, Sign.shackled],
    [defy, Sign.defiant],
    [frighten, Sign.afraid],
  ].map(([id, mark]) => ({ id, maxNum: 1, animationIdVec: shownAs(mark) })),
)
