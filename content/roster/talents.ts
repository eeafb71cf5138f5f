import { BuffType } from '../../src/modules/battle/base/buff/buffTypes'
import { EffectType } from '../../src/modules/battle/base/skilleffect/effectTypes'
import type { Kit } from './kit'
import {
  dealing,
  fixed,
  harm,
  idsOf,
  lasting,
  periodOf,
  secondsOf,
  stronger,
  thrown,
  valueIn,
  worth,
} from './phrases'
import { Attribute, Awakening, Job } from './terms'

// Awakenings that suit any hero.

export type Talent = (kit: Kit) => void

const JOBS = {
  [Job.warrior]: ['战士', 'warrior'],
  [Job.mage]: ['法师', 'mage'],
  [Job.archer]: ['射手', 'archer'],
  [Job.support]: ['辅助', 'support'],
} as Record<number, readonly [ch: string, en: string]>

const DECK = 5

export const veteran: Talent = k => {
  const row = k.effect(EffectType.damageRateByHeroLevel, { p1: 1, p2: 20, p4: 5 })
  k.passive(row)
  k.tell(
    `战斗中每次升级使伤害再提高${row.p4}%。`,
    `Each level-up in battle raises this hero's damage by another ${row.p4}%.`,
  )
}

/** A hero gains so many percent for each of its stars on the board. */
export const company =
  (percent: number, most: number): Talent =>
  k => {
    const row = k.effect(EffectType.damageRateByMergeLevels, { p2: most, p4: percent })
    k.passive(row)
    k.tell(
      `场上该英雄每有1星，伤害提高${row.p4}%，最多${row.p2}%。`,
      `Each star that this hero has on the board raises its damage by ${row.p4}%, up to ${row.p2}%.`,
    )
  }

export const comrades = company(2, 24)

export const chorus: Talent = k => {
  const row = k.effect(EffectType.damageRateAtMergeLevels, { p1: 7, p2: 25 })
  k.passive(row)
  k.tell(
    `场上该英雄合计达到${row.p1}星时，伤害提高${row.p2}%。`,
    `This hero deals ${row.p2}% more damage while it has at least ${row.p1} stars on the board in all.`,
  )
}

export const heavyHand =
  (percent: number): Talent =>
  k => {
    k.passive(k.effect(EffectType.attributeAsDamage, { p1: Attribute.attack, p4: percent / 100 }))
    k.tell(
      `每次命中追加攻击${percent}%的伤害。`,
      `Every hit deals extra damage worth ${percent}% of this hero's attack.`,
    )
  }

export const kinship: Talent = k => {
  const steps = k.ladder(DECK, count => stronger(5 * count))
  k.passive(k.effect(EffectType.buffByGender, { structIntVec: idsOf(steps) }))
  const each = valueIn(steps[0])
  k.tell(
    `阵容中每有一名同性别英雄，攻击提高${each}%。`,
    `Each hero of the same gender in the line-up gives this hero ${each}% more attack.`,
  )
}

export const trade: Talent = k => {
  const steps = k.ladder(DECK, count => stronger(7 * count))
  k.passive(k.effect(EffectType.buffByJob, { p1: k.hero.job, structIntVec: idsOf(steps) }))
  const [ch, en] = JOBS[k.hero.job]
  k.tell(
    `阵容中每有一名${ch}，攻击提高${valueIn(steps[0])}%。`,
    `Each ${en} in the line-up gives this hero ${valueIn(steps[0])}% more attack.`,
  )
}

export const training: Talent = k => {
  const row = k.effect(EffectType.damagePerHeroLevel, { structTower: fixed(Math.round(k.hero.attack / 3)) })
  k.sharpen(row)
  const { paramAbs: more } = row.structTower
  k.tell(
    `战斗中每次升级使普通攻击多造成${more}点伤害。`,
    `Each level-up in battle adds ${more} damage to this hero's normal attacks.`,
  )
}

export const leaping: Talent = k => {
  k.passive(k.effect(EffectType.movesAnywhere))
  k.tell(
    '可拖到任意空格，或与其他英雄交换位置。',
    'You can drag this hero to any free square, or onto another hero to swap places.',
  )
}

/** For a while the monsters that it has hit take more of some damage, from everybody. */
export const exposing =
  (
    percent: number,
    [ch, en]: readonly [ch: string, en: string],
    mark: number,
    ...types: readonly number[]
  ): Talent =>
  k => {
    const value = (type: number) =>
      type === BuffType.armour || type === BuffType.ward ? -percent / 100 : percent
    const buffs = types.map(type =>
      k.buff({ type, ...harm, ...lasting(6000), ...worth(fixed(value(type))), mark }),
    )
    for (const buff of buffs) k.lace(buff)
    const seconds = secondsOf(buffs[0])
    k.tell(
      `被击中的怪物在${seconds}秒内受到的${ch}伤害提高${percent}%。`,
      `For ${seconds} s, monsters that this hero hits take ${percent}% more damage from ${en}.`,
    )
  }

/** It throws such a trap onto the path every so often. */
export const laying =
  (trap: number, ms: number, [ch, en]: readonly [ch: string, en: string]): Talent =>
  k => {
    const thrower = k.shot({ ...thrown, ...dealing(0), attackType: 3, trapsInitBoom: { id: trap } })
    const lay = k.every(ms, {}, k.effect(EffectType.throwsAtRelease, { p2: thrower.id, p3: 1 }))
    k.tell(`每${periodOf(lay)}秒在路上布下${ch}。`, `Every ${periodOf(lay)} s it lays ${en}.`)
  }

export function awakens(kit: Kit, first: Talent, second: Talent): void {
  kit.awaken(Awakening.first)
  first(kit)
  kit.awaken(Awakening.second)
  second(kit)
}
