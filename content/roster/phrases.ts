import { ANY_IMPACT } from '../../src/common/sound/SoundId'
import { TypeElement } from '../../src/consts/TypeElement'
import { BuffType, GivenBy } from '../../src/modules/battle/base/buff/buffTypes'
import type { Buff, Skill } from './kit'
import { Attribute } from './terms'

// Pieces of rows that many heroes use, and their gear and the monsters too.

export const times = (paramMult: number, paramAttribute: number) => ({
  paramMult,
  paramAbs: 0,
  paramAttribute,
})
export const fixed = (paramAbs: number, paramAttribute: number = Attribute.attack) => ({
  paramMult: 0,
  paramAbs,
  paramAttribute,
})
export const ofAttack = (share: number) => times(share, Attribute.attack)

// Buffs. Without a time they stay until an effect takes them off, which it does by `GivenBy`.

export const lasting = (ms: number, periods = 1) => ({ workTime: fixed(ms), workCount: periods })
export const worth = (value: ReturnType<typeof fixed>) => ({
  propertySourceTower: value,
  propertySourceFix: true,
})
export const harm = { isDebuff: true, isSync: true }
/** It stays as long as its giver stands beside the holder. */
export const aura = { effectType: GivenBy.aura, maxNum: 4 }

const changing =
  (type: number, sign = 1) =>
  (percent: number, givenBy = 0, more: Partial<Buff> = {}): Buff => ({
    type,
    effectType: givenBy,
    ...worth(fixed(sign * percent)),
    ...more,
  })

export const stronger = changing(BuffType.attackPercent)
export const quicker = changing(BuffType.attackSpeed, -1)
/** Points of crit rate. */
export const keener = changing(BuffType.critRate)
export const slowing = (percent: number, ms: number): Buff => ({
  type: BuffType.monsterSpeed,
  ...harm,
  ...lasting(ms),
  ...worth(fixed(-percent)),
})

type Named = { readonly id: number }
export const onItself = ({ id }: Named) => [{ id, receiverType: 1, auraType: 0 }] as const
export const onTarget = ({ id }: Named) => [{ id, receiverType: 2, auraType: 0 }] as const
/** Fits `aurasInitSkillStart` alone: anywhere else the buff would go to the piece itself. */
export const onNeighbours = ({ id }: Named) => [{ id, receiverType: 1, auraType: 1 }] as const

// Skills.

export const Find = { front: 1, strongest: 2, random: 3, withoutBuff: 4 } as const

/**
 * For a further shot that looks for a target of its own: only attacks aim, and it must leave before the next one does.
 * Without this it goes where its hero last aimed, if anybody is left there.
 */
export const aimingAt = (typeFindEnemy: number) => ({ typeFindEnemy, isAction: true, releaseSkillDelay: 0 })

export const homing = { typeSkillMove: 2, flySpeed: 1.1, flyDuration: 300, targetType: 3, isRotation: true }
export const thrown = { typeSkillMove: 3, flyDuration: 480, targetType: 3, isRotation: true }
export const atOnce = { flyDuration: 0 }
/** For a rare strike that must not be lost: its target has no time to fall before it comes. */
export const unfailing = { ...atOnce, releaseSkillDelay: 0 }
/** Its first time comes as soon as the piece stands. */
export const fromTheStart = { skillType: 2 }
/** A strip across the way of the shot, which begins at the target. */
export const across = (width: number, height: number, monsters: number) => ({
  damageType: 2,
  damageRectRange: { width, height },
  maxDamageCount: monsters - 1,
})
/** What flies along with a shot, or follows an explosion. */
export const bullets = (...shots: readonly Named[]) => shots.map(({ id }) => ({ id }))
/**
 * From the sky, a thousand points away. A throw's speed is whole points a millisecond: other times would end it in mid-air.
 */
export const falling = { typeSkillMove: 1, flyDuration: 333 }
export const around = (radius: number, monsters: number) => ({
  damageRange: fixed(radius),
  maxDamageCount: monsters - 1,
})
/** Slow shots lose many targets on their way, so those that arrive hit a neighbour too. */
export const lobbed = { ...thrown, ...around(45, 2) }
export const dealing = (share: number) => ({ skillDamage: ofAttack(share) })

export const fire = { elementType: TypeElement.ELEMENT_TYPE_FIRE }
export const ice = { elementType: TypeElement.ELEMENT_TYPE_ICE }
export const earth = { elementType: TypeElement.ELEMENT_TYPE_EARTH }
export const light = { elementType: TypeElement.ELEMENT_TYPE_LIGHT }
export const dark = { elementType: TypeElement.ELEMENT_TYPE_DARK }

/** What flies, how it strikes, and the sounds of the impact and of the shot. */
export const shown = (
  animationIdFly: number,
  animationIdBoom: number,
  hitSoundId = ANY_IMPACT,
  soundId = 0,
) => ({ animationIdFly, animationIdBoom, hitSoundId, soundId })

// The numbers of rows, as texts tell them.

export const valueIn = (buff: Buff): number => Math.abs(buff.propertySourceTower?.paramAbs ?? 0)
export const secondsOf = (buff: Buff): number =>
  ((buff.workTime?.paramAbs ?? 0) * (buff.workCount ?? 1)) / 1000
export const periodOf = (skill: Skill): number => (skill.cdTime?.paramAbs ?? 0) / 1000
export const shareOf = (skill: Skill): number => Math.round(100 * (skill.skillDamage?.paramMult ?? 0))
export const idsOf = (rows: readonly Named[]): number[] => rows.map(({ id }) => id)
/** "1, 4, 7 or 10". */
export const listed = (numbers: readonly number[], word: 'and' | 'or'): string =>
  [numbers.slice(0, -1).join(', '), numbers.at(-1)].join(` ${word} `)
