import { BuffType, GivenBy } from '../../src/modules/battle/base/buff/buffTypes'
import { EffectType } from '../../src/modules/battle/base/skilleffect/effectTypes'
import { Hit, Shot } from '../films'
import { Job } from '../heroes'
import { fixed, ofAttack } from '../roster/phrases'
import { heroes } from '../skeletons/heroes'
import { monsters } from '../skeletons/monsters'
import { GearBuff as Buff, gearBuffs } from './buffs'
import { Sign, type Worn } from './entry'

const NET = 817511

const focusing = { type: EffectType.equipBuffPerAttack, structIntVec: [Buff.focus] }
const ofFocus = { p1: gearBuffs.focus.type, p2: GivenBy.focus }

// biome-ignore format: an entry in two lines
export const equipment = {
  anvil: { id: 817501, drawing: 'hammer-and-wrench',
    effects: [{ type: EffectType.equipLevelUpAtMerge, p1: 1, p2: 1, effectID: Sign.levelUp }], job: Job.support },
  drum: { id: 817502, drawing: 'drum',
    effects: [{ type: EffectType.equipBuffAtMerge, p1: 80, p2: 3, structIntVec: [Buff.drummed] }] },
  egg: { id: 817503, drawing: 'hatching-chick', job: Job.archer,
    effects: [{ type: EffectType.equipSummonsAtMerge, p1: 1, p2: 1, effectID: Sign.born }] },
  torch: { id: 817504, drawing: 'candle',
    effects: [{ type: EffectType.equipBuffMonsterAtMerge, p1: 3, structIntVec: [Buff.burn] }] },
  banner: { id: 817505, drawing: 'triangular-flag', onlyInRoguelike: true,
    effects: [{ type: EffectType.equipBuffAllAtMerge, p1: 1, structIntVec: [Buff.growth] }] },
  trophy: { id: 817506, drawing: 'bone', onlyInRoguelike: true,
    effects: [{ type: EffectType.equipBuffAtKill, p1: 25, structIntVec: [Buff.proud] }] },
  blindfold: { id: 817507, drawing: 'sunglasses', job: Job.archer,
    effects: [{ type: EffectType.equipBuffTarget, structIntVec: [Buff.exposed] }] },
  lens: { id: 817508, drawing: 'magnifying-glass-tilted-left', job: Job.warrior,
    effects: [focusing, { type: EffectType.equipBuffAtBuffCount, ...ofFocus, p3: 5, structIntVec: [Buff.haste] }] },
  shell: { id: 817509, drawing: 'spiral-shell', job: Job.mage,
    effects: [focusing, { type: EffectType.equipTwinBuff, ...ofFocus, p3: Buff.echo }] },
  purse: { id: 817510, drawing: 'money-bag', onlyInRoguelike: true,
    effects: [{ type: EffectType.equipBuffByEnergy, p1: 100, p2: Buff.hoard, p3: 6 }] },
  net: { id: NET, drawing: 'spider-web',
    effects: [{ type: EffectType.buffFrontMonsterAtMerge, p1: Buff.stun, structIntVec: [2] }] },
  gong: { id: 817512, drawing: 'megaphone',
    effects: [{ type: EffectType.buffAllMonstersAtMerge, p1: Buff.exposed }] },
  mallet: { id: 817513, drawing: 'hammer', job: Job.warrior,
    effects: [{ type: EffectType.freeze, p1: Buff.daze, structTower: fixed(15) }] },
  whip: { id: 817514, drawing: 'stopwatch', job: Job.support,
    effects: [{ type: EffectType.monsterSpeed }] },
  bait: { id: 817515, drawing: 'fishing-pole', unrivalled: NET,
    effects: [{ type: EffectType.sendsMonsterAtMerge, p1: 500, removeSourceRetain: true, structIntVec: [monsters.imp.id, monsters.imp.id] }] },
  tally: { id: 817516, drawing: 'abacus', job: Job.archer, attr: ofAttack(0.15),
    effects: [{ type: EffectType.markersByKills, p1: gearBuffs.tallied.maxNum }, { type: EffectType.markers, p1: Buff.tallied }] },
  icicle: { id: 817517, drawing: 'ice', job: Job.mage,
    skill: { attackType: 1, skillReleaseType: 1, isBullet: true, isWaitMonster: true, typeFindEnemy: 1, cdTime: fixed(6000), cdTimeMax: 150, skillDamage: ofAttack(0.5), typeSkillMove: 2, flySpeed: 1.4, flyDuration: 300, targetType: 3, isRotation: true, animationIdFly: Shot.icicle, animationIdBoom: Hit.frost, buffsInitHurt: [{ id: Buff.chill, receiverType: 2 }] },
    effects: [{ type: EffectType.buffOnBuffedMonster, p1: BuffType.monsterSpeed, structIntVec: [Buff.chill], structTower: fixed(30), p2: Buff.daze, p4: 20 }, { type: EffectType.damageRateByFrozen, p2: 1 }] },
  thread: { id: 817518, drawing: 'thread', onlyInRoguelike: true, job: Job.support,
    effects: [{ type: EffectType.equipMergesAnyLevel }] },
  luckyCoin: { id: 817519, drawing: 'ancient-coin', onlyInRoguelike: true,
    effects: [{ type: EffectType.equipKillEnergy, p2: 20 }] },
  medal: { id: 817520, drawing: 'sports-medal', onlyInRoguelike: true,
    effects: [{ type: EffectType.equipTrophies, p2: 30 }] },
} satisfies Record<string, Worn>

/** What a whole set of equipment grants. */
// biome-ignore format: an entry in two lines
export const suits = {
  royal: { id: 817601, drawing: 'crown',
    effects: [{ type: EffectType.equipCrown, p1: Buff.crowned }] },
  merchant: { id: 817602, drawing: 'balance-scale',
    effects: [{ type: EffectType.equipEnergyAtRecycling, p2: 40 }] },
  phoenix: { id: 817603, drawing: 'feather', attr: ofAttack(0.08),
    effects: [{ type: EffectType.equipKeepsLevel }] },
  pharaoh: { id: 817604, drawing: 'scorpion',
    effects: [{ type: EffectType.anubisMoreCounted, p1: 2 }] },
  mirror: { id: 817605, drawing: 'mirror', hero: heroes.twin.id,
    effects: [{ type: EffectType.equipAtSameLevel, structIntVec: [Buff.blessed] }] },
} satisfies Record<string, Worn>
