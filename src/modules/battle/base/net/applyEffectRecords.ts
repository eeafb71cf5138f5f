/*
 * Carries out on this client what records from the other client report. A record's type is looked
 * up in EffectRecord, and the name found leads either to BY_NUMBERS, whose handlers take the
 * record's integers as positional parameters, or to BY_RECORD, whose handlers read the whole
 * record. Where a record names a side, towerAt, withCamp or onSquare usually turn it into a camp
 * and drop what isn't meant for that board. The results land in the shared controls and player
 * objects, so records take effect in the order they arrive. What belongs to single modes goes on
 * to effectRecordHooks.
 */
import type { PTCL_T_Notice_Other_Effect_Struct } from '@/modules/protocol/fight'
import { all } from '@/modules/utils/shapes'
import { fromTables } from '@/staticdata/fromTables'
import { CSVSkillEffectTableData } from '@/staticdata/skills'
import { LogUtils } from '@/utils/LogUtils'
import { campOfSide } from '../actions/acting'
import { noteRaceKill } from '../actions/reportKill'
import { PveBuffControl } from '../buff/PveBuffControl'
import { PvePositionBuffControl } from '../buff/PvePositionBuffControl'
import { Camp, SpReason } from '../kinds'
import { MonsterType } from '../monster/monsterKinds'
import { PveRollerControl } from '../pathunit/controls'
import { PvePlayerSkillControl } from '../playerskill/PvePlayerSkillControl'
import { showOnBadge } from '../showOnBadge'
import type { EffectNumbers } from '../skilleffect/effectRecords'
import { EffectRecord } from '../skilleffect/effectRecordTypes'
import { EffectType } from '../skilleffect/effectTypes'
import { hexSquare } from '../skilleffect/pieces'
import { has, run } from '../tower/asking'
import type { BOTower } from '../tower/BOTower'
import { restoreVOTower } from '../tower/building'
import { SQUARES } from '../tower/grid'
import { PveTowerControl } from '../tower/PveTowerControl'
import { PveTowerShieldUtils } from '../utils/PveTowerShieldUtils'
import type { VOBattlePlayer } from '../vos/VOBattlePlayer'
import { VOPveControl } from '../vos/VOPveControl'
import { effectRecordHooks as hooks } from './effectRecordHooks'

// What the other client's effects have done. A record that is too short, or names what doesn't exist, does nothing. Only a
// rival's reach the own board, by buffs of squares and by the hex: a stranger could lame their partner's heroes.

type Told = PTCL_T_Notice_Other_Effect_Struct
type Name = keyof typeof EffectRecord

const playerSkills = () => PvePlayerSkillControl.getInstance()
const playerOf = (camp: number): VOBattlePlayer => VOPveControl.getInstance().getPlayerInfoByCamp(camp)

/**
 * Finds a piece on the other player's board only. A side that means the own camp gives undefined
 * just as an empty square does, so callers treat both alike and do nothing.
 */
function towerAt(square: number, side: number): BOTower | undefined {
  const camp = campOfSide(side)
  if (camp !== Camp.other) return undefined
  return PveTowerControl.getInstance().getTowerByPositionAndCamp(camp, square)
}

/**
 * Calls `use` with Camp.other or not at all. A record about the own side is dropped without an
 * error, and `apply` still counts it as understood.
 */
function withCamp(side: number, use: (camp: number) => void): void {
  const camp = campOfSide(side)
  if (camp === Camp.other) use(camp)
}

/** Only of what the other player lays: a rival would lift the own player's buffs. */
function onSquare(square: number, side: number, layingSide: number, use: (camp: number) => void): void {
  const camp = campOfSide(side)
  // The other player's board is open in every mode, the own one only in battle mod, and a side
  // without a camp never.
  const isOpen = !!camp && (camp === Camp.other || VOPveControl.getInstance().isBattleMod())
  const isTheirs = campOfSide(layingSide) === Camp.other
  // Squares count from 1 up to and including SQUARES, so 0 is dropped.
  if (isOpen && isTheirs && square >= 1 && square <= SQUARES) use(camp)
}

/** The buffs of all hexes that there are: no others come with one. */
const hexBuffs = fromTables(() =>
  all(CSVSkillEffectTableData).flatMap(({ type, structIntVec }) =>
    type === EffectType.hexesRival ? structIntVec : [],
  ),
)

/** Each takes as many parameters as its record must carry numbers. */
const BY_NUMBERS: { [Key in keyof EffectNumbers]: (...numbers: EffectNumbers[Key]) => void } = {
  summonCount(square, side, left) {
    const tower = towerAt(square, side)
    if (tower) tower.voRole.m_summonNum = left
  },
  // Sets the total instead of adding to it. `applyMerge` raises the same field by one per merge,
  // so this record brings it to the sender's number, and applying it twice changes nothing more.
  mergeCount(heroId, count) {
    const hero = playerOf(Camp.other).getBattleHeroByID(heroId)
    if (hero) hero.passiveMixNum = count
  },
  // Of a piece on the own board, this client knows best when its shield has blocked.
  cooldownCleared: (square, side, skillId) => towerAt(square, side)?.clearCDTime(skillId),
  jokerCount: (side, count) =>
    withCamp(side, camp => {
      playerOf(camp).releaseNum = count
      showOnBadgeOf(camp, EffectType.joker, count)
    }),
  loveCount(count) {
    playerOf(Camp.other).loveNum = count
    showOnBadgeOf(Camp.other, EffectType.loveAtMerge, count)
  },
  summonsForSkill(count) {
    playerOf(Camp.other).summonNum = count
  },
  trainerRises(count) {
    playerOf(Camp.other).trainerUpTowerNum = count
  },
  giftWave(wave) {
    playerOf(Camp.other).giftWave = wave
  },
  // The ingots are stored even when no piece of the hero stands on the board; only the roller
  // needs one. It starts from the piece with the lowest merge level: of levels 3, 1 and 2, the
  // second. `toSorted` works on a copy, so the control's array keeps its order, and of equal
  // levels the first in that array is taken.
  ingotRoller: (side, ingots, heroId, rollerId) =>
    withCamp(side, camp => {
      playerOf(camp).ingotNum = ingots
      const towers = PveTowerControl.getInstance().getTowerArrayByIDAndCamp(camp, heroId)
      const [lowest] = towers.toSorted((a, b) => a.voRole.mixData.level - b.voRole.mixData.level)
      if (lowest) PveRollerControl.getInstance().send(lowest.voRole, rollerId)
    }),
  playerSkill: (side, cooldown) => withCamp(side, camp => playerSkills().releaseSkill(camp, cooldown)),
  // The sender's own energy arrives in a message of its own.
  playerSkillEnergy: (_kind, _amount, buffId, spAttack) =>
    playerSkills().charge(Camp.other, spAttack, buffId),
  playerSkillUses: (side, added) => withCamp(side, camp => playerSkills().addUses(camp, added)),
  stolenEnergy(amount) {
    // Partners don't rob each other.
    if (!VOPveControl.getInstance().isBattleMod()) return
    // Takes no more than there is: of 50 asked with 30 left, 30 go. With nothing left, no change
    // is booked at all.
    const taken = Math.min(amount, playerOf(Camp.own).sp)
    if (taken) VOPveControl.getInstance().addPlayerSP(-taken, Camp.own, SpReason.stolen)
  },
  // Camp.other at the end is the laying camp that `onSquare` has already checked.
  // `squareBuffLifted` passes the same one, so both speak of the same layer.
  squareBuffLaid: (square, side, buffId, layingSide) =>
    onSquare(square, side, layingSide, camp =>
      PvePositionBuffControl.getInstance().addPositionBuff(camp, square, buffId, undefined, Camp.other),
    ),
  squareBuffLifted: (square, side, buffId, layingSide) =>
    onSquare(square, side, layingSide, camp =>
      PvePositionBuffControl.getInstance().removePositionBuff(camp, square, buffId, Camp.other),
    ),
  autoLevelUp: (side, isOn) =>
    withCamp(side, camp => {
      playerOf(camp).autoLevelUpFlag = isOn
    }),
  duelExperience: total => hooks.setDuelExperience(total),
  mythicSkill: (side, index) => withCamp(side, camp => hooks.releaseMythicSkill(camp, index)),
  mythicChoice: (side, index) => withCamp(side, camp => hooks.chooseMythicSkill(camp, index)),
  sceneSkill: (id, releaseTime) => hooks.releaseSceneSkill(id, releaseTime),
  mythicArrival: side => withCamp(side, () => hooks.deductMythicTime()),
  // Goes past `withCamp` because kills of either camp count here, though only in a race and only
  // for a known monster type.
  raceKill(side, monsterType, gid) {
    const isKnown = Object.values<number>(MonsterType).includes(monsterType)
    const camp = campOfSide(side)
    if (isKnown && camp && VOPveControl.getInstance().isRace()) noteRaceKill(camp, monsterType, gid)
  },
  mythicKills: (side, kills) => withCamp(side, camp => hooks.setMythicKills(camp, kills)),
  // The kill count goes to the player before the hook runs, since the hook isn't given it.
  mythicBoss(taskIndex, taskState, kills, bossId) {
    playerOf(Camp.other).mythicKillNum = kills
    hooks.summonMythicBoss(taskIndex, taskState, bossId)
  },
}

/**
 * `apply` picks this table by listing its keys by name, so a new handler here needs its name there
 * too.
 */
const BY_RECORD: Record<Exclude<Name, keyof EffectNumbers>, (told: Told) => void> = {
  buffs({ paramIntVec: [square, side], buffVec, towerData }) {
    const tower = towerAt(square, side)
    // The giver is restored from the record's own data if that names a valid side. Otherwise the
    // piece that receives the buffs also stands as their source, as in `applyExtra`.
    const giver = tower && campOfSide(towerData.roleIdentity) ? restoreVOTower(towerData) : undefined
    // A player skill is no piece, so its buffs name none.
    const source = giver ?? tower?.voRole
    for (const id of buffVec) PveBuffControl.getInstance().addBuff(id, tower, source, source)
  },
  // Only onto the own board: whoever plays the other one sees to that.
  hex({ paramIntVec: [square, side], buffVec, towerData }) {
    const isRivals = campOfSide(side) === Camp.own && VOPveControl.getInstance().isBattleMod()
    const hexer = isRivals ? restoreVOTower(towerData) : undefined
    // A single id that no hex brings rejects the whole record, not just that buff.
    if (hexer && buffVec.every(id => hexBuffs().includes(id))) hexSquare(Camp.own, square, buffVec, hexer)
  },
  // Its numbers travel in `buffVec`, in the order square, effect type, side.
  shieldUsed: ({ buffVec: [square, effectType, side] }) =>
    PveTowerShieldUtils.removeShieldSync(towerAt(square, side)?.voRole, effectType),
  swap({ buffVec: [from, to] }) {
    // Both squares lie on the other player's board, so their own `homeaway` serves as the side. An
    // empty square, or the same one twice, ends the swap.
    const [dragged, other] = [from, to].map(square => towerAt(square, playerOf(Camp.other).homeaway)?.voRole)
    if (!dragged || !other || dragged === other) return
    PveTowerControl.getInstance().swapTower(dragged, other)
    // Asked after the swap, when both pieces have changed places. One piece with the effect is
    // enough for both to be asked.
    if (has(dragged, EffectType.gourdBuff) || has(other, EffectType.gourdBuff))
      for (const tower of [dragged, other]) run(tower, [EffectType.gourdBuff])
  },
}

/** What a hero has counted stands on the badge in the deck again after a reload. */
function showOnBadgeOf(camp: number, type: number, value: number): void {
  // Without such a hero in the deck only the badge is left out; the callers have stored the count
  // before.
  const hero = playerOf(camp).getBattleHeroBySkillEffect(type)
  if (hero) showOnBadge(camp, hero.heroID, value)
}

/**
 * A record that isn't understood is logged, and those after it are still applied.
 */
export function applyEffectRecords(records: readonly Told[]): void {
  for (const told of records) if (!apply(told)) LogUtils.error('An effect record is not understood:', told)
}

/**
 * True means that the record could be read, not that it changed anything: a handler may still find
 * no piece or the wrong camp.
 */
function apply(told: Told): boolean {
  const name = (Object.keys(EffectRecord) as Name[]).find(each => EffectRecord[each] === told.type)
  const numbers = told.paramIntVec
  // Checked before either table is used, so handlers that take `paramIntVec` can rely on numbers
  // of 0 or more.
  if (!name || numbers.some(number => number < 0)) return false
  if (name === 'buffs' || name === 'hex' || name === 'shieldUsed' || name === 'swap') BY_RECORD[name](told)
  else {
    const take: (...numbers: any[]) => void = BY_NUMBERS[name]
    // `length` counts the declared parameters: `summonCount` has three, so two numbers are
    // refused, while a fourth would be ignored. Unused parameters such as `_kind` must therefore
    // stay, and a default value or rest parameter would lower the count and let short records
    // through.
    if (numbers.length < take.length) return false
    take(...numbers)
  }
  return true
}
