import { SoundId } from '../../src/common/sound/SoundId'
import { Badge } from '../../src/modules/battle/base/Badge'
import { BuffType, GivenBy } from '../../src/modules/battle/base/buff/buffTypes'
import { MonsterType } from '../../src/modules/battle/base/monster/monsterKinds'
import { EffectType } from '../../src/modules/battle/base/skilleffect/effectTypes'
import { Burst, Hit, Thing } from '../films'
import { Mark } from '../marks'
import { Trap } from '../pathUnits'
import { fighters } from './fighters'
import { heroes } from './kit'
import {
  around,
  atOnce,
  aura,
  bullets,
  dark,
  dealing,
  earth,
  Find,
  fire,
  fixed,
  harm,
  idsOf,
  lasting,
  listed,
  lobbed,
  periodOf,
  secondsOf,
  shown,
  stronger,
  thrown,
  times,
  valueIn,
} from './phrases'
import { Sign } from './signs'
import {
  awakens,
  chorus,
  company,
  comrades,
  exposing,
  heavyHand,
  kinship,
  laying,
  type Talent,
  trade,
  veteran,
} from './talents'
import { Attribute, Awakening, Gender, Job, PACE_PER_STAR } from './terms'

const JOKER = 140034
const DUMPLING = 140035

/** How much, the battle's table of paces says. */
const stampede: Talent = k => {
  k.passive(k.effect(EffectType.monsterSpeed))
  k.tell(
    '场上该英雄的星数越多，对手的怪物走得越快。没有对手时则让所有怪物变慢。',
    "The more stars this hero has on the board, the faster the rival's monsters walk. Without a rival, it slows all monsters instead.",
  )
}

/** Heroes that change the board: they summon, copy, feed and grow. */
export const tricksters = heroes({
  joker: {
    id: JOKER,
    called: ['百变小丑', 'Joker'],
    quality: 3,
    job: Job.support,
    gender: Gender.none,
    attack: 113,
    interval: 1,
    badge: Badge.copies,
    look: {
      head: 'joker',
      build: 'slim',
      weapon: 'cards',
      gesture: ['deal', 'dance'],
      habit: 'swing',
      manner: 'showy',
      colour: '#7a4be0',
      skin: '#f4f4f8',
      boots: '#e2304c',
      extras: ['foolsCap'],
    },
    shot: shown(Thing.card, Hit.glitter, SoundId.swish),
    skills(k) {
      k.attack({ flySpeed: 1.4 })
      const row = k.effect(EffectType.joker, { p1: 5, p4: k.hero.id, effectID: Sign.copy })
      const applause = k.effect(EffectType.damageRateByReleases, { p1: 15, p2: 1 })
      k.passive(row, applause)
      k.tell(
        `拖到同星级英雄上即可变成该英雄，每星获得${row.p1}能量。每次复制使全体伤害提高${applause.p2}%，最多${applause.p1}次。`,
        `Drop it on a hero with the same stars to turn it into that hero, and gain ${row.p1} energy for each star. Each copy raises the damage of all heroes by ${applause.p2}%, up to ${applause.p1} times.`,
      )
      awakens(k, veteran, heavyHand(30))
    },
  },

  dumpling: {
    id: DUMPLING,
    called: ['元气饺子', 'Dumpling'],
    quality: 2,
    job: Job.support,
    gender: Gender.none,
    attack: 54,
    interval: 1,
    look: {
      head: 'dumpling',
      build: 'handy',
      mount: 'basket',
      weapon: 'chopsticks',
      gesture: ['pinch', 'squash'],
      colour: '#e2504c',
      skin: '#e8a860',
      boots: '#8a5a35',
    },
    shot: shown(Thing.dumpling, Hit.splash, SoundId.drip),
    skills(k) {
      k.attack(thrown)
      const fed = k.buff(stronger(20, 0, { mark: Sign.fed }))
      const row = k.effect(EffectType.food, {
        p1: fed.id,
        p2: 5,
        p3: 15,
        structTower: fixed(5),
        effectID: Sign.feast,
      })
      k.passive(row, k.effect(EffectType.mergesWithAny))
      k.tell(
        `可喂给任意同星级英雄：该英雄升星且不变，攻击提高${valueIn(fed)}%（不叠加），有${row.structTower.paramAbs}%的几率连升两星。`,
        `Feed it to any hero with the same stars. That hero gains a star and ${valueIn(fed)}% more attack (only once), and has a ${row.structTower.paramAbs}% chance to gain two stars.`,
      )
      awakens(k, comrades, () => {
        const helping = k.effect(EffectType.feeds, { p1: 2, p2: 1 })
        k.passive(helping)
        k.tell(
          `还可喂给任意不超过${helping.p1}星的英雄，自己的星级不限。`,
          `You can also feed it to any hero with up to ${helping.p1} stars, however many stars it has itself.`,
        )
      })
    },
  },

  santa: {
    id: 140037,
    called: ['礼物老人', 'Gift Bringer'],
    quality: 3,
    job: Job.support,
    gender: Gender.male,
    attack: 90,
    interval: 1,
    look: {
      head: 'santa',
      build: 'round',
      weapon: 'present',
      gesture: ['underarm', 'flies', 'laugh', 'lean'],
      habit: 'chuckle',
      colour: '#e2304c',
      skin: '#f6b898',
      boots: '#33294a',
      extras: ['sack', 'nightcap'],
    },
    shot: shown(Thing.present, Hit.glitter, SoundId.chime),
    skills(k) {
      k.attack(lobbed)
      const row = k.effect(EffectType.summonsAtMerge, {
        p1: 1,
        p2: 1,
        p3: 1,
        p4: k.hero.id,
        structTower: fixed(20),
        removeSourceRetain: true,
      })
      k.passive(row)
      k.tell(
        `合成时免费召唤一名英雄，有${row.structTower.paramAbs}%的几率再召唤一名，首次必定。`,
        `When he is merged, he summons a hero for free. He has a ${row.structTower.paramAbs}% chance to bring a second one, and always does the first time.`,
      )
      awakens(
        k,
        () => {
          k.passive(k.effect(EffectType.morePieces, { p1: 1 }))
          k.tell(
            '出现第二名英雄时，还会再来一名。',
            'Whenever he brings a second hero, a third one comes too.',
          )
        },
        veteran,
      )
    },
  },

  hen: {
    id: 140038,
    called: ['母鸡妈妈', 'Mother Hen'],
    quality: 2,
    job: Job.support,
    gender: Gender.female,
    attack: 76,
    interval: 1,
    look: {
      head: 'hen',
      build: 'whole',
      mount: 'nest',
      weapon: 'egg',
      gesture: ['lay', 'flap', 'hop'],
      habit: 'peck',
      manner: 'winged',
      colour: '#c05a2a',
      skin: '#f4f4f8',
      boots: '#ff8a2a',
    },
    shot: shown(Thing.egg, Hit.splash, SoundId.drip),
    skills(k) {
      k.attack(thrown)
      const row = k.effect(EffectType.summonsInTime, {
        p1: 1,
        p2: Sign.fizzle,
        effectID: Sign.hatch,
        // In the end another hero of as many stars takes her place.
        structIntVec: [0],
      })
      const brood = k.every(40_000, {}, row)
      k.passive(k.effect(EffectType.summonsWhenMerged, { effectID: Sign.hatch, removeSourceRetain: true }))
      k.tell(
        `登场${periodOf(brood)}秒后孵出${row.p1}名其他英雄，并把位置让给另一名同星级英雄。合成时，剩下的蛋有一半立即孵化。`,
        `After ${periodOf(brood)} s she hatches ${row.p1} other hero, and gives her own place to one with as many stars as she has. When hens merge, half of their eggs hatch at once.`,
      )
      awakens(k, kinship, comrades)
    },
  },

  hexer: {
    id: 140039,
    called: ['捣乱小恶魔', 'Hex Imp'],
    quality: 3,
    job: Job.mage,
    gender: Gender.male,
    attack: 124,
    interval: 1,
    badge: Badge.monsterSpeed,
    badgeFrom: Awakening.first,
    // His badge shows it in co-op.
    traits: { [Attribute.own]: PACE_PER_STAR.together },
    look: {
      head: 'imp',
      build: 'flying',
      weapon: 'pitchfork',
      gesture: ['thrust', 'swoop', 'lash'],
      colour: '#33294a',
      skin: '#ff6f9e',
      boots: '#e2304c',
      tail: 'arrow',
      extras: ['impWings'],
    },
    shot: shown(Thing.orb, Hit.gore, SoundId.squelch, SoundId.spell),
    skills(k) {
      k.attack(dark)
      const dazed = k.buff(stronger(-25, 0, { ...harm, ...lasting(10_000), mark: Mark.curse }))
      const row = k.effect(EffectType.hexesRival, {
        p1: 1,
        p2: 2,
        effectID: Sign.hex,
        structIntVec: [dazed.id],
      })
      const bolt = k.shot({ ...atOnce, ...around(80, 5), ...dealing(4), ...dark })
      k.againstRival(row, k.effect(EffectType.shotAtMerge, { p1: bolt.id, effectID: Sign.hex }))
      k.tell(
        `合成时诅咒对手${row.p1}到${row.p2}个格子：英雄被随机替换，${secondsOf(dazed)}秒内攻击降低${valueIn(dazed)}%。没有对手时改为轰击怪物。`,
        `When he is merged, he hexes ${row.p1} to ${row.p2} of the rival's squares. The heroes there turn into random ones, which are ${valueIn(dazed)}% weaker for ${secondsOf(dazed)} s. Without a rival, he blasts monsters instead.`,
      )
      awakens(k, stampede, exposing(15, ['元素', 'all elements'], Mark.curse, BuffType.ward))
    },
  },

  twin: {
    id: 140040,
    called: ['像素分身怪', 'Pixel Twin'],
    quality: 4,
    job: Job.mage,
    gender: Gender.none,
    attack: 78,
    interval: 1,
    look: {
      head: 'pixel',
      build: 'whole',
      weapon: 'joystick',
      gesture: ['mash', 'glitch'],
      manner: 'machine',
      colour: '#3ecf94',
      skin: '#8a5cf0',
      boots: '#33294a',
      extras: ['twin'],
    },
    shot: shown(Thing.bubbles, Hit.splash, SoundId.zap),
    skills(k) {
      const copy = k.shot({ flySpeed: 0.8, ...dealing(0.5) })
      k.attack({ ...dealing(0.5), bulletsInitFly: bullets(copy) })
      const row = k.effect(EffectType.draggedComesBack, { p1: -2, removeSourceRetain: true })
      k.passive(row)
      k.tell(
        `每次射出两个像素弹。被拖去合成后，原地留下一个低${-row.p1}星的分身，至少1星。`,
        `It fires two pixels at a time. When you drag it into a merge, it leaves a twin behind that has ${-row.p1} stars fewer, but at least one.`,
      )
      awakens(k, comrades, chorus)
    },
  },

  sprout: {
    id: 140041,
    called: ['蘑菇宝宝', 'Little Mushroom'],
    quality: 1,
    job: Job.support,
    gender: Gender.none,
    attack: 64,
    interval: 1,
    look: {
      head: 'mushroom',
      build: 'whole',
      weapon: 'herb',
      gesture: ['underarm', 'flies', 'squash'],
      colour: '#ff9a2e',
      skin: '#fff0d2',
      boots: '#8a5a35',
      extras: ['sporeling'],
    },
    shot: shown(Thing.chestnut, Hit.leaves),
    skills(k) {
      k.attack(thrown)
      const grow = k.every(60_000, {}, k.effect(EffectType.growsUp, { effectID: Sign.sprout }))
      k.tell(
        `${periodOf(grow)}秒后长大，变成高一星的随机英雄。`,
        `After ${periodOf(grow)} s it grows up and turns into a random hero with one star more.`,
      )
      awakens(
        k,
        veteran,
        laying(Trap.thorns, 12_000, [
          '荆棘，刺伤踩过的怪物',
          'thorns on the path that hurt the monsters who tread on them',
        ]),
      )
    },
  },

  riddler: {
    id: 140042,
    called: ['谜语人', 'Riddler'],
    quality: 2,
    job: Job.mage,
    gender: Gender.male,
    attack: 95,
    interval: 1,
    look: {
      head: 'riddler',
      build: 'slim',
      weapon: 'question',
      gesture: ['pop', 'bow'],
      manner: 'showy',
      colour: '#3f9a4a',
      skin: '#ffcf9f',
      boots: '#7a4be0',
      cape: '#7a4be0',
      extras: ['bowler', 'moustache'],
    },
    shot: shown(Thing.die, Hit.rings, SoundId.knock),
    skills(k) {
      k.attack()
      const row = k.effect(EffectType.growsUpWithOdds, {
        p1: 1,
        p2: 5,
        p4: 1,
        effectID: Sign.riddle,
        structIntVec: [20, 30, 27, 16, 7],
      })
      const riddle = k.every(30_000, {}, row)
      k.tell(
        `每${periodOf(riddle)}秒，星级随机变为${row.p1}到${row.p2}星。`,
        `Every ${periodOf(riddle)} s his stars change at random. He then has ${row.p1} to ${row.p2} of them.`,
      )
      awakens(k, company(5, 60), () => {
        const share = 0.25
        const luck = k.buff({
          type: BuffType.bingo,
          ...aura,
          paramStruct: fixed(5),
          paramFloat: share,
          paramInt: MonsterType.normal,
          param1Int: MonsterType.elite,
          param2Int: MonsterType.elite,
          param3Int: Sign.riddle,
          mark: Sign.favoured,
        })
        k.radiate(luck)
        k.tell(
          `相邻英雄的攻击有${luck.paramStruct?.paramAbs}%的几率再夺走怪物${100 * share}%的剩余生命，首领除外。`,
          `Heroes beside him have a ${luck.paramStruct?.paramAbs}% chance with each hit to take ${100 * share}% of a monster's remaining life, except from bosses.`,
        )
      })
    },
  },

  statue: {
    id: 140044,
    called: ['远古石像', 'Ancient Statue'],
    quality: 3,
    job: Job.warrior,
    gender: Gender.none,
    attack: 41,
    interval: 1.2,
    traits: { [Attribute.own]: 15 },
    look: {
      head: 'statue',
      build: 'whole',
      mount: 'plinth',
      weapon: 'rocks',
      gesture: ['smash', 'stamp', 'leap'],
      manner: 'heavy',
      colour: '#8d8478',
      skin: '#cfc6ae',
      boots: '#6a6484',
      hat: 'seedling',
    },
    shot: shown(Thing.brick, Hit.chips, SoundId.thud),
    skills(k) {
      k.attack({ ...lobbed, typeFindEnemy: Find.random, isRotation: false, ignoreLock: 1, ...earth })
      const row = k.effect(EffectType.growsHigher, {
        p4: k.hero.id,
        structTower: times(1, Attribute.own),
        structIntVec: [25, 65, 10],
        effectID: Sign.sprout,
      })
      const grow = k.every(90_000, {}, row)
      k.passive(k.effect(EffectType.eatenBy, { structIntVec: [DUMPLING, JOKER] }))
      const rising = 100 - row.structIntVec[0]
      k.tell(
        `向随机怪物投掷巨石，被锁住时也不停手。无法拖动，只接受饺子和小丑。每${periodOf(grow)}秒有${rising}%的几率自行升星，并带来能量。`,
        `It hurls rocks at random monsters, even while it is locked. It can't be moved, and only dumplings and jokers merge with it. Every ${periodOf(grow)} s it has a ${rising}% chance to gain stars, which also bring energy.`,
      )
      awakens(
        k,
        () => {
          const might = fixed(50, Attribute.attackPercent)
          k.passive(k.effect(EffectType.immune))
          k.endow({ attributeVec: [might] })
          k.tell(
            `攻击提高${might.paramAbs}%，且首领无法封锁、改变或摧毁它。`,
            `It has ${might.paramAbs}% more attack, and no boss can lock, change or destroy it.`,
          )
        },
        // Statues are never merged, so in a long battle they fill half the board.
        company(4, 65),
      )
    },
  },

  professor: {
    id: 140046,
    called: ['博学教授', 'Professor'],
    quality: 3,
    job: Job.support,
    gender: Gender.male,
    attack: 64,
    interval: 1,
    badge: Badge.levelSum,
    look: {
      head: 'professor',
      build: 'slim',
      weapon: 'book',
      gesture: ['read', 'lean', 'nod'],
      habit: 'doze',
      manner: 'showy',
      colour: '#8a5a35',
      skin: '#f6c49a',
      boots: '#33294a',
      cape: '#33294a',
      hat: 'graduation-cap',
    },
    shot: shown(Thing.book, Hit.glitter, SoundId.knock),
    skills(k) {
      k.attack(lobbed)
      const steps = k.ladder(3, count => stronger(25 * count, GivenBy.buffAtLevelSum))
      const sum = k.effect(EffectType.buffAtLevelSum, {
        structIntVec: [4, 7, 10],
        structIntVec_ext: idsOf(steps),
      })
      const lesson = k.effect(EffectType.lowestLevelUp, { p1: 1, effectID: Sign.lesson })
      k.passive(sum, lesson)
      k.tell(
        `合成时让${lesson.p1}名低于平均星级的英雄升星。所有教授合计每达到${sum.structIntVec.join('、')}星，攻击各提高${valueIn(steps[0])}%。`,
        `When he is merged, ${lesson.p1} hero with fewer stars than the average gains a star. Your professors gain ${valueIn(steps[0])}% more attack at ${sum.structIntVec[0]} stars in all, and again at ${listed(sum.structIntVec.slice(1), 'and')}.`,
      )
      awakens(k, kinship, veteran)
    },
  },

  egg: {
    id: 140050,
    called: ['神秘龙蛋', 'Dragon Egg'],
    quality: 1,
    job: Job.mage,
    gender: Gender.none,
    // The dragon that hatches keeps this attack. It is more than a dragon's own, to make up for the wait.
    attack: Math.round(1.3 * fighters.dragon.attack),
    interval: 1,
    look: {
      head: 'egg',
      build: 'whole',
      weapon: 'breath',
      gesture: ['breathe', 'rock'],
      habit: 'waddle',
      colour: '#35b597',
      skin: '#35b597',
      boots: '#2a8a78',
      tail: 'spiked',
      extras: ['hatchlingWings'],
    },
    shot: shown(Thing.spark, Burst.flames, SoundId.sizzle),
    skills(k) {
      k.attack(fire)
      const hatch = k.every(
        6000,
        {},
        k.effect(EffectType.turnsIntoHero, { p1: fighters.dragon.id, effectID: Sign.hatch }),
      )
      k.tell(
        `${periodOf(hatch)}秒后孵化为同星级的烈焰幼龙，即使阵容中没有它。`,
        `After ${periodOf(hatch)} s it hatches into an Ember Dragon with the same stars, even if your line-up has none.`,
      )
      // The first is its dragon's, too, so it isn't lost when that hatches.
      awakens(k, heavyHand(12), exposing(50, ['火', 'fire attacks'], Mark.burn, BuffType.fireTaken))
    },
  },

  mech: {
    id: 140051,
    called: ['电视机甲', 'Telly Mech'],
    quality: 4,
    job: Job.archer,
    gender: Gender.none,
    attack: 76,
    interval: 1,
    look: {
      head: 'screen',
      build: 'armoured',
      mount: 'tracks',
      weapon: 'rocket',
      gesture: ['launch', 'blownBack'],
      habit: 'hum',
      manner: 'machine',
      colour: '#5a6484',
      skin: '#f5c13a',
      boots: '#33294a',
      extras: ['aerials'],
    },
    shot: shown(Thing.battery, Burst.blast, SoundId.boom, SoundId.launch),
    skills(k) {
      k.attack({ flySpeed: 1.4 })
      const row = k.effect(EffectType.levelUpHero, {
        groupSkillEffect: 1,
        p1: k.hero.id,
        p2: 1,
        p3: Sign.fizzle,
        p4: 45,
        effectID: Sign.forge,
      })
      const refit = k.every(50_000, {}, row, k.effect(EffectType.levelUpGauge))
      k.tell(
        `每${periodOf(refit)}秒尝试改装：有${row.p4}%的几率让场上所有机甲升${row.p2}星。`,
        `Every ${periodOf(refit)} s it tries a refit. This has a ${row.p4}% chance to give all Telly Mechs on the board ${row.p2} star.`,
      )
      awakens(k, trade, veteran)
    },
  },
})
