import { BuffType, GivenBy } from '../../src/modules/battle/base/buff/buffTypes'
import { Mark } from '../marks'
import { fixed, ofAttack } from '../roster/phrases'
import type { Buff } from '../skills'
import { Sign } from './entry'

const worth = (type: number, value: number) => ({
  type,
  propertySourceTower: fixed(value),
  propertySourceFix: true,
})
const lasting = (ms: number, workCount = 1) => ({ workTime: fixed(ms), workCount, isRefreshOneLevel: true })
const harm = { isDebuff: true, isSync: true }

// What several entries promise alike. Each has a buff of its own for it, so that one never takes another's place.
const might = { ...worth(BuffType.attackPercent, 40), ...lasting(8000), mark: Mark.might }
const growth = { ...worth(BuffType.attackPercent, 3), isSync: true, maxNum: 10 }

/** New ones go to the end: ids follow from the order. */
export const gearBuffs = {
  might,
  fury: { ...worth(BuffType.attackPercent, 130), ...lasting(10_000), mark: Mark.fury },
  haste: { ...worth(BuffType.attackSpeed, -25), ...lasting(8000), mark: Mark.haste },
  // Rune, trainer, weapon and equipment may each give one, and none takes another's place.
  blessed: { ...worth(BuffType.attackPercent, 15), isSync: true, maxNum: 5 },
  favoured: { ...worth(BuffType.attackPercent, 50), isSync: true, maxNum: 3 },
  crowned: { ...worth(BuffType.attackPercent, 60), effectType: GivenBy.equipCrown, mark: Mark.might },
  growth,
  hoard: { ...worth(BuffType.attackPercent, 5), maxNum: 6 },
  // The slowest heroes also attack five times before the first has passed.
  focus: { ...worth(BuffType.critRate, 2), ...lasting(8000), effectType: GivenBy.focus, maxNum: 5 },
  echo: { ...worth(BuffType.attackPercent, 4), effectType: GivenBy.echo, maxNum: 5 },
  shield: {
    type: BuffType.shield,
    effectType: GivenBy.gearShield,
    paramVecInt: [1, 2],
    isSync: true,
    mark: Sign.warded,
  },
  locked: { type: BuffType.lock, ...harm, ...lasting(4000) },
  chill: { ...worth(BuffType.monsterSpeed, -35), ...harm, ...lasting(4000), mark: Mark.chill },
  drag: { ...worth(BuffType.monsterSpeed, -3), ...harm },
  burdened: { ...worth(BuffType.monsterSpeed, -30), ...harm, mark: Mark.gust },
  stun: { type: BuffType.stun, ...harm, ...lasting(2500), mark: Mark.stun },
  daze: { type: BuffType.stun, ...harm, ...lasting(600), mark: Mark.stun },
  exposed: { ...worth(BuffType.damageTaken, 25), ...harm, ...lasting(5000), mark: Mark.mark },
  burn: {
    type: BuffType.damageOverTime,
    ...harm,
    ...lasting(500, 6),
    propertySourceTower: ofAttack(0.4),
    propertySourceFix: true,
    mark: Mark.burn,
  },
  rage: { ...worth(BuffType.monsterSpeed, 40), ...lasting(4000), mark: Mark.rage },
  tallied: { ...worth(BuffType.attackPercent, 2), maxNum: 9 },
  // While a trainer or a player's skill holds these, units of the camp have another one, also those that come later.
  inspiring: { type: BuffType.buffsTowers, ...lasting(8000), handsOn: 'inspired' },
  gloomy: { type: BuffType.buffsMonsters, ...lasting(8000), handsOn: 'burdened' },
  /** The burn of a player's skill, which grows with the player's power. */
  scorched: {
    type: BuffType.burningArtillery,
    ...harm,
    ...lasting(500, 8),
    param1Int: 10,
    paramInt: 1000,
    paramFloat: 1,
    mark: Mark.burn,
  },
  /** Hits glance off until so many have struck. */
  hardened: { type: BuffType.firstHitsWeak, ...lasting(8000), paramInt: 3, mark: Mark.stone },
  /** Of a trainer, who takes it off again: nobody else may give this one. */
  encumbered: { ...worth(BuffType.monsterSpeed, -10), ...harm, mark: Mark.gust },
  inspired: might,
  drummed: might,
  proud: growth,
  moonlit: might,
} satisfies Record<string, Buff & { maxNum?: number; mark?: number; handsOn?: string }>

const FIRST_BUFF = 817901

export const GearBuff = Object.fromEntries(
  Object.keys(gearBuffs).map((name, i) => [name, FIRST_BUFF + i]),
) as Record<keyof typeof gearBuffs, number>

/** Buffs that lie on a square. */
export const SquareBuff = { dice: 817951, star: 817952 } as const

/** Shots and effect rows that entries only refer to. */
export const Helper = { meteor: 817961, frostWave: 817962, frenzy: 817963, muster: 817964 } as const
