import { ANY_IMPACT, SoundId } from '../../src/common/sound/SoundId'
import { Badge } from '../../src/modules/battle/base/Badge'
import { BuffType, GivenBy } from '../../src/modules/battle/base/buff/buffTypes'
import { EffectType } from '../../src/modules/battle/base/skilleffect/effectTypes'
import { BattlePositionBuffTableData, TowerTimeBuffGropeTableData } from '../../src/staticdata/towers'
import { Burst, Hit, Thing } from '../films'
import { Mark } from '../marks'
import { Trap } from '../pathUnits'
import { rows } from '../rows'
import { FOR_EACH_STAR, heroes } from './kit'
import {
  around,
  atOnce,
  aura,
  dark,
  dealing,
  earth,
  fixed,
  harm,
  ice,
  idsOf,
  lasting,
  light,
  listed,
  lobbed,
  ofAttack,
  onItself,
  periodOf,
  quicker,
  secondsOf,
  shareOf,
  shown,
  stronger,
  valueIn,
  worth,
} from './phrases'
import { Sign } from './signs'
import {
  awakens,
  chorus,
  comrades,
  exposing,
  heavyHand,
  kinship,
  laying,
  type Talent,
  trade,
  training,
  veteran,
} from './talents'
import { Attribute, Awakening, Gender, Job } from './terms'

/** The hamster and the unicorn, who link up. */
const GEARED = [140013, 140014]
const SAGE = 140016

/** Hits on monsters that the buff slows may freeze them, and the frozen ones count. */
const freezing =
  ({ groupID }: { groupID?: number }): Talent =>
  k => {
    const still = k.buff({ type: BuffType.stun, ...harm, ...lasting(500), mark: Mark.stun })
    const row = k.effect(EffectType.buffOnBuffedMonster, {
      p1: BuffType.monsterSpeed,
      p2: still.id,
      p4: 20,
      structTower: fixed(15),
      structIntVec: [groupID!],
      structIntVec_ext: [k.hero.id],
    })
    const more = k.effect(EffectType.damageRateByFrozen, { p2: 1 })
    k.sharpen(row)
    k.passive(more)
    k.tell(
      `命中时有${row.structTower.paramAbs}%的几率冻住怪物。每冻住一个，伤害提高${more.p2}%，最多${more.p2 * row.p4}%。`,
      `His hits have a ${row.structTower.paramAbs}% chance to freeze a monster. Each frozen monster raises his damage by ${more.p2}%, up to ${more.p2 * row.p4}%.`,
    )
  }

/** Heroes whose strength depends on where they stand, and beside whom. */
export const formations = heroes({
  sun: {
    id: 140011,
    called: ['太阳神', 'Apollo'],
    quality: 4,
    job: Job.mage,
    gender: Gender.male,
    attack: 72,
    interval: 0.9,
    look: {
      head: 'sun',
      weapon: 'lyre',
      gesture: ['strum', 'gleam', 'sway'],
      habit: 'swing',
      colour: '#ffffff',
      skin: '#ffc02e',
      boots: '#ff8a2a',
      cape: '#ff8a2a',
      extras: ['rays'],
    },
    shot: shown(Thing.sun, Burst.flames, SoundId.sizzle, SoundId.spell),
    skills(k) {
      const mild = k.attack(light)
      const blazing = k.attack({ ...around(60, 3), ...light, animationIdBoom: Burst.explosion })
      const blaze = k.form(
        { colour: '#ff5a3c', cape: '#ffd23e', halo: '#ff9a1f' },
        { effectType: GivenBy.sun },
      )
      const row = k.effect(EffectType.sun, {
        p1: mild.id,
        p2: blazing.id,
        structIntVec: [1, 4, 7, 10],
        structIntVec_ext: [blaze.id],
      })
      k.passive(row)
      k.tell(
        `场上恰有${row.structIntVec.join('、')}个太阳神时，他们的攻击变为范围伤害。`,
        `While exactly ${listed(row.structIntVec, 'or')} Apollos are on the board, their shots burst and hit several monsters.`,
      )
      awakens(k, trade, () => {
        const steps = k.ladder(20, count => stronger(15 * count, GivenBy.highSun))
        const high = k.effect(EffectType.highSun, { p1: 3, structIntVec: idsOf(steps) })
        k.passive(high)
        k.tell(
          `他们的攻击变为范围伤害时，每个${high.p1}星以上的太阳神使他们的攻击提高${valueIn(steps[0])}%。`,
          `While their shots burst, each Apollo with ${high.p1} stars or more gives them ${valueIn(steps[0])}% more attack.`,
        )
      })
    },
  },

  ox: {
    id: 140012,
    called: ['牛魔王', 'Ox Demon'],
    quality: 3,
    job: Job.warrior,
    gender: Gender.male,
    attack: 90,
    interval: 1.2,
    look: {
      head: 'ox',
      weapon: 'trident',
      gesture: ['thrust', 'charge'],
      habit: 'fume',
      manner: 'wild',
      colour: '#7a2f2f',
      skin: '#f2e9df',
      boots: '#33294a',
      cape: '#33294a',
      extras: ['bullHorns'],
    },
    shot: shown(Thing.chilli, Hit.chips, SoundId.thud, SoundId.swish),
    skills(k) {
      const calm = k.attack(earth)
      const raging = k.attack({ ...around(60, 3), ...dealing(1.2), ...earth, animationIdBoom: Burst.quake })
      const rage = k.form(
        { colour: '#e2304c', halo: '#ff3d34', hat: 'fire' },
        { effectType: GivenBy.oxDemon },
      )
      const row = k.effect(EffectType.oxDemon, {
        p1: calm.id,
        p2: raging.id,
        p3: 2,
        structIntVec_ext: [rage.id],
      })
      k.passive(row)
      k.tell(
        `场上不超过${row.p3}个时进入狂暴，造成${shareOf(raging)}%的范围伤害。`,
        `While no more than ${row.p3} Ox Demons are on the board, they rage and hit several monsters at once for ${shareOf(raging)}% damage.`,
      )
      awakens(k, veteran, heavyHand(40))
    },
  },

  hamster: {
    id: 140013,
    called: ['齿轮仓鼠', 'Gear Hamster'],
    quality: 1,
    job: Job.archer,
    gender: Gender.male,
    attack: 72,
    interval: 0.8,
    look: {
      head: 'hamster',
      build: 'small',
      weapon: 'gear',
      gesture: ['spin', 'scurry', 'treadmill'],
      habit: 'lookout',
      colour: '#4a8fd8',
      skin: '#f5b26a',
      boots: '#5b3a2e',
      extras: ['wheel'],
    },
    shot: shown(Thing.gear, Hit.chips, SoundId.clang),
    skills(k) {
      k.attack({ flySpeed: 1.4 })
      const steps = k.ladder(14, others => stronger(30 * others, GivenBy.wheel, { mark: Sign.geared }))
      k.passive(k.effect(EffectType.wheel, { structIntVec: idsOf(steps), structIntVec_ext: GEARED }))
      k.tell(
        `相邻的仓鼠和独角兽连成一组，每多一名成员，攻击提高${valueIn(steps[0])}%。`,
        `Hamsters and unicorns that stand side by side form a group. Each of them gains ${valueIn(steps[0])}% more attack for every other member.`,
      )
      awakens(k, training, heavyHand(40))
    },
  },

  unicorn: {
    id: 140014,
    called: ['彩虹独角兽', 'Rainbow Unicorn'],
    quality: 4,
    job: Job.support,
    gender: Gender.female,
    attack: 73,
    interval: 1,
    look: {
      head: 'unicorn',
      build: 'pony',
      weapon: 'rainbow',
      gesture: ['swell', 'rear'],
      colour: '#ff9be0',
      skin: '#f4f0ff',
      boots: '#a77af0',
      tail: 'flowing',
    },
    shot: shown(Thing.rainbow, Hit.glitter, SoundId.chime),
    skills(k) {
      k.attack(light)
      const beside = k.buff(stronger(20, GivenBy.linkGodToNeighbour, { mark: Sign.linked, maxNum: 2 }))
      const steps = k.ladder(14, others => quicker(8 * others, GivenBy.linkGodToGroup))
      k.passive(
        k.effect(EffectType.linkGod, {
          p1: beside.id,
          structIntVec: idsOf(steps),
          structIntVec_ext: [...GEARED, SAGE],
        }),
      )
      k.tell(
        `相邻的其他英雄攻击提高${valueIn(beside)}%，最多${beside.maxNum}层；与她连成一组的仓鼠和阴阳师也得一层，且攻速更快。`,
        `She gives other heroes beside her ${valueIn(beside)}% more attack, up to ${beside.maxNum} times. Hamsters and sages who stand in one group with her gain it too, and attack faster.`,
      )
      awakens(k, kinship, () => {
        const crowd = k.ladder(15, count => stronger(Math.ceil(count / 2), GivenBy.linkGodBuff))
        const herd = k.ladder(5, count => quicker(4 * count, GivenBy.linkGodBuff))
        k.passive(
          k.effect(EffectType.linkGodBuff, {
            p1: GEARED[0],
            p2: GEARED[1],
            p3: SAGE,
            structIntVec: idsOf(crowd),
            structIntVec_ext: idsOf(herd),
          }),
        )
        const [all, linked] = [valueIn(crowd.at(-1)!), valueIn(herd.at(-1)!)]
        k.tell(
          `棋盘越满，全体攻击越高，最多${all}%；独角兽、仓鼠和阴阳师攻速最多提高${linked}%。`,
          `The fuller your board is, the more attack all heroes gain, up to ${all}%. Unicorns, hamsters and sages also attack up to ${linked}% faster.`,
        )
      })
    },
  },

  sage: {
    id: 140016,
    called: ['阴阳师', 'Yin-Yang Sage'],
    quality: 3,
    job: Job.mage,
    gender: Gender.male,
    attack: 77,
    interval: 0.9,
    badge: Badge.runes,
    look: {
      head: 'sage',
      build: 'seated',
      mount: 'cloud',
      weapon: 'yinYang',
      gesture: ['spin', 'rise', 'gleam'],
      habit: 'doze',
      colour: '#4a3aa0',
      skin: '#ffd9a8',
      boots: '#f4f4f8',
      extras: ['coneHat'],
    },
    shot: shown(Thing.yinYang, Hit.rings, SoundId.chime),
    skills(k) {
      k.attack(dark)
      const balance = k.ladder(30, count => quicker(8 * count, GivenBy.yinYangBuff))
      const runes = k.ladder(6, count => stronger(25 * count, 0, { mark: Sign.favoured }))
      k.passive(
        k.effect(EffectType.yinYang),
        k.effect(EffectType.yinYangBuff, { structIntVec: idsOf(balance) }),
      )
      const row = k.effect(EffectType.yinYangRune, {
        groupSkillEffect: 1,
        p1: k.hero.id,
        p2: runes.length,
        p3: Sign.rune,
        p4: Sign.blessing,
        structIntVec: idsOf(runes),
      })
      k.every(8000, {}, row)
      k.tell(
        `每个阴阳师使所有阴阳师攻速提高${valueIn(balance[0])}%。站到符文下即可收集，每枚使他们攻击提高${valueIn(runes[0])}%，最多${runes.length}枚。`,
        `Each sage on the board makes all sages ${valueIn(balance[0])}% faster. When a sage stands under a rune, they all gain ${valueIn(runes[0])}% more attack, up to ${runes.length} times.`,
      )
      awakens(
        k,
        veteran,
        exposing(
          20,
          ['光与暗', 'light and dark attacks'],
          Mark.mark,
          BuffType.lightTaken,
          BuffType.darkTaken,
        ),
      )
    },
  },

  phantom: {
    id: 140017,
    called: ['古堡幽灵', 'Castle Ghost'],
    quality: 2,
    job: Job.mage,
    gender: Gender.none,
    attack: 76,
    interval: 1,
    look: {
      head: 'ghost',
      build: 'ghostly',
      weapon: 'candelabra',
      gesture: ['brandish', 'fade', 'loom'],
      colour: '#6a5a9c',
      skin: '#f4f0ff',
      boots: '#4b3f68',
      extras: ['chain'],
    },
    shot: shown(Thing.web, Hit.gore, SoundId.squelch),
    skills(k) {
      k.attack(dark)
      const haunt = k.volley(2500, {
        ...around(70, 4),
        ...dealing(1.5),
        ...dark,
        ...shown(Thing.bat, Hit.claws, SoundId.squelch),
      })
      k.passive(
        k.effect(EffectType.vampireSquares, {
          p1: haunt.id,
          p2: Sign.grave,
          structIntVec: [1, 5, 8, 11, 15],
        }),
      )
      k.tell(
        `站在蛛网格上时，每${periodOf(haunt)}秒放出蝙蝠，造成${shareOf(haunt)}%的范围伤害。`,
        `While it stands on a cobweb square, it sends out bats every ${periodOf(haunt)} s. They hit several monsters for ${shareOf(haunt)}% damage.`,
      )
      awakens(
        k,
        comrades,
        laying(Trap.web, 10_000, ['蛛网，缠住第一个怪物', 'a web on the path that holds the first monster']),
      )
    },
  },

  bigShot: {
    id: 140018,
    called: ['香蕉大王', 'Banana King'],
    quality: 3,
    job: Job.warrior,
    gender: Gender.male,
    attack: 118,
    interval: 1.1,
    badge: Badge.eaten,
    badgeFrom: Awakening.first,
    look: {
      head: 'banana',
      weapon: 'banana',
      gesture: ['overarm', 'flies', 'swagger'],
      habit: 'chuckle',
      manner: 'showy',
      colour: '#3f9a4a',
      skin: '#ffe07a',
      boots: '#5a5470',
      hat: 'crown',
    },
    shot: shown(Thing.banana, Hit.punch, ANY_IMPACT, SoundId.swish),
    skills(k) {
      k.attack({ flySpeed: 1.3 })
      const enthroned = k.buff(stronger(120, GivenBy.kingsSquares, { mark: Sign.favoured }))
      const reign = k.effect(EffectType.kings, { p1: 20, p2: 8 })
      k.passive(
        reign,
        k.effect(EffectType.kingsSquares, {
          p1: k.hero.id,
          p2: Sign.throne,
          structIntVec: [3, 7, 9, 13],
          structIntVec_ext: [enthroned.id],
        }),
      )
      k.tell(
        `站在王座格上时，攻击提高${valueIn(enthroned)}%。`,
        `While he stands on a throne square, he has ${valueIn(enthroned)}% more attack.`,
      )
      awakens(
        k,
        () => {
          k.passive(
            k.effect(EffectType.mergesWithAny),
            k.effect(EffectType.kingsEat, { effectID: Sign.feast }),
          )
          k.tell(
            `拖到同星级的其他英雄上即可将其吞掉：他占据该格，所有香蕉大王攻击提高${reign.p2}%，最多${reign.p1}次。`,
            `Drop him on another hero with the same stars, and he eats it and takes its square. Each time, all Banana Kings gain ${reign.p2}% more attack, up to ${reign.p1} times.`,
          )
        },
        chorus,
      )
    },
  },

  lich: {
    id: 140020,
    called: ['寒冰巫妖', 'Lich King'],
    quality: 4,
    job: Job.mage,
    gender: Gender.male,
    attack: 23,
    interval: 1,
    badge: Badge.frozen,
    badgeFrom: Awakening.first,
    look: {
      head: 'lich',
      build: 'robed',
      weapon: 'frost',
      gesture: ['swell', 'unfurl', 'loom'],
      manner: 'ghostly',
      colour: '#28407c',
      skin: '#8fdcff',
      boots: '#1b2a55',
      extras: ['icicles'],
    },
    shot: shown(Thing.iceCube, Hit.frost, SoundId.tinkle, SoundId.spell),
    skills(k) {
      k.attack({ ...around(40, 2), ...ice })
      const cold = k.buff({
        type: BuffType.monsterSpeed,
        // Like a clock's, it ends when its giver leaves the board.
        effectType: GivenBy.clock,
        isDebuff: true,
        ...worth(fixed(-8)),
      })
      const held = k.buff(quicker(60, GivenBy.lichKingSquares, { mark: Sign.favoured }))
      k.passive(
        k.effect(EffectType.lichKingSlows, { p1: cold.id }),
        k.effect(EffectType.lichKingSquares, {
          p2: Sign.frost,
          p3: Sign.frostHeld,
          p4: k.hero.id,
          structIntVec: [2, 4, 12, 14],
          structIntVec_ext: [held.id],
        }),
      )
      k.tell(
        `你路上的怪物减速${valueIn(cold)}%。站在冰霜格上时，攻速提高${valueIn(held)}%。`,
        `He slows the monsters on your path by ${valueIn(cold)}%. On a frost square he attacks ${valueIn(held)}% faster.`,
      )
      awakens(k, freezing(cold), () => {
        k.lace(k.buff({ type: BuffType.trapOnDeath, ...harm, ...lasting(4000), paramInt: Trap.frost }))
        k.tell(
          '被他击中的怪物倒下时，在路上留下减速的冰霜。',
          'When a monster that he has hit falls, it leaves frost on the path that slows the others.',
        )
      })
    },
  },

  weaver: {
    id: 140021,
    called: ['织女星', 'Star Weaver'],
    quality: 4,
    job: Job.mage,
    gender: Gender.female,
    attack: 62,
    interval: 0.9,
    traits: { [Attribute.critRate]: 10 },
    look: {
      head: 'weaver',
      build: 'robed',
      weapon: 'yarn',
      gesture: ['dangle', 'pirouette'],
      habit: 'swing',
      colour: '#f06ab0',
      skin: '#ffc02e',
      boots: '#7a4be0',
      cape: '#7a4be0',
    },
    shot: shown(Thing.yarn, Hit.glitter, SoundId.chime),
    skills(k) {
      k.attack(light)
      const shower = k.volley(2000, {
        ...around(60, 3),
        ...light,
        ...shown(Thing.comet, Hit.glitter, SoundId.tinkle),
      })
      const gloom = k.buff(stronger(-10))
      const [field, eclipse] = [k.hero.id * 100 + 1, k.hero.id * 100 + 2]
      k.otherRows.push(
        rows(BattlePositionBuffTableData, [
          { id: field, effectID: Sign.starField },
          { id: eclipse, effectID: Sign.eclipse, addBuffVec: [gloom.id] },
        ]),
      )
      const weave = {
        p1: field,
        p3: k.buff(quicker(10, GivenBy.vega, { mark: Sign.favoured })).id,
        effectID: Sign.blessing,
        structIntVec: [shower.id],
        structIntVec_ext: Array.from({ length: 15 }, (_, i) => i + 1),
      }
      k.againstRival(k.effect(EffectType.vega, { ...weave, p2: eclipse }), k.effect(EffectType.vega, weave))
      const lay = k.effect(EffectType.marksSquareAtMerge, { p1: field, structTower: fixed(70) })
      k.passive(
        lay,
        k.effect(EffectType.vegaWeaver),
        k.effect(EffectType.vegaSwap, { p1: field }),
        k.effect(EffectType.vegaSquareDamage, { p1: field, structTower: fixed(0.3) }),
      )
      k.tell(
        `合成时有${lay.structTower.paramAbs}%的几率织出星格。把她拖到星格上的英雄处可交换位置，对方星级更高时连星级一起交换；她在那里降下流星，并削弱对手的同一格。`,
        `Her merges have a ${lay.structTower.paramAbs}% chance to weave a star square. Drag her onto the hero there to swap places, and stars too if it has more. There she rains comets, and weakens the rival's hero on the same square.`,
      )
      awakens(
        k,
        () => {
          const row = k.effect(EffectType.vegaFieldDamage, { p1: field, p2: 5, p3: 30 })
          k.passive(row)
          k.tell(
            `每个星格使伤害提高${row.p2}%，最多${row.p3}%。`,
            `Each star square raises her damage by ${row.p2}%, up to ${row.p3}%.`,
          )
        },
        () => {
          const rush = k.buff(quicker(40, 0, { ...lasting(4000), mark: Mark.haste }))
          k.passive(k.effect(EffectType.buffAtCritical, { p1: rush.id, p3: field }))
          k.tell(
            `在星格上暴击后，${secondsOf(rush)}秒内攻速提高${valueIn(rush)}%。`,
            `When she lands a critical hit from a star square, she attacks ${valueIn(rush)}% faster for ${secondsOf(rush)} s.`,
          )
        },
      )
    },
  },

  koala: {
    id: 140022,
    called: ['葫芦神医', 'Gourd Doctor'],
    quality: 2,
    job: Job.support,
    gender: Gender.male,
    attack: 82,
    interval: 1,
    badge: Badge.gourds,
    look: {
      head: 'koala',
      build: 'beast',
      weapon: 'gourd',
      gesture: ['pour', 'lean'],
      habit: 'doze',
      manner: 'heavy',
      colour: '#f4f4f8',
      skin: '#a9a6b8',
      boots: '#58b947',
      extras: ['woollyEars'],
    },
    shot: shown(Thing.pear, Hit.leaves, SoundId.drip),
    skills(k) {
      k.attack(lobbed)
      const tonic = k.buff(stronger(90, 0, { mark: Sign.favoured }))
      const row = k.effect(EffectType.gourd, { p1: 25, p2: Sign.gourd, p3: 1 })
      const hang = k.every(10_000, {}, row)
      k.passive(k.effect(EffectType.gourdBuff, { p1: tonic.id }))
      k.tell(
        `登场${periodOf(hang)}秒后在随机格子挂上葫芦。葫芦下的神医攻击提高${valueIn(tonic)}%。`,
        `After ${periodOf(hang)} s he hangs a gourd over a random square. Every Gourd Doctor who stands under a gourd gains ${valueIn(tonic)}% more attack.`,
      )
      awakens(k, comrades, () => {
        const shower = k.shot({
          ...atOnce,
          ...around(90, 6),
          ...dealing(0.6),
          ...earth,
          ...shown(0, Burst.pears, SoundId.rumble),
        })
        const waking = k.effect(EffectType.shotAtMerge, { p1: shower.id })
        const nap = k.buff({ type: BuffType.sleep, ...lasting(3000), effectVecbuffEnd: [waking.id] })
        const rest = k.every(15_000, { buffsInitSkillStart: onItself(nap) })
        k.tell(
          `每清醒${periodOf(rest)}秒便打盹${secondsOf(nap)}秒，醒来时降下梨雨，造成${shareOf(shower)}%的范围伤害。`,
          `After every ${periodOf(rest)} s awake, he naps for ${secondsOf(nap)} s. When he wakes up, a shower of pears hits several monsters for ${shareOf(shower)}% damage.`,
        )
      })
    },
  },

  timekeeper: {
    id: 140023,
    called: ['时间绅士', 'Timekeeper'],
    quality: 3,
    job: Job.support,
    gender: Gender.male,
    attack: 47,
    interval: 1,
    look: {
      head: 'clock',
      build: 'slim',
      weapon: 'hourglass',
      gesture: ['turnOver', 'tick', 'pendulum'],
      habit: 'tick',
      manner: 'machine',
      colour: '#3d3352',
      skin: '#fff6e4',
      boots: '#33294a',
      hat: 'top-hat',
    },
    shot: shown(Thing.clock, Hit.rings, SoundId.tinkle),
    skills(k) {
      k.attack()
      const counts = Array.from({ length: 15 }, (_, i) => i + 1)
      const [own, awakened, rival] = [12, 18, -4].map(step =>
        k.ladder(3, count =>
          quicker(step * count, GivenBy.clock, { mark: step > 0 ? Sign.timed : 0, maxNum: 2 }),
        ),
      )
      const timeRow = (mode: number, mixLv: number, mixNum: number) => {
        const [meBuffId, awakenMeBuffId, slow] = [own, awakened, rival].map(
          steps => steps[Math.min(mixNum, steps.length) - 1].id,
        )
        return {
          mode,
          mixLv,
          mixNum,
          meBuffId,
          awakenMeBuffId,
          otherBuffId: mode === 1 ? slow : meBuffId,
          awakenOtherBuffId: mode === 1 ? slow : awakenMeBuffId,
        }
      }
      k.otherRows.push(
        rows(
          TowerTimeBuffGropeTableData,
          [1, 2].flatMap(mode =>
            counts.slice(0, 7).flatMap(level => counts.map(count => timeRow(mode, level, count))),
          ),
        ),
      )
      const ticking = k.effect(EffectType.clock)
      k.passive(ticking)
      k.tell(
        `与他同星级的友方英雄攻速提高${valueIn(own[0])}%，对手的则降低${valueIn(rival[0])}%，可叠加${own.length}层。`,
        `Allies with as many stars as he has attack ${valueIn(own[0])}% faster, and rivals ${valueIn(rival[0])}% slower. Up to ${own.length} Timekeepers add up.`,
      )
      awakens(k, veteran, () => {
        k.outgrow(ticking)
        k.passive(k.effect(EffectType.clock, { p1: 1, p2: 1 }))
        k.tell(
          `加速提高到${valueIn(awakened[0])}%，星级更低的友方英雄也会受益。`,
          `He makes allies ${valueIn(awakened[0])}% faster, and now helps those with fewer stars too.`,
        )
      })
    },
  },

  knight: {
    id: 140024,
    called: ['无双骑士', 'Peerless Knight'],
    quality: 2,
    job: Job.warrior,
    gender: Gender.male,
    attack: 68,
    interval: 1,
    look: {
      head: 'horse',
      build: 'armoured',
      weapon: 'lance',
      gesture: ['thrust', 'rear'],
      manner: 'wild',
      colour: '#5a6db4',
      skin: '#5566a8',
      boots: '#37447a',
      extras: ['crest'],
    },
    shot: shown(Thing.shield, Hit.cross, SoundId.clang),
    skills(k) {
      k.attack({ flySpeed: 1.3 })
      const [even, odd] = [
        k.buff(stronger(30, GivenBy.unparalleled)),
        k.buff(quicker(30, GivenBy.unparalleled)),
      ]
      const rally = k.buff(stronger(25, 0, { ...lasting(20_000), mark: Mark.might }))
      k.passive(
        k.effect(EffectType.unparalleled, {
          p1: even.id,
          p2: odd.id,
          p3: rally.id,
          structIntVec: [Job.warrior],
        }),
      )
      k.tell(
        `登场时，若骑士数与战士总数同为偶数，他的攻击提高${valueIn(even)}%；同为奇数则攻速提高${valueIn(odd)}%。此时同行同列的其他英雄${secondsOf(rally)}秒内攻击也提高${valueIn(rally)}%。`,
        `If your knights and your warriors are both even in number when he arrives, he gains ${valueIn(even)}% more attack. If both are odd, he attacks ${valueIn(odd)}% faster. Either way, others in his row and column gain ${valueIn(rally)}% more attack for ${secondsOf(rally)} s.`,
      )
      awakens(k, trade, () => {
        // Not fixed, since auras are given anew at any moment.
        const share = 0.12
        const lent = k.buff({
          type: BuffType.attack,
          ...aura,
          ...worth(ofAttack(share)),
          propertySourceFix: false,
          mark: Mark.might,
        })
        k.radiate(lent)
        k.tell(
          `把自己攻击的${100 * share}%借给相邻英雄。`,
          `He lends each hero beside him ${100 * share}% of his own attack.`,
        )
      })
    },
  },

  dog: {
    id: 140025,
    called: ['忠犬卫士', 'Guard Dog'],
    quality: 1,
    job: Job.support,
    gender: Gender.male,
    attack: 107,
    interval: 1,
    look: {
      head: 'dog',
      build: 'beast',
      weapon: 'bone',
      gesture: ['bonk', 'bash', 'pounce'],
      habit: 'wag',
      colour: '#3b7fe8',
      skin: '#e8c9a0',
      boots: '#33294a',
      shield: true,
      extras: ['hangingEars'],
    },
    shot: shown(Thing.bone, Hit.punch),
    skills(k) {
      k.attack()
      const shield = k.buff({
        type: BuffType.shield,
        effectType: GivenBy.guardDog,
        paramVecInt: [1, 2],
        paramFloat: Sign.blocked,
        mark: Sign.guarded,
      })
      const courage = k.buff(stronger(10))
      const mend = k.every(20_000, { buffsInitSkillStart: onItself(shield) })
      k.passive(
        k.effect(EffectType.shieldsAroundWhenBuilt, { structIntVec: idsOf([shield, courage]) }),
        k.effect(EffectType.shieldResetsSkill, { p1: mend.id }),
      )
      k.tell(
        `登场时净化相邻英雄，给予${valueIn(courage)}%攻击（不叠加）和抵挡一次诅咒的护盾。自己的护盾${periodOf(mend)}秒后恢复。`,
        `When he arrives, he cleanses the heroes beside him. They gain ${valueIn(courage)}% more attack (only once) and a shield that blocks one curse. His own shield returns after ${periodOf(mend)} s.`,
      )
      awakens(k, kinship, () => {
        const trust = k.buff(stronger(25))
        k.passive(k.effect(EffectType.shieldsAroundAtMerge, { p1: 1, structIntVec: idsOf([shield, trust]) }))
        k.tell(
          `合成时净化周围八格的英雄，给予护盾和${valueIn(trust)}%攻击（不叠加）。`,
          `When he is merged, he cleanses and shields the heroes on all eight squares around him. They also gain ${valueIn(trust)}% more attack (only once).`,
        )
      })
    },
  },

  sphinx: {
    id: 140007,
    called: ['法老猫', 'Pharaoh Cat'],
    quality: 4,
    job: Job.support,
    gender: Gender.female,
    attack: 76,
    interval: 1,
    badge: Badge.meanLevel,
    look: {
      head: 'cat',
      build: 'upright',
      weapon: 'scales',
      gesture: ['weigh', 'leap', 'lash'],
      colour: '#2fb6c9',
      skin: '#f5c13a',
      boots: '#c9a24a',
      tail: 'curl',
      extras: ['headcloth'],
    },
    shot: shown(Thing.gem, Hit.glitter, SoundId.tinkle),
    skills(k) {
      k.attack({ ...around(45, 2), ...earth })
      const steps = k.ladder(3, count =>
        stronger(10 * count, GivenBy.buffAtSameLevel, { mark: Sign.favoured }),
      )
      k.passive(
        k.effect(EffectType.keepsNoLevel),
        k.effect(EffectType.alwaysLevelOne),
        k.effect(EffectType.averageLevel),
        k.effect(EffectType.buffAtSameLevel, { p2: steps.length, structIntVec: idsOf(steps) }),
      )
      k.tell(
        `星级始终等于其他英雄的平均星级，但合成或首领出手时只算1星。每只法老猫使同星级的其他英雄攻击提高${valueIn(steps[0])}%，最多${steps.length}层。`,
        `She always has the average stars of your other heroes, but counts as one star when cats merge or a boss strikes. Each cat gives other heroes with the same stars ${valueIn(steps[0])}% more attack, up to ${steps.length} times.`,
      )
      awakens(k, heavyHand(25), () => {
        const gaze = fixed(110, Attribute.attackPercent)
        k.endow({ attributeVec: [gaze], attributeRate: FOR_EACH_STAR })
        k.tell(
          `每星使自己的攻击提高${gaze.paramAbs}%。`,
          `Each of her stars gives her ${gaze.paramAbs}% more attack.`,
        )
      })
    },
  },

  anubis: {
    id: 140032,
    called: ['阿努比斯', 'Anubis'],
    quality: 4,
    job: Job.warrior,
    gender: Gender.male,
    attack: 55,
    interval: 0.9,
    badge: Badge.anubis,
    traits: { [Attribute.critRate]: 5, [Attribute.own]: 25 },
    look: {
      head: 'wolf',
      build: 'slim',
      weapon: 'ankh',
      gesture: ['raise', 'gleam', 'loom'],
      manner: 'floating',
      colour: '#f5c13a',
      skin: '#6a6484',
      boots: '#33294a',
      cape: '#28407c',
      extras: ['jackalEars'],
    },
    shot: shown(Thing.crescent, Hit.claws, SoundId.slash),
    skills(k) {
      k.attack({ flySpeed: 1.3, ...dark })
      const most = 10
      const steps = k.ladder(29, count => stronger(12 * Math.min(count, most), GivenBy.anubis))
      const crit = k.effect(EffectType.anubisCrit, { p1: 10, p2: 1, p3: 20, p4: 0.05 })
      k.passive(k.effect(EffectType.anubis, { structIntVec: idsOf(steps) }), crit)
      k.tell(
        `每有一名同星级英雄，攻击提高${valueIn(steps[0])}%，最多计${most}名。每击杀${crit.p1}个怪物，暴击率至少提高${crit.p2}%。`,
        `Each other hero with the same stars gives him ${valueIn(steps[0])}% more attack, up to ${most} times. Every ${crit.p1} kills raise his crit rate by at least ${crit.p2}%.`,
      )
      awakens(k, trade, () => {
        const pace = k.ladder(29, count => quicker(Math.min(count, most), GivenBy.anubisAwakened))
        const awakened = k.effect(EffectType.anubis, {
          p1: 1,
          structIntVec: idsOf(steps),
          structIntVec_ext: idsOf(pace),
        })
        k.outgrow(crit)
        k.passive(awakened, crit, k.effect(EffectType.doubleKill))
        const twice = k.hero.traits![Attribute.own]
        k.tell(
          `每名同星级英雄还使他的攻速提高${valueIn(pace[0])}%。${twice}%的击杀计作两次。`,
          `Each hero with the same stars also makes him ${valueIn(pace[0])}% faster. Each kill has a ${twice}% chance to count twice.`,
        )
      })
    },
  },
})
