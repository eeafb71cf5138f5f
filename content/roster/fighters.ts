import { ANY_IMPACT, SoundId } from '../../src/common/sound/SoundId'
import { BuffType, GivenBy } from '../../src/modules/battle/base/buff/buffTypes'
import { MonsterType } from '../../src/modules/battle/base/monster/monsterKinds'
import { EffectType } from '../../src/modules/battle/base/skilleffect/effectTypes'
import { Burst, Hit, Shot, Thing } from '../films'
import { Mark } from '../marks'
import { Trap } from '../pathUnits'
import { ALL_HEROES, heroes, type Skill } from './kit'
import {
  across,
  aimingAt,
  around,
  atOnce,
  aura,
  bullets,
  dark,
  dealing,
  earth,
  Find,
  falling,
  fire,
  fixed,
  fromTheStart,
  harm,
  ice,
  idsOf,
  keener,
  lasting,
  light,
  ofAttack,
  onItself,
  onNeighbours,
  onTarget,
  periodOf,
  quicker,
  secondsOf,
  shareOf,
  shown,
  slowing,
  thrown,
  times,
  unfailing,
  valueIn,
  worth,
} from './phrases'
import { Sign } from './signs'
import { awakens, comrades, exposing, heavyHand, kinship, leaping, trade, training, veteran } from './talents'
import { Attribute, Gender, Job } from './terms'

/** Heroes whose strength lies in their shots. */
export const fighters = heroes({
  wizard: {
    id: 101,
    called: ['火焰法师', 'Fire Wizard'],
    quality: 2,
    job: Job.mage,
    gender: Gender.male,
    attack: 65,
    interval: 1.1,
    look: {
      head: 'wizard',
      build: 'robed',
      weapon: 'fireStaff',
      gesture: ['brandish', 'rise'],
      colour: '#2f8df5',
      skin: '#f4b48e',
      boots: '#f0602a',
      extras: ['tallHat'],
    },
    shot: shown(Shot.fireball, Burst.explosion, SoundId.boom, SoundId.spell),
    skills(k) {
      k.attack({ ...thrown, ...around(60, 4), ...fire })
      k.tell(
        '投出火球，炸伤落点周围的怪物。',
        'He throws fireballs that burst and hit the monsters close by.',
      )
      awakens(k, veteran, () => {
        const spark = k.shot({ ...atOnce, ...around(60, 4), ...fire, ...dealing(0.5) })
        const ember = k.shot({ ...falling, ...around(70, 4), ...fire })
        const row = k.effect(EffectType.blast, { structTower: fixed(15), p1: spark.id, p2: 2, p3: ember.id })
        k.sharpen(row)
        k.tell(
          `火球有${row.structTower.paramAbs}%的几率再次爆炸，并在路上落下${row.p2}团火焰。`,
          `Each fireball has a ${row.structTower.paramAbs}% chance to burst again and drop ${row.p2} embers on the path.`,
        )
      })
    },
  },

  ninja: {
    id: 102,
    called: ['影忍', 'Shadow Ninja'],
    quality: 3,
    job: Job.warrior,
    gender: Gender.male,
    attack: 41,
    interval: 0.5,
    traits: { [Attribute.critRate]: 25 },
    gift: level => [Attribute.critRate, 5 * (level - 1)],
    look: {
      head: 'ninja',
      build: 'slim',
      weapon: 'katana',
      gesture: ['slash', 'whirl'],
      habit: 'spar',
      colour: '#4b3f68',
      skin: '#4b3f68',
      boots: '#33294a',
      extras: ['headband'],
    },
    shot: shown(Shot.star, Hit.cross, SoundId.slash),
    skills(k) {
      k.attack({ flySpeed: 1.6 })
      k.tell('出手极快，经常打出暴击。', 'He strikes very fast and often lands critical hits.')
      awakens(k, trade, () => {
        const row = k.effect(EffectType.randomDamage, { p1: 1, structTower: ofAttack(0.4) })
        k.passive(row)
        const most = row.structTower.paramMult * 100
        k.tell(
          `每次命中追加随机伤害，最多为攻击的${most}%。`,
          `Every hit deals extra damage at random, up to ${most}% of his attack.`,
        )
      })
    },
  },

  elf: {
    id: 103,
    called: ['精灵射手', 'Elf Archer'],
    quality: 1,
    job: Job.archer,
    gender: Gender.female,
    attack: 70,
    interval: 0.8,
    look: {
      head: 'elf',
      build: 'slim',
      weapon: 'bow',
      gesture: ['draw', 'hop'],
      habit: 'lookout',
      colour: '#58b947',
      skin: '#ffd2ac',
      boots: '#8a5a35',
      extras: ['longEars'],
    },
    shot: shown(Shot.arrow, Hit.leaves, ANY_IMPACT, SoundId.twang),
    skills(k) {
      k.attack({ flySpeed: 1.4, ...dealing(1.25) })
      k.tell('用有力的箭射击最前面的怪物。', 'She shoots strong arrows at the leading monster.')
      awakens(k, training, () => {
        const splinter = k.shot({ flySpeed: 1.2, ...dealing(0.12) })
        const row = k.effect(EffectType.splitShot, { structIntVec: idsOf([splinter, splinter]) })
        k.sharpen(row)
        k.tell(
          `同时向最前面的${row.structIntVec.length}个怪物射出小箭，各造成${shareOf(splinter)}%的伤害。`,
          `She also shoots small arrows at the first ${row.structIntVec.length} monsters. They deal ${shareOf(splinter)}% damage each.`,
        )
      })
    },
  },

  vampire: {
    id: 104,
    called: ['血族女爵', 'Vampire'],
    quality: 3,
    job: Job.mage,
    gender: Gender.female,
    attack: 60,
    interval: 0.9,
    look: {
      head: 'vampire',
      build: 'robed',
      weapon: 'goblet',
      gesture: ['toast', 'unfurl', 'rise'],
      manner: 'winged',
      colour: '#5a3f78',
      skin: '#e9dcf6',
      boots: '#33294a',
      cape: '#e2304c',
      extras: ['highCape'],
    },
    shot: shown(Shot.blood, Hit.gore, SoundId.squelch),
    skills(k) {
      const poison = k.buff({
        type: BuffType.damageOverTime,
        ...harm,
        ...lasting(1000, 5),
        ...worth(ofAttack(0.3)),
        maxNum: 5,
        mark: Mark.poison,
      })
      k.attack({ typeFindEnemy: Find.withoutBuff, ...dealing(0.7), buffsInitHurt: onTarget(poison), ...dark })
      const bite = k.attack(
        { ...unfailing, isAction: false, cdTime: fixed(9000), cdTimeInit: fixed(0), ...dealing(2), ...dark },
        k.effect(EffectType.vampireSkill),
      )
      k.tell(
        `让一个又一个怪物中毒，毒素可叠加${poison.maxNum}层。阵容中有古堡幽灵时，每${periodOf(bite)}秒再吸一口血，造成${shareOf(bite)}%的伤害。`,
        `She poisons one monster after another, up to ${poison.maxNum} times each. With a Castle Ghost in the line-up, she also bites every ${periodOf(bite)} s for ${shareOf(bite)}% damage.`,
      )
      awakens(k, kinship, () => {
        const burst = k.shot({ ...atOnce, ...around(60, 4), ...dealing(1.5), ...dark })
        const seal = k.buff({
          type: BuffType.damageTaken,
          ...harm,
          ...lasting(3000),
          ...worth(fixed(25)),
          skillVecbuffEnd: [burst.id],
          mark: Mark.curse,
        })
        const kiss = k.volley(9000, {
          ...aimingAt(Find.strongest),
          ...dealing(1),
          buffsInitHurt: onTarget(seal),
          ...dark,
        })
        k.tell(
          `每${periodOf(kiss)}秒给最强的怪物打上血印：受到的伤害提高${valueIn(seal)}%，${secondsOf(seal)}秒后爆开，造成${shareOf(burst)}%的范围伤害。`,
          `Every ${periodOf(kiss)} s she marks the strongest monster, which then takes ${valueIn(seal)}% more damage. After ${secondsOf(seal)} s the mark bursts and deals ${shareOf(burst)}% damage all around.`,
        )
      })
    },
  },

  genie: {
    id: 105,
    called: ['风暴灯神', 'Storm Genie'],
    quality: 4,
    job: Job.mage,
    gender: Gender.male,
    attack: 31,
    interval: 1.1,
    look: {
      head: 'genie',
      build: 'spirit',
      mount: 'lamp',
      weapon: 'wind',
      gesture: ['whirlwind', 'loom'],
      habit: 'whirling',
      colour: '#e8394a',
      skin: '#3fa9f5',
      boots: '#ffb62e',
    },
    shot: shown(0, Burst.whirlwind, 0, SoundId.wind),
    skills(k) {
      const gust = k.buff({ ...slowing(12, 600), mark: Mark.gust })
      const whirl = k.attack({
        ...around(60, 4),
        hitCount: 3,
        hitIntervale: 160,
        ...dealing(0.16),
        buffsInitHurt: onTarget(gust),
      })
      k.tell(
        `旋风连击${whirl.hitCount}次，并使周围的怪物减速${valueIn(gust)}%。`,
        `His whirlwinds hit ${whirl.hitCount} times and slow the monsters around them by ${valueIn(gust)}%.`,
      )
      awakens(k, veteran, () => {
        const swept = k.buff({
          type: BuffType.backToBirth,
          ...harm,
          ...lasting(500),
          oneTime: true,
          oneTimeEffect: Mark.gust,
          paramInt: Sign.fizzle,
        })
        const storm = k.volley(20_000, {
          ...atOnce,
          ...aimingAt(Find.front),
          cdTimeInit: fixed(12_000),
          ...dealing(0.5),
          buffsInitHurt: onTarget(swept),
        })
        k.tell(
          `每${periodOf(storm)}秒，风暴把最前面的怪物卷回起点，每个怪物只会一次。`,
          `Every ${periodOf(storm)} s a storm carries the leading monster back to the start. This happens to each monster only once.`,
        )
      })
    },
  },

  king: {
    id: 106,
    called: ['少年国王', 'Young King'],
    quality: 4,
    job: Job.support,
    gender: Gender.male,
    attack: 55,
    interval: 1,
    gift: level => [Attribute.aura, 10 + 8 * level],
    look: {
      head: 'king',
      build: 'sturdy',
      weapon: 'sword',
      gesture: ['command', 'lunge'],
      colour: '#3b7fe8',
      skin: '#bd7a4a',
      boots: '#6a4a2c',
      cape: '#d8344a',
      extras: ['mantle', 'tallCrown'],
    },
    shot: shown(Shot.sword, Hit.glitter, SoundId.clang),
    skills(k) {
      const might = k.buff({
        type: BuffType.attackPercent,
        ...aura,
        ...worth(times(1, Attribute.aura)),
        mark: Mark.might,
      })
      k.attack({ aurasInitSkillStart: onNeighbours(might) })
      k.tell('提高相邻英雄的攻击。', 'He raises the attack of the heroes beside him.')
      awakens(k, kinship, () => {
        const pomp = fixed(30, Attribute.critDamage)
        k.endow({ attributeVec: [pomp], attributeTarget: ALL_HEROES })
        k.tell(
          `只要他在阵容中，全体暴击伤害提高${pomp.paramAbs}%。`,
          `While he is in the line-up, all heroes gain ${pomp.paramAbs}% crit damage.`,
        )
      })
    },
  },

  princess: {
    id: 107,
    called: ['爱心公主', 'Heart Princess'],
    quality: 2,
    job: Job.support,
    gender: Gender.female,
    attack: 95,
    interval: 1,
    gift: level => [Attribute.aura, 12 + 7 * level],
    look: {
      head: 'princess',
      build: 'gown',
      weapon: 'heart',
      gesture: ['kiss', 'sway'],
      habit: 'swing',
      colour: '#a77af0',
      skin: '#ffd3bd',
      boots: '#e884c4',
    },
    shot: shown(Shot.love, Hit.hearts, SoundId.chime),
    skills(k) {
      const haste = k.buff({
        type: BuffType.attackSpeed,
        ...aura,
        ...worth(times(-1, Attribute.aura)),
        mark: Mark.haste,
      })
      k.attack({ ...thrown, aurasInitSkillStart: onNeighbours(haste), ...light })
      k.tell('提高相邻英雄的攻击速度。', 'She makes the heroes beside her attack faster.')
      awakens(k, kinship, () => {
        const spell = k.buff({ type: BuffType.silenced, ...harm, ...lasting(6000), mark: Mark.mark })
        const charm = k.volley(9000, {
          ...thrown,
          ...light,
          ...aimingAt(Find.strongest),
          ...dealing(3),
          buffsInitHurt: onTarget(spell),
        })
        k.tell(
          `每${periodOf(charm)}秒迷住最强的怪物，造成${shareOf(charm)}%的伤害，它在${secondsOf(spell)}秒内无法使用技能。`,
          `Every ${periodOf(charm)} s she charms the strongest monster and deals ${shareOf(charm)}% damage. It can't use its skills for ${secondsOf(spell)} s.`,
        )
      })
    },
  },

  tiger: {
    id: 108,
    called: ['猛虎拳师', 'Tiger Boxer'],
    quality: 1,
    job: Job.warrior,
    gender: Gender.male,
    attack: 45,
    interval: 0.6,
    traits: { [Attribute.own]: 4 },
    look: {
      head: 'tiger',
      weapon: 'gloves',
      gesture: ['jab', 'lunge', 'lash'],
      habit: 'spar',
      manner: 'wild',
      colour: '#ffffff',
      skin: '#f5822a',
      boots: '#e2304c',
      tail: 'striped',
    },
    shot: shown(Shot.glove, Hit.punch),
    skills(k) {
      const fury = k.buff({ ...quicker(8), ...lasting(3000), maxNum: 6, mark: Mark.fury })
      k.attack({ flySpeed: 1.5, buffsInitSkillStart: onItself(fury) })
      k.tell(
        `每次攻击使攻速提高${valueIn(fury)}%，可叠加${fury.maxNum}层。`,
        `Each attack makes him ${valueIn(fury)}% faster, up to ${fury.maxNum} times.`,
      )
      awakens(k, trade, () => {
        const keen = k.buff(keener(25, GivenBy.damagePerHitInARow))
        const row = k.effect(EffectType.damagePerHitInARow, {
          p1: 1,
          p2: Attribute.own,
          p3: 1,
          structTower: ofAttack(0.25),
          structIntVec_ext: [keen.id],
        })
        k.sharpen(row)
        const step = row.structTower.paramMult * 100
        const most = step * k.hero.traits![Attribute.own]
        k.tell(
          `连续命中同一怪物，每拳多造成${step}%的伤害，最多${most}%；叠满后暴击率提高${valueIn(keen)}%。`,
          `While he keeps punching the same monster, each further punch deals ${step}% more damage, up to ${most}%. At the top he also gains ${valueIn(keen)}% crit rate.`,
        )
      })
    },
  },

  fox: {
    id: 109,
    called: ['回旋灵狐', 'Boomerang Fox'],
    quality: 1,
    job: Job.archer,
    gender: Gender.female,
    attack: 41,
    interval: 1,
    look: {
      head: 'fox',
      build: 'slim',
      weapon: 'boomerang',
      gesture: ['overarm', 'returns', 'lean', 'lash'],
      habit: 'wag',
      colour: '#3aa58a',
      skin: '#f5762a',
      boots: '#7a4a35',
      tail: 'brush',
    },
    shot: shown(Shot.boomerang, Hit.rings, ANY_IMPACT, SoundId.swish),
    skills(k) {
      const mark = k.buff({
        type: BuffType.damageTaken,
        ...harm,
        ...lasting(3000),
        ...worth(fixed(20)),
        mark: Mark.mark,
      })
      k.attack({ ...around(50, 2), flySpeed: 0.8, isRotation: false, buffsInitHurt: onTarget(mark) })
      k.tell(
        `被击中的怪物在${secondsOf(mark)}秒内受到的所有伤害提高${valueIn(mark)}%。`,
        `For ${secondsOf(mark)} s, monsters that she hits take ${valueIn(mark)}% more damage from everyone.`,
      )
      awakens(k, comrades, () => {
        const bonus = k.effect(EffectType.damageRateByCombos, { p1: 12, structTower: fixed(4) })
        k.passive(
          k.effect(EffectType.combos),
          k.effect(EffectType.combosAtMerge, { p1: 6, p2: 1, p3: 2, p4: 30 }),
          bonus,
        )
        const { paramAbs: each } = bonus.structTower
        k.tell(
          `合成时积累连击，每层使伤害提高${each}%，最多计${bonus.p1}层。`,
          `Her merges build up a combo. Each step raises her damage by ${each}%, up to ${bonus.p1} steps.`,
        )
      })
    },
  },

  panda: {
    id: 110,
    called: ['重锤熊猫', 'Hammer Panda'],
    quality: 2,
    job: Job.warrior,
    gender: Gender.male,
    attack: 92,
    interval: 1.6,
    look: {
      head: 'panda',
      build: 'round',
      weapon: 'mallet',
      gesture: ['slam', 'leap'],
      colour: '#e05a3c',
      skin: '#55507c',
      boots: '#55507c',
    },
    shot: shown(Shot.rock, Hit.chips, SoundId.thud, SoundId.swish),
    skills(k) {
      const stun = k.buff({ type: BuffType.stun, ...harm, ...lasting(700), mark: Mark.stun })
      k.attack({ ...thrown, isRotation: false, ...earth })
      // Its leap takes so long: hammer, boulder and shock come down together.
      const landing = { damageDelay: 340 }
      const boulder = k.shot({ ...landing, hitCount: 1, ...earth, ...dealing(0.4), ...shown(0, 0, 0) })
      const quake = k.volley(11_000, {
        ...unfailing,
        ...around(55, 3),
        cdTimeInit: fixed(3000),
        // Who stands in the middle can't walk out before the ground shakes.
        buffsInitBoom: onTarget(stun),
        ...landing,
        hitCount: 2,
        hitIntervale: 300,
        ...dealing(0.5),
        buffsInitHurt: onTarget(stun),
        bulletsInitBoom: bullets(boulder),
        ...earth,
        ...shown(0, Burst.boulder, SoundId.rumble, SoundId.swish),
      })
      k.tell(
        `投出沉重的石块。每${periodOf(quake)}秒引发地震，震晕怪物${quake.hitCount}次，并补上一块巨石。`,
        `He throws heavy rocks. Every ${periodOf(quake)} s he also drops a boulder, and ${quake.hitCount} quakes stun the monsters around it.`,
      )
      awakens(
        k,
        training,
        exposing(
          30,
          ['土与无元素', 'earth attacks and attacks without an element'],
          Mark.stone,
          BuffType.armour,
          BuffType.earthTaken,
        ),
      )
    },
  },

  lion: {
    id: 111,
    called: ['狮心战士', 'Lionheart'],
    quality: 4,
    job: Job.warrior,
    gender: Gender.male,
    attack: 122,
    interval: 1.2,
    look: {
      head: 'lion',
      build: 'armoured',
      weapon: 'axe',
      gesture: ['chop', 'lean', 'roar'],
      habit: 'fume',
      manner: 'wild',
      colour: '#c9a24a',
      skin: '#f0a040',
      boots: '#7a4a35',
      tail: 'tuft',
      extras: ['mane'],
    },
    shot: shown(Shot.axe, Hit.claws, SoundId.slash, SoundId.swish),
    skills(k) {
      const pride = k.buff({
        type: BuffType.damageShareByMonsterType,
        ...lasting(5000),
        ...worth(fixed(100)),
        paramVecInt: [MonsterType.boss, MonsterType.unionBoss],
      })
      k.attack({ typeFindEnemy: Find.strongest, flySpeed: 0.9, buffsInitSkillStart: onItself(pride) })
      k.tell(
        `攻击最强的怪物，对首领的伤害提高${valueIn(pride)}%。`,
        `He always attacks the strongest monster. Bosses take ${valueIn(pride)}% more damage from him.`,
      )
      awakens(k, trade, () => {
        const row = k.effect(EffectType.damageScale, { p4: 2, structIntVec_ext: [MonsterType.elite] })
        k.sharpen(row)
        k.tell(`对精英怪造成${row.p4}倍伤害。`, `Elites take ${100 * (row.p4 - 1)}% more damage from him.`)
      })
    },
  },

  frog: {
    id: 112,
    called: ['快枪青蛙', 'Quickdraw Frog'],
    quality: 1,
    job: Job.archer,
    gender: Gender.male,
    attack: 16,
    interval: 0.3,
    look: {
      head: 'frog',
      build: 'squat',
      weapon: 'pistol',
      gesture: ['shoot', 'twirl', 'hop'],
      colour: '#f5c13a',
      skin: '#3ecf94',
      boots: '#e2504c',
    },
    shot: shown(Shot.water, Hit.splash, SoundId.drip),
    skills(k) {
      k.attack({ typeFindEnemy: Find.random, flySpeed: 1.5, releaseSkillDelay: 80, ...dealing(1.2) })
      k.tell('飞快地射击随机的怪物。', 'He fires very fast at random monsters.')
      awakens(k, leaping, () => {
        const splash = k.volley(undefined, {
          ...thrown,
          ...around(60, 3),
          ...dealing(4),
          ...shown(Thing.bubbles, Hit.splash, SoundId.drip),
        })
        const row = k.effect(EffectType.triggerSkill, { p1: 9, p2: splash.id })
        k.sharpen(row)
        k.tell(
          `每${row.p1}枪之后投出水弹，造成${shareOf(splash)}%的范围伤害。`,
          `After every ${row.p1} shots he throws a water bomb that splashes the monsters for ${shareOf(splash)}% damage.`,
        )
      })
    },
  },

  rabbit: {
    id: 113,
    called: ['闪电魔兔', 'Thunder Rabbit'],
    quality: 3,
    job: Job.mage,
    gender: Gender.female,
    attack: 18,
    interval: 1,
    look: {
      head: 'rabbit',
      build: 'small',
      weapon: 'bolt',
      gesture: ['overarm', 'flies', 'hop'],
      colour: '#3d3352',
      skin: '#e6e2ee',
      boots: '#3d3352',
      cape: '#7a4be0',
      extras: ['hareEars'],
    },
    shot: shown(0, Burst.lightning, SoundId.zap),
    skills(k) {
      const bolt = k.attack({ ...atOnce, ...around(150, 3), ...dealing(0.9), ...light })
      const struck = bolt.maxDamageCount! + 1
      k.tell(
        `召唤闪电，同时击中${struck}个怪物。`,
        `She calls down lightning that strikes ${struck} monsters at once.`,
      )
      awakens(k, trade, () => {
        const discharge = k.shot({ ...atOnce, ...around(110, 4), ...dealing(3), ...light })
        const charge = k.buff({
          type: BuffType.skillOnLeaving,
          ...harm,
          ...lasting(2000),
          param1Int: discharge.id,
          mark: Mark.haste,
        })
        const spark = k.volley(6000, {
          ...atOnce,
          ...aimingAt(Find.strongest),
          ...dealing(0.5),
          buffsInitHurt: onTarget(charge),
          ...light,
        })
        k.tell(
          `每${periodOf(spark)}秒让最强的怪物带电，${secondsOf(charge)}秒后放电，对周围造成${shareOf(discharge)}%的伤害。`,
          `Every ${periodOf(spark)} s she electrifies the strongest monster. After ${secondsOf(charge)} s the charge bursts and deals ${shareOf(discharge)}% damage all around.`,
        )
      })
    },
  },

  robot: {
    id: 114,
    called: ['火箭机器人', 'Rocket Robot'],
    quality: 3,
    job: Job.archer,
    gender: Gender.none,
    attack: 95,
    interval: 1.5,
    look: {
      head: 'robot',
      build: 'machine',
      weapon: 'rocket',
      gesture: ['launch', 'recoil'],
      habit: 'hum',
      colour: '#cfc8dd',
      skin: '#8b84a0',
      boots: '#e2304c',
    },
    shot: shown(Shot.rocket, Burst.blast, SoundId.boom, SoundId.launch),
    skills(k) {
      k.attack({ ...thrown, ...around(80, 7), flyDuration: 600, ...dealing(0.85) })
      k.tell('发射炮弹，炸伤一大群怪物。', 'It fires shells that blast whole crowds of monsters.')
      awakens(k, veteran, () => {
        const farewell = k.shot({
          ...atOnce,
          ...around(100, 8),
          ...dealing(4),
          animationIdBoomSpecial: Sign.impact,
        })
        k.passive(k.effect(EffectType.shotAtMerge, { p1: farewell.id, effectID: Sign.aim }))
        k.tell(
          `合成时向最前面的怪物发射导弹，造成${shareOf(farewell)}%的范围伤害。`,
          `When it is merged, it fires a missile at the leading monster. The blast deals ${shareOf(farewell)}% damage all around.`,
        )
      })
    },
  },

  dragon: {
    id: 115,
    called: ['烈焰幼龙', 'Ember Dragon'],
    quality: 4,
    job: Job.mage,
    gender: Gender.none,
    attack: 81,
    interval: 1,
    look: {
      head: 'dragon',
      build: 'upright',
      weapon: 'breath',
      gesture: ['breathe', 'flap', 'rear'],
      manner: 'winged',
      colour: '#35b597',
      skin: '#35b597',
      boots: '#2a8a78',
      tail: 'spiked',
      extras: ['dragonWings'],
    },
    shot: shown(Shot.breath, Burst.flames, SoundId.sizzle),
    skills(k) {
      const burn = k.buff({
        type: BuffType.damageOverTime,
        ...harm,
        ...lasting(500, 6),
        ...worth(ofAttack(0.15)),
        maxNum: 2,
        mark: Mark.burn,
      })
      k.attack({
        ...across(110, 50, 3),
        flySpeed: 0.9,
        ...dealing(0.6),
        buffsInitHurt: onTarget(burn),
        ...fire,
      })
      k.tell(
        `喷出一道宽阔的火浪，使怪物燃烧${secondsOf(burn)}秒。`,
        `It breathes a wide wave of fire that keeps monsters burning for ${secondsOf(burn)} s.`,
      )
      awakens(k, heavyHand(12), () => {
        const burst = k.shot({
          ...atOnce,
          ...around(70, 4),
          ...dealing(0.4),
          ...fire,
          ...shown(0, Burst.explosion, SoundId.boom),
        })
        k.lace(k.buff({ type: BuffType.skillOnDeath, ...harm, ...lasting(3000), param1Int: burst.id }))
        k.tell(
          `燃烧的怪物倒下时爆炸，对周围造成${shareOf(burst)}%的伤害。`,
          `When a burning monster falls, it explodes and deals ${shareOf(burst)}% damage all around.`,
        )
      })
    },
  },

  penguin: {
    id: 116,
    called: ['寒冰企鹅', 'Frost Penguin'],
    quality: 2,
    job: Job.support,
    gender: Gender.female,
    attack: 34,
    interval: 0.9,
    look: {
      head: 'penguin',
      build: 'whole',
      mount: 'floe',
      weapon: 'frost',
      gesture: ['spin', 'slide'],
      habit: 'waddle',
      colour: '#4f7fd8',
      skin: '#5b3fa0',
      boots: '#ff8a2a',
    },
    shot: shown(Shot.icicle, Hit.frost, SoundId.tinkle),
    skills(k) {
      const chill = k.buff({ ...slowing(30, 2500), mark: Mark.chill })
      // It is slowed while the icicle flies, so that her awakening counts for the hit itself.
      const slows = { buffsInitFly: onTarget(chill), buffsInitHurt: onTarget(chill) }
      k.attack({ typeFindEnemy: Find.withoutBuff, ...slows, ...ice })
      k.tell(
        `用寒冰使一个又一个怪物减速${valueIn(chill)}%。`,
        `She slows one monster after another by ${valueIn(chill)}%.`,
      )
      awakens(k, comrades, () => {
        const row = k.effect(EffectType.critAgainstBuff, { p1: BuffType.monsterSpeed, p2: 35 })
        k.passive(row)
        k.tell(
          `对减速的怪物暴击率提高${row.p2}%。`,
          `She has ${row.p2}% more crit rate against slowed monsters.`,
        )
      })
    },
  },

  owl: {
    id: 140001,
    called: ['夜眼神射', 'Owl Sniper'],
    quality: 2,
    job: Job.archer,
    gender: Gender.female,
    attack: 132,
    interval: 1.8,
    look: {
      head: 'owl',
      build: 'whole',
      weapon: 'telescope',
      gesture: ['snipe', 'recoil', 'cock'],
      habit: 'lookout',
      manner: 'winged',
      colour: '#4a6a3c',
      skin: '#a8734a',
      boots: '#ffb62e',
      extras: ['earTufts', 'owlWing'],
    },
    shot: shown(Thing.dart, Hit.cross, SoundId.slash, SoundId.twang),
    skills(k) {
      // The cooldown stands still while she aims, for a third of her interval.
      const [cdTime, cdTimeInit] = [1000, 700].map(ms => times((ms * 2) / 3, Attribute.interval))
      const snipes = (deadlyOnes: Skill) => {
        const [usual, deadly] = [{}, deadlyOnes].map(own => k.shot({ flySpeed: 4, flyDuration: 90, ...own }))
        const row = k.effect(EffectType.snipe, {
          p1: usual.id,
          p2: 600,
          p3: deadly.id,
          p4: 4,
          effectID: Sign.aim,
        })
        // A bar above her fills up to the deadly shot.
        const gauge = k.effect(EffectType.gathersEnergy, { p2: row.p4 - 1 })
        k.attack({ isBullet: false, typeFindEnemy: Find.strongest, cdTime, cdTimeInit }, row, gauge)
        return row
      }
      const deadly = dealing(2.5)
      const row = snipes(deadly)
      k.tell(
        `瞄准最强的怪物后狙击，每第${row.p4}发造成${shareOf(deadly)}%的伤害。`,
        `She takes aim at the strongest monster. Every ${row.p4}th shot deals ${shareOf(deadly)}% damage.`,
      )
      awakens(k, trade, () => {
        const monsters = 3
        k.outgrow(row)
        snipes({ ...deadly, ...around(50, monsters), animationIdBoom: Burst.blast })
        k.tell(
          `每第${row.p4}发会爆开，最多击中${monsters}个怪物。`,
          `Every ${row.p4}th shot bursts and hits up to ${monsters} monsters.`,
        )
      })
    },
  },

  reaper: {
    id: 140005,
    called: ['骷髅死神', 'Little Reaper'],
    quality: 4,
    job: Job.warrior,
    gender: Gender.none,
    attack: 76,
    interval: 1,
    look: {
      head: 'skull',
      build: 'robed',
      weapon: 'scythe',
      gesture: ['reap', 'rise'],
      manner: 'ghostly',
      colour: '#2d2440',
      skin: '#e6e2ee',
      boots: '#2d2440',
      cape: '#5a3f78',
      extras: ['hood'],
    },
    shot: shown(Thing.skull, Hit.claws, SoundId.slash, SoundId.swish),
    skills(k) {
      const row = k.effect(EffectType.shareOfHitPoints, {
        structTower: fixed(3),
        structIntVec_ext: [MonsterType.normal, MonsterType.elite],
      })
      const dread = k.buff({ ...slowing(15, 800), mark: Sign.scared })
      k.attack({ typeFindEnemy: Find.strongest, buffsInitFly: onTarget(dread), ...dark }, row)
      const { paramAbs: share } = row.structTower
      k.tell(
        `被他盯上的怪物吓得减速${valueIn(dread)}%。每次命中还会夺走其剩余生命的${share}%，首领除外。`,
        `Monsters that he aims at get scared and walk ${valueIn(dread)}% slower. Each hit also takes ${share}% of their remaining life, except from bosses.`,
      )
      awakens(k, veteran, () => {
        const harvest = k.buff({ type: BuffType.finishOff, ...worth(fixed(15)) })
        k.passive(k.effect(EffectType.buffAtBurst, { p1: harvest.id, p2: 1 }))
        k.tell(
          `直接收割生命低于${valueIn(harvest)}%的怪物，首领除外。`,
          `He finishes off any monster with less than ${valueIn(harvest)}% of its life left, except bosses.`,
        )
      })
    },
  },

  moon: {
    id: 140010,
    called: ['陨星月神', 'Meteor Moon'],
    quality: 4,
    job: Job.mage,
    gender: Gender.female,
    attack: 85,
    interval: 1.2,
    look: {
      head: 'moon',
      build: 'robed',
      weapon: 'comet',
      gesture: ['orbit', 'rock'],
      habit: 'waddle',
      manner: 'floating',
      colour: '#3b3f9c',
      skin: '#f5d76a',
      boots: '#262a6c',
      cape: '#8a7cf0',
    },
    shot: shown(Thing.star, Hit.glitter, SoundId.chime),
    skills(k) {
      k.attack(light)
      const base = k.effect(EffectType.meteor, { structTower: ofAttack(0.4) })
      const extra = k.effect(EffectType.meteorExtra, { p1: 1, structTower: fixed(2) })
      const meteor = k.attack(
        {
          isAction: false,
          cdTime: fixed(12_000),
          cdTimeInit: fixed(6000),
          ...unfailing,
          hitCount: 1,
          damageDelay: 200,
          ...around(85, 5),
          ...fire,
          ...shown(0, Burst.meteor, SoundId.boom),
        },
        base,
        extra,
      )
      k.tell(
        `每${periodOf(meteor)}秒召唤陨石，星级越高越重，并夺走剩余生命的${extra.structTower.paramAbs}%。`,
        `Every ${periodOf(meteor)} s she calls down a meteor, which hits harder with each of her stars. It also takes ${extra.structTower.paramAbs}% of the monsters' remaining life.`,
      )
      awakens(k, kinship, () => {
        const moonlight = k.buff({
          type: BuffType.critDamage,
          ...aura,
          ...worth(fixed(60)),
          mark: Sign.moonlit,
        })
        k.radiate(moonlight)
        k.tell(
          `相邻英雄的暴击伤害提高${valueIn(moonlight)}%。`,
          `Heroes beside her gain ${valueIn(moonlight)}% crit damage.`,
        )
      })
    },
  },

  prankster: {
    id: 140006,
    called: ['南瓜捣蛋鬼', 'Pumpkin Prankster'],
    quality: 1,
    job: Job.mage,
    gender: Gender.none,
    attack: 74,
    interval: 1.1,
    look: {
      head: 'pumpkin',
      build: 'slim',
      weapon: 'lollipop',
      gesture: ['bonk', 'jackInTheBox'],
      habit: 'chuckle',
      colour: '#6a3fa0',
      skin: '#58b947',
      boots: '#33294a',
      extras: ['stalk'],
    },
    shot: shown(Thing.candy, Burst.flames, SoundId.sizzle),
    skills(k) {
      k.attack({ ...thrown, ...around(45, 2), ...fire })
      const rain = k.shot({
        ...falling,
        ...around(80, 4),
        ...dealing(0.5),
        ...fire,
        ...shown(Thing.candy, Burst.explosion, SoundId.boom),
      })
      const row = k.effect(EffectType.blast, { p2: 3, p3: rain.id })
      const prank = k.attack({ ...unfailing, isAction: false, cdTime: fixed(12_000), ...fire }, row)
      k.tell(
        `每${periodOf(prank)}秒在路上随机落下${row.p2}颗爆炸糖果。`,
        `Every ${periodOf(prank)} s it drops ${row.p2} exploding sweets somewhere on the path.`,
      )
      awakens(k, training, () => {
        const mine = k.shot({ ...thrown, ...dealing(0), attackType: 3, trapsInitBoom: { id: Trap.mine } })
        const mines = k.effect(EffectType.throwsAtRelease, { p2: mine.id, p3: 1 })
        const lay = k.every(40_000, fromTheStart, mines)
        k.tell(
          `登场时及之后每${periodOf(lay)}秒，在路上埋下${mines.p3}颗地雷。`,
          `It lays ${mines.p3} mine on the path when it arrives, and again every ${periodOf(lay)} s.`,
        )
      })
    },
  },
})
