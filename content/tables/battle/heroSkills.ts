import { TypeElement } from '../../../src/consts/TypeElement'
import { BuffType } from '../../../src/modules/battle/base/buff/buffTypes'
import { MonsterType } from '../../../src/modules/battle/base/monster/monsterKinds'
import { CSVPveBuffData, CSVPveBuffGroup, CSVSkillTableData } from '../../../src/staticdata/skills'
import { BattleHeroAwakenTableData } from '../../../src/staticdata/towers'
import { SoundId } from '../../battleSounds'
import { Burst, Hit, Shot } from '../../films'
import { Attribute, allHeroes, type HeroName, MERGED } from '../../heroes'
import { Mark, shownAs } from '../../marks'
import { type RowOf, rows } from '../../rows'
import { heroes as figures } from '../../skeletons/heroes'

// What each hero does in a battle. A skill's id is its hero's times 100 plus its place in the list; so is a buff's.

type Skill = Omit<RowOf<typeof CSVSkillTableData.columns>, 'id'>
type Buff = Omit<RowOf<typeof CSVPveBuffData.columns>, 'id'> & { maxNum?: number }

const Find = { front: 1, strongest: 2, random: 3, withoutBuff: 4 } as const

const times = (paramMult: number, paramAttribute: number) => ({ paramMult, paramAbs: 0, paramAttribute })
const fixed = (paramAbs: number) => ({ ...times(0, Attribute.attack), paramAbs })
const ofAttack = (share: number) => times(share, Attribute.attack)

const lasting = (ms: number, periods = 1) => ({
  workTime: fixed(ms),
  workCount: periods,
  isRefreshOneLevel: true,
})
const worth = (value: ReturnType<typeof fixed>) => ({ propertySourceTower: value, propertySourceFix: true })
const harm = { isDebuff: true, isSync: true }
/** It stays as long as its giver stands beside the holder. */
const aura = { effectType: 1, maxNum: 4 }

const buffs = {
  vampire: {
    type: BuffType.damageOverTime,
    ...harm,
    ...lasting(1000, 5),
    ...worth(ofAttack(0.3)),
    maxNum: 5,
  },
  genie: { type: BuffType.monsterSpeed, ...harm, ...lasting(600), ...worth(fixed(-20)) },
  king: { type: BuffType.attackPercent, ...aura, ...worth(times(1, Attribute.aura)) },
  princess: { type: BuffType.attackSpeed, ...aura, ...worth(times(-1, Attribute.aura)) },
  tiger: { type: BuffType.attackSpeed, ...lasting(3000), ...worth(fixed(-8)), maxNum: 6 },
  fox: { type: BuffType.damageTaken, ...harm, ...lasting(3000), ...worth(fixed(20)) },
  panda: { type: BuffType.stun, ...harm, ...lasting(900) },
  lion: {
    type: BuffType.damageShareByMonsterType,
    ...lasting(5000),
    ...worth(fixed(100)),
    paramVecInt: [MonsterType.boss, MonsterType.unionBoss],
  },
  dragon: { type: BuffType.damageOverTime, ...harm, ...lasting(500, 6), ...worth(ofAttack(0.15)), maxNum: 2 },
  penguin: { type: BuffType.monsterSpeed, ...harm, ...lasting(2500), ...worth(fixed(-35)) },
} satisfies Partial<Record<HeroName, Buff>>

const idOf = (hero: string, place = 0): number => figures[hero as HeroName].id * 100 + place + 1
const onItself = (hero: keyof typeof buffs) => [{ id: idOf(hero), receiverType: 1, auraType: 0 }]
const onTarget = (hero: keyof typeof buffs) => [{ id: idOf(hero), receiverType: 2, auraType: 0 }]
const onNeighbours = (hero: keyof typeof buffs) => [{ id: idOf(hero), receiverType: 1, auraType: 1 }]

const homing = { typeSkillMove: 2, flySpeed: 1.1, flyDuration: 300, targetType: 3, isRotation: true }
const thrown = { typeSkillMove: 3, flyDuration: 480, targetType: 3, isRotation: true }
const atOnce = { flyDuration: 0 }
const around = (radius: number, monsters: number) => ({
  damageRange: fixed(radius),
  maxDamageCount: monsters - 1,
})

/** The attack that every hero has, with what is its own about it. */
const attack = (own: Skill): Skill => ({
  skillType: 1,
  attackType: 1,
  skillReleaseType: 1,
  isAction: true,
  isBullet: true,
  isWaitMonster: true,
  typeFindEnemy: Find.front,
  cdTime: times(1000, Attribute.interval),
  cdTimeInit: times(700, Attribute.interval),
  cdTimeMax: 150,
  releaseSkillDelay: 180,
  skillDamage: ofAttack(1),
  ...homing,
  ...own,
})

const ANY_IMPACT = -1

const shown = (animationIdFly: number, animationIdBoom: number, hitSoundId: number, soundId = 0) => ({
  animationIdFly,
  animationIdBoom,
  hitSoundId,
  soundId,
})

/** Each hero's attack: what flies, how it strikes, and the sounds of the impact and of the shot. */
const looks: Record<HeroName, ReturnType<typeof shown>> = {
  wizard: shown(Shot.fireball, Burst.explosion, SoundId.boom, SoundId.spell),
  ninja: shown(Shot.star, Hit.cross, SoundId.slash),
  elf: shown(Shot.arrow, Hit.leaves, ANY_IMPACT, SoundId.twang),
  vampire: shown(Shot.blood, Hit.gore, SoundId.squelch),
  genie: shown(0, Burst.whirlwind, 0, SoundId.wind),
  king: shown(Shot.sword, Hit.glitter, SoundId.clang),
  princess: shown(Shot.love, Hit.hearts, SoundId.chime),
  tiger: shown(Shot.glove, Hit.punch, ANY_IMPACT),
  fox: shown(Shot.boomerang, Hit.rings, ANY_IMPACT, SoundId.swish),
  panda: shown(Shot.rock, Hit.chips, SoundId.thud, SoundId.swish),
  lion: shown(Shot.axe, Hit.claws, SoundId.slash, SoundId.swish),
  frog: shown(Shot.water, Hit.splash, SoundId.drip),
  rabbit: shown(0, Burst.lightning, SoundId.zap),
  robot: shown(Shot.rocket, Burst.blast, SoundId.boom, SoundId.launch),
  dragon: shown(Shot.breath, Burst.flames, SoundId.sizzle),
  penguin: shown(Shot.icicle, Hit.frost, SoundId.tinkle),
}

const skills: Record<HeroName, readonly Skill[]> = {
  wizard: [
    attack({
      ...thrown,
      ...around(60, 4),
      elementType: TypeElement.ELEMENT_TYPE_FIRE,
    }),
  ],
  ninja: [attack({ flySpeed: 1.6 })],
  elf: [attack({ flySpeed: 1.4, skillDamage: ofAttack(1.25) })],
  vampire: [
    attack({
      typeFindEnemy: Find.withoutBuff,
      skillDamage: ofAttack(0.7),
      buffsInitHurt: onTarget('vampire'),
      elementType: TypeElement.ELEMENT_TYPE_DARK,
    }),
  ],
  genie: [
    attack({
      ...around(60, 4),
      hitCount: 3,
      hitIntervale: 160,
      skillDamage: ofAttack(0.3),
      buffsInitHurt: onTarget('genie'),
    }),
  ],
  king: [attack({ aurasInitSkillStart: onNeighbours('king') })],
  princess: [
    attack({
      ...thrown,
      aurasInitSkillStart: onNeighbours('princess'),
      elementType: TypeElement.ELEMENT_TYPE_LIGHT,
    }),
  ],
  tiger: [attack({ flySpeed: 1.5, buffsInitSkillStart: onItself('tiger') })],
  fox: [attack({ ...around(50, 2), flySpeed: 0.8, isRotation: false, buffsInitHurt: onTarget('fox') })],
  panda: [
    attack({ ...thrown, isRotation: false, elementType: TypeElement.ELEMENT_TYPE_EARTH }),
    // Now and then the ground shakes under whom it aims at.
    attack({
      ...atOnce,
      ...around(55, 3),
      isAction: false,
      cdTime: fixed(7000),
      cdTimeInit: fixed(3000),
      buffsInitHurt: onTarget('panda'),
      elementType: TypeElement.ELEMENT_TYPE_EARTH,
      ...shown(0, Burst.quake, SoundId.rumble),
    }),
  ],
  lion: [attack({ typeFindEnemy: Find.strongest, flySpeed: 0.9, buffsInitSkillStart: onItself('lion') })],
  frog: [
    attack({ typeFindEnemy: Find.random, flySpeed: 1.5, releaseSkillDelay: 80, skillDamage: ofAttack(1.2) }),
  ],
  rabbit: [
    attack({
      ...atOnce,
      ...around(150, 3),
      skillDamage: ofAttack(0.9),
      elementType: TypeElement.ELEMENT_TYPE_LIGHT,
    }),
  ],
  robot: [
    attack({
      ...thrown,
      ...around(80, 7),
      flyDuration: 600,
      skillDamage: ofAttack(0.85),
    }),
  ],
  dragon: [
    attack({
      ...around(45, 3),
      flySpeed: 0.9,
      skillDamage: ofAttack(0.6),
      buffsInitHurt: onTarget('dragon'),
      elementType: TypeElement.ELEMENT_TYPE_FIRE,
    }),
  ],
  penguin: [
    attack({
      typeFindEnemy: Find.withoutBuff,
      buffsInitHurt: onTarget('penguin'),
      elementType: TypeElement.ELEMENT_TYPE_ICE,
    }),
  ],
}

export const heroSkills = rows(
  CSVSkillTableData,
  Object.entries(skills).flatMap(([hero, list]) =>
    list.map((skill, place) => ({ id: idOf(hero, place), ...looks[hero as HeroName], ...skill })),
  ),
)

/** A hero has the same skills at every merge level and in every mode. */
export const pieceSkills = rows(
  BattleHeroAwakenTableData,
  allHeroes.flatMap(({ id, name }) => {
    const ids = skills[name].map((_, place) => idOf(name, place))
    const modes = { battleSkillVec: ids, cooprationSkillVec: ids, roguelikeSkillVec: ids }
    return MERGED.map((_, i) => ({ heroId: id, trainLevel: 1, mixLevel: i + 1, ...modes }))
  }),
)

const marks: Partial<Record<string, number>> = {
  vampire: Mark.poison,
  genie: Mark.gust,
  king: Mark.might,
  princess: Mark.haste,
  tiger: Mark.fury,
  fox: Mark.mark,
  panda: Mark.stun,
  dragon: Mark.burn,
  penguin: Mark.chill,
} satisfies Partial<Record<keyof typeof buffs, number>>

const allBuffs = Object.entries<Buff>(buffs).map(([hero, buff]) => ({ id: idOf(hero), hero, ...buff }))

/** Each buff is a group of its own. */
export const heroBuffs = rows(
  CSVPveBuffData,
  allBuffs.map(({ maxNum: _, hero: __, ...buff }) => ({ ...buff, groupID: buff.id, level: 1 })),
)
export const heroBuffGroups = rows(
  CSVPveBuffGroup,
  allBuffs.map(({ id, hero, maxNum = 1 }) => ({ id, maxNum, animationIdVec: shownAs(marks[hero]) })),
)
