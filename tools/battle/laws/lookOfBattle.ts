/*
 * Turns the running battle into one plain record, so that two battles, such as one before and one
 * after a reload, can be compared piece by piece. lookOfBattle asks the controls for phase, wave,
 * monsters and traps, and campLook for each side, which in turn calls pieceLook for the board.
 * figuresOf copies numbers and switches straight from the records, so a new field of that kind
 * joins the comparison unless PASSING or TALLIES names it. Lists whose order means nothing become
 * sorted text. All of it is read from the controls' single instances, so it must be called while
 * the battle in question is the current one.
 */
import type { IPveBuffable } from '../../../src/modules/battle/base/buff/IPveBuffable'
import { PveBuffControl } from '../../../src/modules/battle/base/buff/PveBuffControl'
import { PvePositionBuffControl } from '../../../src/modules/battle/base/buff/PvePositionBuffControl'
import { CAMPS, TowerState } from '../../../src/modules/battle/base/kinds'
import { PveMonsterControl } from '../../../src/modules/battle/base/monster/PveMonsterControl'
import { PveMythicPlusSkillControl } from '../../../src/modules/battle/base/mythicPlusSkill/PveMythicPlusSkillControl'
import { PveWaveControl } from '../../../src/modules/battle/base/PveWaveControl'
import { PveTrapControl } from '../../../src/modules/battle/base/pathunit/controls'
import { PvePlayerSkillDuelControl } from '../../../src/modules/battle/base/playerSkillDuel/PvePlayerSkillDuelControl'
import { PvePlayerSkillControl } from '../../../src/modules/battle/base/playerskill/PvePlayerSkillControl'
import { EffectType } from '../../../src/modules/battle/base/skilleffect/effectTypes'
import { PveStateControl } from '../../../src/modules/battle/base/state/PveStateControl'
import { has } from '../../../src/modules/battle/base/tower/asking'
import type { BOTower } from '../../../src/modules/battle/base/tower/BOTower'
import { PveTowerControl } from '../../../src/modules/battle/base/tower/PveTowerControl'
import { PveTrainerControl } from '../../../src/modules/battle/base/trainer/PveTrainerControl'
import type { AbsPositionMarker } from '../../../src/modules/battle/base/vos/AbsPositionMarker'
import { isTower } from '../../../src/modules/battle/base/vos/roleKinds'
import { VOPveControl } from '../../../src/modules/battle/base/vos/VOPveControl'
import type { VORole } from '../../../src/modules/battle/base/vos/VORole'
import { PveDuelMatchLevelControl } from '../../../src/modules/battle/battle_duel/PveDuelMatchLevelControl'
import { VOMythicPlusTaskControl } from '../../../src/modules/battle/battle_mythic_plus/vos/VOMythicPlusTaskControl'

/** Attributes that are read from a piece; the others are made of these. */
const ATTRIBUTES = [1, 2, 3, 4, 5, 6, 7, 8]

/** Which unit it is, where it looks, and what it aims at: all that begins anew with a reload. */
const PASSING = [
  'gid',
  'originalGid',
  'angle',
  'rotation',
  'm_animationId',
  'isInvalidAnimationId',
  'm_hurtTargetGid',
  'struckSide',
  'm_hitEffects',
  'isHurtShowHp',
  'isStatic',
  'trapNum',
  'm_isInvalidSkillEnergy',
  'isKeepAngle',
  'zOrderFix',
]
/** What nobody reads but whoever looks for a fault. */
const TALLIES = ['m_damage', 'm__skillEnergy', 'm_heroUpLevel']

/** All numbers and switches that a record holds itself, and where it stands. */
const figuresOf = (record: object): Record<string, number | boolean> =>
  Object.fromEntries(
    Object.entries({ ...record, ...(record as Partial<VORole>).spot }).filter(
      ([name, value]) =>
        ![...PASSING, ...TALLIES].includes(name) && (typeof value === 'number' || typeof value === 'boolean'),
    ),
  )

/**
 * The ids are sorted as numbers and repeats are kept, so a holder with buffs 12, 3 and 3 gives "3
 * 3 12", and losing one of a pair shows as a difference. The sorting works on the new list that
 * map makes, not on the control's own.
 */
const buffsOf = (holder: IPveBuffable | undefined): string =>
  PveBuffControl.getInstance()
    .getAllBuffByTarget(holder)
    .map(({ buffId }) => buffId)
    .sort((a, b) => a - b)
    .join(' ')

/** Only what a piece has given, and what stays, outlasts a reload. */
const lastingBuffsOf = (monster: IPveBuffable): string =>
  PveBuffControl.getInstance()
    .getAllBuffByTarget(monster)
    .filter(({ source, csvPveBuffData: row }) => isTower(source) || !row.workCount)
    .map(({ buffId }) => buffId)
    .sort((a, b) => a - b)
    .join(' ')

/**
 * Sorted as text, so "10:1" comes before "3:1". That does no harm, since the order need only be
 * the same for the same set of squares. The player's own list keeps its order.
 */
const squaresOf = (markers: readonly AbsPositionMarker[]): string =>
  markers
    .map(({ position, boneID }) => `${position}:${boneID}`)
    .sort()
    .join(' ')

/**
 * Skills are keyed by their id and attributes by their type, so a difference can be told by name,
 * and the order of the clocks does not matter. Attributes are asked of the piece one by one, while
 * figures takes what lies in its fields.
 */
function pieceLook(tower: BOTower) {
  const piece = tower.voRole
  // Time passed is cut to a whole number, so 812.4 and 812.9 count as the same, while cd is
  // compared exactly. For a piece with the snipe effect isOn is true whatever its clock says,
  // because the clock may be off while it aims.
  return {
    hero: piece.heroID,
    mixLevel: piece.mixData.level,
    level: piece.levelUpData.level,
    isLocked: tower.stateType === TowerState.locked,
    skills: Object.fromEntries(
      tower.getskillRefresher().map(clock => [
        clock.getSkillData().id,
        {
          // A sniper takes aim anew.
          isOn: clock.enable || has(piece, EffectType.snipe),
          passed: Math.trunc(clock.keptCD),
          cd: clock.cd,
        },
      ]),
    ),
    buffs: buffsOf(tower),
    attributes: Object.fromEntries(ATTRIBUTES.map(type => [type, piece.getCurrentAttributeByType(type)])),
    figures: figuresOf(piece),
  }
}

/**
 * The skills and the trainer may be missing. Then the empty value itself goes into the look, so a
 * trainer that is there on one side of the comparison and gone on the other is still noticed.
 */
function campLook(camp: number) {
  // Unlike the skills and the trainer, the player is used without a check, so this works only for
  // a camp that has one.
  const player = VOPveControl.getInstance().getPlayerInfoByCamp(camp)
  const skill = PvePlayerSkillControl.getInstance().getBOPlayerSkillByCamp(camp)
  const mythicSkill = PveMythicPlusSkillControl.getInstance().getBOPlayerSkillByCamp(camp)
  const trainer = PveTrainerControl.getInstance().getTrainerByCamp(camp)
  const towers = PveTowerControl.getInstance().getTowerArrayByCamp(camp)
  // In heroes, damageTotal stands after the spread and so replaces the exact figure: 10.7 becomes
  // 10. In squareBuffs a square is named with the first buff of its vector, so a vector must not
  // be empty. The boss states stay in the order of the tasks, so there a change of order counts as
  // a difference.
  return {
    figures: figuresOf(player),
    heroes: Object.fromEntries(
      player.m_heroList.map(hero => [
        hero.heroID,
        { ...figuresOf(hero), damageTotal: Math.floor(hero.damageTotal) },
      ]),
    ),
    board: Object.fromEntries(towers.map(tower => [tower.voRole.m_voTowerPosition.index, pieceLook(tower)])),
    marks: {
      berserkers: squaresOf(player.m_heroBerserkerPositionList),
      vampires: squaresOf(player.m_heroVampirerPositionList),
      lichKings: squaresOf(player.m_heroLichKingPositionList),
      kings: squaresOf(player.m_heroKingsPositionList),
      meteors: squaresOf(player.m_heroMeteorList),
      gourds: squaresOf(player.m_heroGourdList),
      rune: player.runePos ? squaresOf([player.runePos]) : '',
    },
    squareBuffs: PvePositionBuffControl.getInstance()
      .getReconnectData()
      .filter(({ roleIdentity }) => roleIdentity === player.homeaway)
      .map(({ posIndex, buffVector }) => `${posIndex}:${buffVector[0].buffID}`)
      .sort()
      .join(' '),
    playerSkill: skill && { ...figuresOf(skill.voRole), buffs: buffsOf(skill) },
    mythicSkill: mythicSkill && figuresOf(mythicSkill.voRole),
    mythicBosses: VOMythicPlusTaskControl.getInstance()
      .tasksOf(camp)
      .map(({ taskState }) => taskState),
    trainer: trainer && {
      clocks: trainer.getSkillRefresher().map(clock => [clock.getSkillCurrentCDValue(), clock.times]),
      buffs: buffsOf(trainer),
    },
  }
}

/**
 * PASSING keeps the gid out of the figures, but here it is the key. A monster must therefore have
 * the same gid in both looks, or it counts as one lost and another one gained.
 */
function monsterLooks() {
  // Monsters without hp are left out, even if the control still lists them. Buffs go through
  // lastingBuffsOf and not buffsOf, since those with a workCount that no tower has given are not
  // expected to come back.
  const monsters = PveMonsterControl.getInstance().getMonsterVectorByType()
  return Object.fromEntries(
    monsters
      .filter(({ voRole }) => voRole.hp > 0)
      .map(monster => [monster.voRole.gid, { ...figuresOf(monster.voRole), buffs: lastingBuffsOf(monster) }]),
  )
}

/** The spirit of a duel match. */
function spiritLook() {
  // Where there is no spirit, the empty value is returned and level and experience are left out
  // with it.
  const spirit = PvePlayerSkillDuelControl.getInstance().boPlayerSkillDuel
  const { curLevel, curExp } = PveDuelMatchLevelControl.getInstance()
  return spirit && { curLevel, curExp, buffs: buffsOf(spirit) }
}

/**
 * Traps have no key to be matched by, so their place in the sorted list has to do. Rounding comes
 * before sorting: 0.1 and its 32-bit form 0.10000000149 become equal, and the trap's id decides,
 * then the time left. Unrounded, the tiny difference would decide, and two equal sets could be
 * listed in different orders.
 */
const trapLooks = () =>
  PveTrapControl.getInstance()
    .list.filter(trap => !trap.isRemove)
    .map(({ voRole }) => ({
      trap: voRole.csvTrapData.id,
      side: voRole.homeaway,
      // As exact as messages carry it: two that lie on one spot would change their order.
      distance: Math.fround(voRole.curDistance),
      timeLeft: voRole.lifeTime,
    }))
    .sort((a, b) => a.side - b.side || a.distance - b.distance || a.trap - b.trap || a.timeLeft - b.timeLeft)

/** A battle as players know it: what they see, and what their next taps will do. */
export function lookOfBattle() {
  // The time left is taken unrounded, so two looks agree only if both are taken at the same moment
  // of the battle.
  const waves = PveWaveControl.getInstance()
  return {
    phase: PveStateControl.getInstance().getState(),
    timeLeft: PveStateControl.getInstance().timeLeft,
    wave: waves.getWave(),
    boss: waves.getCurrentBattleBossID(),
    camps: Object.fromEntries(CAMPS.map(camp => [camp, campLook(camp)])),
    monsters: monsterLooks(),
    spirit: spiritLook(),
    traps: trapLooks(),
  }
}

/**
 * Derived from the function, so that a part added to the look is in the type at once.
 */
export type BattleLook = ReturnType<typeof lookOfBattle>
