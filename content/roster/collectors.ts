import { SoundId } from '../../src/common/sound/SoundId'
import { Badge } from '../../src/modules/battle/base/Badge'
import { BuffType } from '../../src/modules/battle/base/buff/buffTypes'
import { EffectType } from '../../src/modules/battle/base/skilleffect/effectTypes'
import { CSVArtilleryHeroLevel } from '../../src/staticdata/skills'
import { Burst, Hit, Thing } from '../films'
import { Mark } from '../marks'
import { Roller } from '../pathUnits'
import { rows } from '../rows'
import type { WordKey } from '../words'
import { heroes } from './kit'
import {
  around,
  aura,
  dealing,
  earth,
  falling,
  fixed,
  ice,
  idsOf,
  lasting,
  light,
  quicker,
  secondsOf,
  shown,
  thrown,
  times,
  valueIn,
} from './phrases'
import { Sign } from './signs'
import { awakens, exposing, kinship, trade, training, veteran } from './talents'
import { Attribute, Gender, Job } from './terms'

/** As a buff's `propertySourceType`: its value goes by its holder, not by its giver. */
const OF_HOLDER = 2

/** The experience at which each rank of the artillery begins. */
const RANKS = [0, 15, 40, 80, 140, 220]

/** Heroes that gather something in the course of a battle. */
export const collectors = heroes({
  duck: {
    id: 140036,
    called: ['勤奋小鸭', 'Busy Duck'],
    quality: 1,
    job: Job.archer,
    gender: Gender.male,
    attack: 50,
    interval: 0.8,
    badge: Badge.levelUps,
    look: {
      head: 'duckling',
      build: 'whole',
      weapon: 'pistol',
      gesture: ['shoot', 'peck'],
      habit: 'peck',
      colour: '#3fa9f5',
      skin: '#ffcb2e',
      boots: '#ff8a2a',
      hat: 'billed-cap',
      extras: ['ownWing'],
    },
    shot: shown(Thing.pencil, Hit.splash, SoundId.drip),
    skills(k) {
      k.attack({ flySpeed: 1.5 })
      const row = k.effect(EffectType.damageRateByHeroLevel, { p1: 1, p2: 80, p4: 20 })
      k.passive(row, k.effect(EffectType.autoLevelUp, { p1: 1 }))
      k.tell(
        `每次升级使伤害再提高${row.p4}%。在场时可以开启自动升级。`,
        `Each level-up in battle raises his damage by another ${row.p4}%. While he is on the board, you can let heroes level up automatically.`,
      )
      awakens(k, training, () => {
        const zeal = k.buff(quicker(4, 0, { maxNum: 10 }))
        const each = k.effect(EffectType.buffAfterAttack, { p1: zeal.id, p2: zeal.maxNum })
        k.passive(each)
        k.tell(
          `每次攻击使攻速提高${valueIn(zeal)}%，最多${each.p2}层。`,
          `Each attack makes him ${valueIn(zeal)}% faster, up to ${each.p2} times.`,
        )
      })
    },
  },

  gunner: {
    id: 140043,
    called: ['无畏炮兵', 'Fearless Gunner'],
    quality: 4,
    job: Job.archer,
    gender: Gender.male,
    attack: 52,
    interval: 1.4,
    badge: Badge.artillery,
    traits: { [Attribute.highestRank]: RANKS.length - 1, [Attribute.experience]: 1 },
    look: {
      head: 'pig',
      build: 'round',
      weapon: 'cannon',
      gesture: ['shoot', 'blownBack'],
      colour: '#5a7a3c',
      skin: '#ffb0b8',
      boots: '#4a3a2c',
      hat: 'military-helmet',
    },
    shot: shown(Thing.bomb, Burst.blast, SoundId.boom, SoundId.launch),
    skills(k) {
      const shell = k.shot({ ...falling, ...around(80, 5) })
      const row = k.effect(EffectType.artillery, {
        p2: 1000,
        p3: 12,
        p4: 0.02,
        structTower: fixed(8),
        structIntVec: [shell.id],
        structIntVec_ext: [1, 3, 10, 10],
      })
      k.attack(
        { ...thrown, ...around(60, 3) },
        row,
        k.effect(EffectType.artilleryDistance, { p1: 150, structIntVec: [0, 5, 10, 20] }),
      )
      k.otherRows.push(
        rows(
          CSVArtilleryHeroLevel,
          RANKS.map((exp, id) => ({ id, exp, expName: `artillery_rank_${id}` as WordKey })),
        ),
      )
      k.tell(
        `击杀与自身合成可晋升军衔，每级使伤害提高${row.structTower.paramAbs}%。距离越远伤害越高，命中时有${row.p3}%的几率呼叫炮击。`,
        `Kills and his merges raise his rank, and each rank gives him ${row.structTower.paramAbs}% more damage. He hits harder from afar, and each hit has a ${row.p3}% chance to call down a shell.`,
      )
      awakens(
        k,
        () => {
          const rank = k.effect(EffectType.artilleryRank, { p4: 0.03 })
          k.sharpen(rank)
          k.tell(
            `每级军衔再提高${rank.p4 * 100}%的伤害。`,
            `Each rank raises his damage by another ${rank.p4 * 100}%.`,
          )
        },
        () => {
          const power = k.effect(EffectType.damageByFightPower, { p2: 1000, p4: 0.15 })
          k.sharpen(power)
          k.tell(
            `战力超过${power.p2}后，每高十倍伤害提高${power.p4 * 100}%。`,
            `Above ${power.p2} power, his damage rises by ${power.p4 * 100}% each time your power grows tenfold.`,
          )
        },
      )
    },
  },

  cupid: {
    id: 140047,
    called: ['丘比特', 'Cupid'],
    quality: 4,
    job: Job.archer,
    gender: Gender.male,
    attack: 28,
    interval: 0.9,
    badge: Badge.love,
    look: {
      head: 'cupid',
      build: 'flying',
      weapon: 'bow',
      gesture: ['draw', 'swoop'],
      colour: '#ffffff',
      skin: '#ffc4b0',
      boots: '#ff8fc6',
      extras: ['featherWings'],
    },
    shot: shown(Thing.letter, Hit.hearts, SoundId.chime, SoundId.twang),
    skills(k) {
      const love = { p1: 1, p2: 20, p3: 20 }
      const arrows = [0.15, 0.2, 0.3, 0.4].map(share =>
        k.shot({ ...falling, ...around(70, 3), ...dealing(share), ...light }),
      )
      k.attack(
        { flySpeed: 1.4, ...light },
        k.effect(EffectType.loveArrows, { p3: love.p3, structIntVec: idsOf(arrows) }),
      )
      const devotion = k.buff({ type: BuffType.loveDamage, param1Int: 1, paramStruct: fixed(2) })
      k.passive(
        k.effect(EffectType.loveAtMerge, love),
        k.effect(EffectType.loveAtRecycling, { ...love, p1: 3 }),
        k.effect(EffectType.buffAtBurst, { p1: devotion.id, p2: 1 }),
      )
      const each = devotion.paramStruct?.paramAbs
      k.tell(
        `任何合成以及回收丘比特都会积累爱心，每颗提高${each}%伤害，最多${love.p3}颗。集满后，周围八格的英雄会引来爱之箭，越多越强。`,
        `Every merge gathers hearts, and so does recycling him. Each heart raises his damage by ${each}%, up to ${love.p3} hearts. With all of them he calls down arrows, which get stronger with each hero around him.`,
      )
      awakens(k, kinship, () => {
        const crush = k.buff({
          type: BuffType.attackPercent,
          ...aura,
          propertySourceType: OF_HOLDER,
          propertySourceTower: times(1.2, Attribute.critRate),
          mark: Mark.might,
        })
        k.radiate(crush)
        k.tell(
          '相邻英雄每有1%暴击率，攻击提高1.2%。',
          'Heroes beside him gain 1.2% more attack for each percent of their own crit rate.',
        )
      })
    },
  },

  pixiu: {
    id: 140048,
    called: ['招财貔貅', 'Lucky Pixiu'],
    quality: 3,
    job: Job.warrior,
    gender: Gender.male,
    attack: 56,
    interval: 1,
    badge: Badge.ingots,
    look: {
      head: 'pixiu',
      build: 'beast',
      weapon: 'coin',
      gesture: ['breathe', 'pounce'],
      manner: 'winged',
      colour: '#e2304c',
      skin: '#ffb62e',
      boots: '#f5c13a',
      extras: ['luckyWings'],
    },
    shot: shown(Thing.coin, Hit.glitter, SoundId.clang),
    skills(k) {
      k.attack({ flySpeed: 1.3 })
      const row = k.effect(EffectType.ingotsAtMerge, {
        p1: Roller.ingot,
        p2: k.hero.id,
        structTower: fixed(15),
      })
      const wealth = k.effect(EffectType.damageRateByIngots, { p1: 1, p2: 10, structTower: fixed(8) })
      k.passive(row, wealth)
      k.tell(
        `合成时获得${row.structTower.paramAbs}能量和一个元宝，并让它沿路滚去。每个元宝提高${wealth.structTower.paramAbs}%伤害，最多计${wealth.p2}个。`,
        `When he is merged, you gain ${row.structTower.paramAbs} energy and an ingot, which rolls down the path. Each ingot raises his damage by ${wealth.structTower.paramAbs}%, up to ${wealth.p2} times.`,
      )
      awakens(k, veteran, () => {
        const rolling = k.effect(EffectType.damageRateByRollersHits, { p1: 15 })
        k.passive(rolling)
        k.tell(
          `元宝每碾过一个怪物，伤害提高${rolling.p1}%。`,
          `The rolling ingot deals ${rolling.p1}% more damage for each monster that it has hit.`,
        )
      })
    },
  },

  smith: {
    id: 140052,
    called: ['铁匠小鼠', 'Mouse Smith'],
    quality: 2,
    job: Job.support,
    gender: Gender.female,
    attack: 76,
    interval: 1,
    look: {
      head: 'mouse',
      mount: 'anvil',
      weapon: 'wrench',
      gesture: ['hammer', 'lean'],
      colour: '#ff9a1f',
      skin: '#c9c4d4',
      boots: '#5b3a2e',
      tail: 'thin',
      extras: ['roundEars'],
    },
    shot: shown(Thing.nut, Hit.chips, SoundId.clang),
    skills(k) {
      k.attack(earth)
      const row = k.effect(EffectType.extraWhenBuilt, {
        p1: 24,
        structTower: fixed(2, Attribute.attackPercent),
        effectID: Sign.forge,
      })
      k.passive(row)
      k.tell(
        `每次登场使全体攻击加成提高${row.structTower.paramAbs}%，最多${row.p1}%。`,
        `Each time she arrives, the attack bonus of all heroes rises by ${row.structTower.paramAbs}%, up to ${row.p1}%.`,
      )
      awakens(k, kinship, exposing(50, ['土', 'earth attacks'], Mark.mark, BuffType.earthTaken))
    },
  },

  captain: {
    id: 140053,
    called: ['章鱼船长', 'Captain Octopus'],
    quality: 2,
    job: Job.support,
    gender: Gender.male,
    attack: 63,
    interval: 1,
    badge: Badge.gathered,
    look: {
      head: 'octopus',
      build: 'whole',
      weapon: 'anchor',
      gesture: ['heave', 'squash'],
      habit: 'waddle',
      colour: '#28407c',
      skin: '#f0709a',
      boots: '#33294a',
      extras: ['highBicorne'],
    },
    shot: shown(Thing.fish, Hit.splash, SoundId.drip),
    skills(k) {
      k.attack(ice)
      const wind = k.buff(quicker(14, 0, { ...lasting(8000), mark: Mark.haste }))
      const row = k.effect(EffectType.extraAtMerge, {
        p1: 18,
        p2: wind.id,
        p3: 11,
        structTower: fixed(3, Attribute.critRate),
        effectID: Sign.blessing,
      })
      k.passive(row)
      k.tell(
        `他每次合成使全体暴击率提高${row.structTower.paramAbs}%，最多${row.p1}%；之后改为${secondsOf(wind)}秒内攻速提高${valueIn(wind)}%。`,
        `Each time he merges, the crit rate of all heroes rises by ${row.structTower.paramAbs}%, up to ${row.p1}%. After that, his merges make them ${valueIn(wind)}% faster for ${secondsOf(wind)} s.`,
      )
      awakens(k, trade, exposing(25, ['冰', 'ice attacks'], Mark.chill, BuffType.iceTaken))
    },
  },
})
