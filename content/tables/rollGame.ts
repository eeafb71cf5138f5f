import { TypeGameRollConst as Roll } from '../../src/consts/TypeGameRollConst'
import {
  CSVGameRollBuffGroupTableData,
  CSVGameRollBuffTableData,
  CSVGameRollHeroLevelTableData,
  CSVGameRollHeroSkillTableData,
  CSVGameRollHeroTableData,
  CSVGameRollMonsterTableData,
  CSVGameRollWaveTableData,
} from '../../src/staticdata/minigames'
import { attribute } from '../heroes'
import { animation, LEVELS, MONKEY_KING_SHOT, rollGifts, rollHeroes, rollPicture } from '../miniGames'
import { rows } from '../rows'

const HERO_LEVELS = [1, 2, 3]
const MONKEY_KILLS = 20
const { damage: DAMAGE, speed: SPEED, bulletLine, heroLevel, cirt, cirtDamage } = Roll.attribute

const fixed = (paramAbs = 0, paramAttribute = 0) => ({ paramMult: 0, paramAbs, paramAttribute })
const times = (paramMult: number, paramAttribute: number) => ({ paramMult, paramAbs: 0, paramAttribute })
const skillOf = (hero: number, level: number): number => hero * 10 + level
/** The monkey's second shape. */
const kingOf = (skill: number): number => skill + 5

export const heroes = rows(
  CSVGameRollHeroTableData,
  rollHeroes.map(({ id, damage, interval, critical = 10 }, at) => ({
    id,
    order: at + 1,
    baseAttr: [
      attribute(DAMAGE, damage),
      attribute(SPEED, interval),
      attribute(cirt, critical),
      attribute(cirtDamage, 2),
      attribute(heroLevel, 1),
    ],
  })),
)

export const heroLevels = rows(
  CSVGameRollHeroLevelTableData,
  rollHeroes.flatMap(({ id, begins = [] }) =>
    HERO_LEVELS.map(level => ({
      heroID: id,
      level,
      initSkill: [skillOf(id, level)],
      initBuff: begins,
      boneId: { boneID: animation(id, 1, 2) },
    })),
  ),
)

export const skills = rows(
  CSVGameRollHeroSkillTableData,
  rollHeroes.flatMap(hero =>
    HERO_LEVELS.flatMap(level => {
      const skillId = skillOf(hero.id, level)
      const skill = {
        skillId,
        effectType: hero.effect as number,
        paramVec: hero.params ?? [],
        damage: times(0.5 + 0.5 * level, DAMAGE),
        cdTime: times(1, SPEED),
        range: fixed(hero.range),
        hp: fixed(hero.passes),
        flyspeed: 1100,
        size: [30, 60],
        icon: rollPicture(hero.shot),
      }
      if (hero.effect !== Roll.effect.killNumChangeTower) return [skill]
      const king = {
        skillId: kingOf(skillId),
        effectType: Roll.effect.monkeyKing,
        icon: rollPicture(MONKEY_KING_SHOT),
      }
      return [
        { ...skill, paramVec: [MONKEY_KILLS, king.skillId] },
        { ...skill, ...king },
      ]
    }),
  ),
)

export const buffGroups = rows(
  CSVGameRollBuffGroupTableData,
  Object.values(rollGifts).map(({ id, drawing, most }) => ({ id, max: most, icon: rollPicture(drawing) })),
)

const gift = ({ id, drawing }: typeof rollGifts.speed, type: number, changed: number, by: number) => ({
  id,
  groupID: id,
  type,
  attribute: fixed(by, changed),
  icon: rollPicture(drawing),
})

export const buffs = rows(CSVGameRollBuffTableData, [
  gift(rollGifts.speed, Roll.buff.changeAttr, SPEED, -45),
  gift(rollGifts.line, Roll.buff.changeAttr, bulletLine, 1),
  gift(rollGifts.level, Roll.buff.levelUp, heroLevel, 1),
  { ...gift(rollGifts.frenzy, Roll.buff.changeAttr, SPEED, -200), recover: true, workTime: fixed(6000) },
])

const WALKING = 3
/** Most kinds come anywhere, some in a file along one side. */
const RUNWAYS = [
  Roll.runway.middle,
  Roll.runway.middle,
  Roll.runway.left,
  Roll.runway.middle,
  Roll.runway.right,
]
const [FIRST_MONSTER, MONSTERS, FIRST_BOSS, BOSSES] = [201, 12, 301, 3]
const walker = (id: number, type: number, movespeed: number, hp: number) => ({
  id,
  type,
  movespeed,
  hp,
  bone: { boneID: animation(id, WALKING, 2) },
})

export const monsters = rows(CSVGameRollMonsterTableData, [
  ...Array.from({ length: MONSTERS }, (_, at) => ({
    ...walker(FIRST_MONSTER + at, Roll.monster.normal, 70 + 10 * (at % 3), 20),
    runway: RUNWAYS[at % RUNWAYS.length],
  })),
  ...Array.from({ length: BOSSES }, (_, at) => walker(FIRST_BOSS + at, Roll.monster.boss, 45, 500)),
  // A gift has the id of its buff.
  ...Object.values(rollGifts).map(({ id }) => ({
    id,
    type: Roll.monster.special,
    movespeed: 110,
    hp: 30,
    portableSkill: id,
  })),
])

const WAVE_MS = 7000
const GIFTS = [
  rollGifts.line,
  rollGifts.speed,
  rollGifts.level,
  rollGifts.line,
  rollGifts.frenzy,
  rollGifts.level,
]

/** Each wave follows a gift, and the last one is a boss. */
function wavesOf(level: number) {
  const count = 3 + Math.floor(level / 4)
  const waves = Array.from({ length: count }, (_, wave) => {
    const [timeline, enemyNum] = [500 + wave * WAVE_MS, 4 + wave + Math.floor(level / 3)]
    const enemyId = FIRST_MONSTER + ((level + wave) % MONSTERS)
    return [
      { wave, timeline, enemyNum: 1, enemyId: GIFTS[wave].id },
      {
        wave,
        timeline: timeline + 1000,
        enemyNum,
        enemyId,
        interval: Math.floor(5500 / enemyNum),
        hp: wave * (10 + 2 * level),
      },
    ]
  })
  const boss = {
    wave: count,
    timeline: 500 + count * WAVE_MS,
    enemyNum: 1,
    enemyId: FIRST_BOSS + (level % BOSSES),
    hp: 250 * level,
  }
  return [...waves.flat(), boss].map(row => ({ level, ...row }))
}

export const waves = rows(CSVGameRollWaveTableData, LEVELS.flatMap(wavesOf))
