import { ANY_IMPACT, SoundId } from '../../src/common/sound/SoundId'
import { Badge } from '../../src/modules/battle/base/Badge'
import { GivenBy } from '../../src/modules/battle/base/buff/buffTypes'
import { MonsterType } from '../../src/modules/battle/base/monster/monsterKinds'
import { EffectType } from '../../src/modules/battle/base/skilleffect/effectTypes'
import { Burst, Hit, Shot, Thing } from '../films'
import { Mark } from '../marks'
import { settings } from '../settings'
import { heroes } from './kit'
import {
  around,
  aura,
  dark,
  dealing,
  fire,
  fixed,
  idsOf,
  lasting,
  light,
  listed,
  periodOf,
  quicker,
  secondsOf,
  shareOf,
  shown,
  stronger,
  times,
  valueIn,
} from './phrases'
import { Sign } from './signs'
import { awakens, comrades, kinship, trade, veteran } from './talents'
import { Attribute, Gender, Job } from './terms'

const KILLS_FOR_BELT = 60

/** Heroes with a second form. */
export const changelings = heroes({
  monkey: {
    id: 140026,
    called: ['齐天大圣', 'Monkey King'],
    quality: 4,
    job: Job.warrior,
    gender: Gender.male,
    attack: 60,
    interval: 0.8,
    badge: Badge.monkeyKing,
    traits: { [Attribute.critRate]: 10 },
    look: {
      head: 'monkey',
      build: 'slim',
      weapon: 'cudgel',
      gesture: ['thrust', 'grow', 'pounce', 'lash'],
      habit: 'spar',
      colour: '#f5c13a',
      skin: '#c98a55',
      boots: '#e2304c',
      tail: 'curl',
      extras: ['feathers'],
    },
    shot: shown(Thing.peach, Hit.punch, ANY_IMPACT, SoundId.swish),
    skills(k) {
      k.attack({ flySpeed: 1.5 })
      const sage = k.form({ colour: '#e2304c', cape: '#ffd23e', hat: 'crown', halo: '#ffd23e' })
      const might = k.buff(stronger(70))
      const row = k.effect(EffectType.monkeyKing, {
        p1: 1,
        p2: sage.id,
        p3: might.id,
        structTower: fixed(25),
        structIntVec: [1, 3],
      })
      const crit = k.effect(EffectType.critByKills, { p1: 10, p2: 60, structTower: fixed(20) })
      k.passive(row, crit, k.effect(EffectType.monkeyKingMerge, { p1: 3 }))
      const most = settings.tower_monkey_kill_limit.value
      k.tell(
        `登场时有${row.structTower.paramAbs}%的几率变身，攻击提高${valueIn(might)}%；场上没有变身的大圣时必定变身。击杀提高暴击率，以前${most}次为主。`,
        `If no Great Sage is on the board, he arrives as one, and otherwise with a ${row.structTower.paramAbs}% chance. The Sage has ${valueIn(might)}% more attack. Kills raise his crit rate, mainly the first ${most}.`,
      )
      awakens(
        k,
        () => {
          const troop = k.effect(EffectType.monkeyKingDamage, { p1: 5, p2: 15 })
          k.passive(troop)
          k.tell(
            `每个变身的大圣使伤害提高${troop.p1}%，最多${troop.p2}%。`,
            `Each Great Sage on the board raises his damage by ${troop.p1}%, up to ${troop.p2}%.`,
          )
        },
        () => {
          k.passive(k.effect(EffectType.awakenedMerge))
          const [step, limit] = row.structIntVec
          k.tell(
            `可拖到任意同星级英雄上合成，已变身的会保持变身。每次变身使全体伤害提高${step}%，最多${limit}%。`,
            `You can merge him with any hero that has the same stars, and a Great Sage then stays himself. Each new Sage raises the damage of all heroes by ${step}%, up to ${limit}%.`,
          )
        },
      )
    },
  },

  berserker: {
    id: 140030,
    called: ['狂怒战神', 'God of War'],
    quality: 3,
    job: Job.warrior,
    gender: Gender.male,
    attack: 75,
    interval: 1,
    look: {
      head: 'warrior',
      weapon: 'greatAxe',
      gesture: ['cleave', 'leap', 'roar'],
      habit: 'fume',
      manner: 'heavy',
      colour: '#5a3a2e',
      skin: '#e2504c',
      boots: '#33294a',
      extras: ['warHorns'],
    },
    shot: shown(Thing.meat, Hit.claws, SoundId.slash, SoundId.swish),
    skills(k) {
      const calm = k.attack()
      const wild = k.attack({ ...around(55, 3), animationIdBoom: Burst.flames })
      const frenzy = k.form(
        { colour: '#ff5a3c', cape: '#ffd23e', halo: '#ff3d34' },
        { effectType: GivenBy.berserkerBurst, ...lasting(8000) },
      )
      const haste = k.buff(quicker(40, GivenBy.berserkerBurst))
      const burst = { p1: frenzy.id, p2: haste.id, structIntVec: [wild.id], structIntVec_ext: [calm.id] }
      const onArena = k.buff(stronger(50, GivenBy.berserkerSquares, { mark: Sign.favoured }))
      k.passive(
        k.effect(EffectType.berserkerAtMerge, { ...burst, removeSourceRetain: true }),
        k.effect(EffectType.berserkerWhenBuilt, burst),
        k.effect(EffectType.berserkerSquares, { p1: onArena.id, p2: Sign.arena, structIntVec: [6, 10] }),
      )
      k.tell(
        `登场或有战神合成时狂暴${secondsOf(frenzy)}秒：范围攻击，攻速提高${valueIn(haste)}%。火焰格上攻击提高${valueIn(onArena)}%。`,
        `When he arrives or a God of War merges, he rages for ${secondsOf(frenzy)} s: he attacks ${valueIn(haste)}% faster and hits several monsters at once. On a fire square he has ${valueIn(onArena)}% more attack.`,
      )
      awakens(k, trade, () => {
        const scar = k.buff(stronger(6, 0, { maxNum: 5, isSync: true }))
        const row = k.effect(EffectType.buffAtBurst, { p1: scar.id, p2: scar.maxNum })
        k.passive(row)
        k.tell(
          `每次狂暴都使攻击再提高${valueIn(scar)}%，最多${row.p2}层。`,
          `Each rage raises his attack by another ${valueIn(scar)}%, up to ${row.p2} times.`,
        )
      })
    },
  },

  general: {
    id: 140033,
    called: ['武圣关羽', 'Guan Yu'],
    quality: 4,
    job: Job.warrior,
    gender: Gender.male,
    attack: 93,
    interval: 1,
    look: {
      head: 'general',
      build: 'armoured',
      weapon: 'glaive',
      gesture: ['upswing', 'stride'],
      colour: '#2f9a55',
      skin: '#e2504c',
      boots: '#6a4a2c',
      extras: ['banners'],
    },
    shot: shown(Thing.scroll, Hit.cross, SoundId.slash, SoundId.swish),
    skills(k) {
      k.attack({ flySpeed: 1.3 })
      const robe = k.form({
        colour: '#f4f0e0',
        weapon: 'book',
        gesture: ['read', 'stride'],
        halo: '#9be86a',
      })
      const reading = k.buff({ type: 1213 })
      const inLine = k.buff(quicker(20, GivenBy.guanYuByCount))
      const taught = k.ladder(14, levels =>
        stronger(20 * levels, GivenBy.guanYuByLevels, { mark: Mark.might }),
      )
      const birth = k.effect(EffectType.guanYu, { p1: robe.id, p2: reading.id, p3: 2 })
      const ranks = k.effect(EffectType.guanYuBuff, {
        p1: inLine.id,
        structIntVec: [1, 3, 5],
        structIntVec_ext: idsOf(taught),
      })
      k.passive(birth, ranks, k.effect(EffectType.guanYuReturns, { p1: birth.p3, removeSourceRetain: true }))
      k.tell(
        `登场时可能夜读，最多${birth.p3}名。夜读者每有1星，持刀者攻击提高${valueIn(taught[0])}%；持刀者恰为${ranks.structIntVec.join('、')}名时，攻速提高${valueIn(inLine)}%。回收时降1星并换形态，已有${birth.p3}名夜读则变为其他英雄。`,
        `Up to ${birth.p3} Guan Yus may arrive reading. Each of their stars gives the others ${valueIn(taught[0])}% more attack, and exactly ${listed(ranks.structIntVec, 'or')} others attack ${valueIn(inLine)}% faster. Recycled, he returns a star lower in his other form, or as another hero while ${birth.p3} are reading.`,
      )
      awakens(
        k,
        () => {
          const row = k.effect(EffectType.guanYuDamage, { p1: 4, p2: 7 })
          k.passive(row)
          k.tell(
            `每个持刀的关羽使伤害提高${row.p2}%，最多计${row.p1}个。`,
            `Each Guan Yu who isn't reading raises his damage by ${row.p2}%, up to ${row.p1} times.`,
          )
        },
        veteran,
      )
    },
  },

  boxer: {
    id: 140045,
    called: ['拳王棕熊', 'Champion Bear'],
    quality: 3,
    job: Job.warrior,
    gender: Gender.male,
    attack: 43,
    interval: 0.8,
    badge: Badge.boxer,
    traits: { [Attribute.aura]: KILLS_FOR_BELT },
    look: {
      head: 'bear',
      build: 'champion',
      weapon: 'champion',
      gesture: ['uppercut', 'hop'],
      habit: 'spar',
      colour: '#3b7fe8',
      skin: '#a8683a',
      boots: '#f4f4f8',
    },
    shot: shown(Thing.honey, Hit.punch),
    skills(k) {
      const jab = k.attack({ flySpeed: 1.5 })
      const hook = k.attack({
        flySpeed: 1.5,
        ...around(50, 2),
        ...dealing(1.3),
        animationIdBoom: Burst.quake,
      })
      const belt = k.form({ colour: '#ffd23e', cape: '#e2304c', hat: 'crown', halo: '#ffd23e' })
      const row = k.effect(EffectType.formAfterMerges, { p1: 3, p2: jab.id, p3: hook.id, p4: belt.id })
      const kills = k.effect(EffectType.damageRateAfterKills, { p1: KILLS_FOR_BELT, p2: 25 })
      k.passive(row, kills, k.effect(EffectType.mergedHeroChoice), k.effect(EffectType.mergeCount))
      k.tell(
        `合成后仍是拳王，历经${row.p1}次合成便夺冠，打出范围重拳。击杀${kills.p1}个怪物后伤害提高${kills.p2}%。`,
        `He stays himself when he is merged. After ${row.p1} merges he is the champion, and his punches hit several monsters. After ${kills.p1} kills he deals ${kills.p2}% more damage.`,
      )
      awakens(k, trade, comrades)
    },
  },

  monk: {
    id: 150004,
    called: ['唐三藏', 'Tang Monk'],
    quality: 5,
    job: Job.support,
    gender: Gender.male,
    attack: 30,
    interval: 1,
    badge: Badge.monk,
    traits: { [Attribute.own]: 40 },
    look: {
      head: 'monk',
      build: 'seated',
      mount: 'lotus',
      weapon: 'ringedStaff',
      gesture: ['tap', 'pray', 'hop', 'radiate'],
      colour: '#e2504c',
      skin: '#f0bb8a',
      boots: '#f5c13a',
      extras: ['nimbus'],
    },
    shot: shown(Thing.lotus, Hit.glitter, SoundId.chime),
    skills(k) {
      k.attack({ ...around(40, 2), ...light })
      const awake = k.form(
        { colour: '#ffd23e', cape: '#fff6d8', halo: '#ffe07a' },
        { effectType: GivenBy.tangMonk },
      )
      const might = k.buff(stronger(100))
      const kills = k.effect(EffectType.damageRateAfterKills, { p1: 81, p2: 30 })
      k.passive(
        kills,
        k.effect(EffectType.tangMonk, {
          p1: k.hero.id,
          p4: 1,
          structTower: times(1, Attribute.own),
          structIntVec: idsOf([awake, might]),
          effectID: Sign.blessing,
        }),
      )
      k.tell(
        `合成时其他唐三藏可能顿悟，攻击提高${valueIn(might)}%；场上尚无顿悟者时，必有一名顿悟。渡化${kills.p1}个怪物后伤害提高${kills.p2}%。`,
        `When he merges, other Tang Monks may awaken and gain ${valueIn(might)}% more attack; if none is awake yet, one surely does. After ${kills.p1} kills he deals ${kills.p2}% more damage.`,
      )
      awakens(k, comrades, () => {
        const sermon = k.buff(
          stronger(25, GivenBy.aura, { maxNum: aura.maxNum, atMost: 0.6, mark: Mark.might }),
        )
        k.radiate(sermon)
        k.tell(
          `相邻英雄的攻击提高${valueIn(sermon)}%，合计最多${100 * sermon.atMost!}%。`,
          `Heroes beside him gain ${valueIn(sermon)}% more attack. Several monks together give up to ${100 * sermon.atMost!}%.`,
        )
      })
    },
  },

  pill: {
    id: 150005,
    called: ['魔丸', 'Magic Pill'],
    quality: 5,
    job: Job.mage,
    gender: Gender.male,
    attack: 54,
    interval: 0.9,
    badge: Badge.spirits,
    look: {
      head: 'alien',
      build: 'robed',
      mount: 'saucer',
      weapon: 'pill',
      gesture: ['spin', 'rock'],
      manner: 'floating',
      colour: '#f4f4f8',
      skin: '#b9c4c9',
      boots: '#3fa9f5',
    },
    shot: shown(Thing.pill, Hit.rings, SoundId.zap),
    skills(k) {
      const mild = k.attack(light)
      const wild = k.attack({
        ...around(55, 3),
        ...fire,
        ...shown(Shot.fireball, Burst.flames, SoundId.sizzle),
      })
      const demon = k.form({
        head: 'imp',
        colour: '#e2304c',
        skin: '#a05cf0',
        weapon: 'trident',
        gesture: ['thrust', 'rock'],
        halo: '#ff3d34',
      })
      const row = k.effect(EffectType.magicPill, {
        p1: wild.id,
        p2: mild.id,
        structTower: fixed(40),
        structIntVec: [demon.id],
      })
      const spirits = k.effect(EffectType.magicPillSpirits, { p1: 100, structTower: fixed(0.4) })
      k.passive(
        row,
        spirits,
        k.effect(EffectType.magicPillKills, {
          p1: spirits.p1,
          structIntVec: [MonsterType.normal, MonsterType.elite, MonsterType.boss],
        }),
      )
      k.tell(
        `登场时有${row.structTower.paramAbs}%的几率魔化，攻击变为范围伤害。每个倒下的怪物使伤害提高${spirits.structTower.paramAbs}%，最多计${spirits.p1}个。`,
        `He has a ${row.structTower.paramAbs}% chance to arrive as a demon, whose fire hits several monsters at once. Each fallen monster raises his damage by ${spirits.structTower.paramAbs}%, up to ${spirits.p1} times.`,
      )
      awakens(
        k,
        () => {
          const calm = k.effect(EffectType.magicPillCalm, { p1: 2, structTower: fixed(20) })
          k.passive(calm)
          k.tell(
            `至少有${calm.p1}个魔丸未魔化时，伤害提高${calm.structTower.paramAbs}%。`,
            `While at least ${calm.p1} Magic Pills aren't demons, all of them deal ${calm.structTower.paramAbs}% more damage.`,
          )
        },
        () => {
          const fed = k.effect(EffectType.magicPillCompany, { p1: 4, structTower: fixed(12) })
          k.passive(fed)
          k.tell(
            `每个未魔化的魔丸使魔化者伤害提高${fed.structTower.paramAbs}%，最多计${fed.p1}个。`,
            `Demons deal ${fed.structTower.paramAbs}% more damage for each Magic Pill that isn't a demon, up to ${fed.p1} times.`,
          )
        },
      )
    },
  },

  hunter: {
    id: 140015,
    called: ['恶魔猎手', 'Demon Hunter'],
    quality: 4,
    job: Job.archer,
    gender: Gender.female,
    attack: 41,
    interval: 0.8,
    badge: Badge.demonHunter,
    look: {
      head: 'hunter',
      build: 'slim',
      weapon: 'crossbow',
      gesture: ['shoot', 'recoil', 'unfurl'],
      habit: 'lookout',
      colour: '#5a3f78',
      skin: '#f0c8a0',
      boots: '#33294a',
      cape: '#33294a',
      extras: ['windCape', 'wideBrim'],
    },
    shot: shown(Thing.feather, Hit.cross, SoundId.slash, SoundId.twang),
    skills(k) {
      const single = k.attack({ flySpeed: 1.6 })
      const storm = k.shot({
        flySpeed: 1.6,
        ...around(55, 2),
        ...dark,
        animationIdBoom: Burst.blast,
      })
      const row = k.effect(EffectType.extraByKills, {
        p1: 4,
        p2: 40,
        p3: 13,
        p4: k.hero.id,
        structTower: fixed(2, Attribute.attackPercent),
        structIntVec: [single.id],
        structIntVec_ext: [storm.id],
      })
      k.passive(row)
      k.tell(
        `每击杀${row.p1}个怪物，攻击加成提高${row.structTower.paramAbs}%，最多${row.p2}%。达到后，箭矢会爆炸。`,
        `Every ${row.p1} kills raise her attack bonus by ${row.structTower.paramAbs}%, up to ${row.p2}%. From then on, her arrows explode.`,
      )
      awakens(k, trade, veteran)
    },
  },

  drummer: {
    id: 140049,
    called: ['战鼓狸猫', 'War Drummer'],
    quality: 3,
    job: Job.support,
    gender: Gender.male,
    attack: 35,
    interval: 1,
    badge: Badge.morale,
    look: {
      head: 'raccoon',
      build: 'beast',
      mount: 'drum',
      weapon: 'drumsticks',
      gesture: ['drum', 'nod', 'rock'],
      habit: 'swing',
      colour: '#e2504c',
      skin: '#9a93a8',
      boots: '#33294a',
      tail: 'ringed',
    },
    shot: shown(Thing.note, Hit.rings, SoundId.thud),
    skills(k) {
      const spirit = k.effect(EffectType.damageRateByMorale, { p1: 5, structTower: fixed(8) })
      const tap = k.attack({}, spirit)
      const roll = k.attack({ ...around(60, 3), animationIdBoom: Burst.quake }, spirit)
      const leader = k.form(
        { colour: '#ffd23e', cape: '#e2304c', halo: '#ff9a1f' },
        { effectType: GivenBy.moraleForm },
      )
      const row = k.effect(EffectType.moraleForm, {
        p1: 15,
        p2: tap.id,
        p3: roll.id,
        structIntVec: [leader.id],
      })
      k.passive(row)
      k.tell(
        `己方星级之和即士气。每${spirit.p1}点使伤害提高${spirit.structTower.paramAbs}%，每${row.p1}点让一名鼓手改为范围攻击。`,
        `Every ${spirit.p1} stars on your board raise his damage by ${spirit.structTower.paramAbs}%. For every ${row.p1} stars, one more drummer hits several monsters at once.`,
      )
      awakens(k, kinship, () => {
        const [soft, loud] = [0.4, 0.8].map(share =>
          k.shot({ isAction: false, cdTime: fixed(4000), ...dealing(share) }),
        )
        const beat = k.effect(EffectType.buffAfterMerges, {
          p1: 20,
          structIntVec: [soft.id],
          structIntVec_ext: [loud.id],
        })
        k.passive(beat)
        k.tell(
          `合成时，在场英雄学会每${periodOf(soft)}秒追加${shareOf(soft)}%的一击；己方第${beat.p1}次合成起为${shareOf(loud)}%。`,
          `When he is merged, all heroes on the board learn an extra hit for ${shareOf(soft)}% damage every ${periodOf(soft)} s. From your ${beat.p1}th merge on, it deals ${shareOf(loud)}%.`,
        )
      })
    },
  },
})
