import { CSVPveBuffData } from '@/staticdata/skills'
import { BuffType } from '../buff/buffTypes'
import { PveBuffControl } from '../buff/PveBuffControl'
import { PvePositionBuffControl } from '../buff/PvePositionBuffControl'
import { BattleState, TowerState } from '../kinds'
import { PveStateControl } from '../state/PveStateControl'
import { has } from '../tower/asking'
import type { BOTower } from '../tower/BOTower'
import { AuraType } from '../tower/grid'
import { PveTowerControl } from '../tower/PveTowerControl'
import { VOPveControl } from '../vos/VOPveControl'
import type { VOTower } from '../vos/VOTower'
import { squareOfPiece } from './pieces'

// What heroes' effects ask of the board, and do to its pieces: here these are units (BO), in pieces.ts their records (VO).

type Pieces = readonly BOTower[]

export const battle = (): VOPveControl => VOPveControl.getInstance()
export const buffs = (): PveBuffControl => PveBuffControl.getInstance()
/** Between two waves, too, a piece that was in the hand may still be put down. */
export const isBoardOpen = (): boolean => {
  const states = PveStateControl.getInstance()
  return states.isPlay() || states.getState() === BattleState.waveEnd
}

/** Nothing for a copy, or once it has left. */
export const unitOf = (tower: VOTower): BOTower | undefined =>
  PveTowerControl.getInstance().getTowerByGid(tower.gid)
export const unitOn = (camp: number, square: number): BOTower | undefined =>
  PveTowerControl.getInstance().getTowerByPositionAndCamp(camp, square)
export const unitsOf = (camp: number): Pieces => PveTowerControl.getInstance().getTowerArrayByCamp(camp)
export const allUnits = (): Pieces => PveTowerControl.getInstance().getTowerDic().list
export const neighboursOf = (tower: VOTower, auraType: number): Pieces =>
  PveTowerControl.getInstance().getTowersByAuraType(auraType, tower)
export const carriersOf = (type: number, pieces: Pieces): Pieces =>
  pieces.filter(piece => has(piece.voRole, type))

/** The pieces of the tower's hero in its camp, itself too. */
export const kinOf = (tower: VOTower): Pieces =>
  PveTowerControl.getInstance().getTowerArrayByIDAndCamp(tower.campId, tower.heroID)

/** Makes no list, because hits ask it. */
export function sumOverKin(tower: VOTower, worth: (piece: BOTower) => number | boolean): number {
  const pieces = unitsOf(tower.campId)
  let sum = 0
  for (let i = 0; i < pieces.length; i++)
    if (pieces[i].voRole.heroID === tower.heroID) sum += Number(worth(pieces[i]))
  return sum
}

export const levelOf = (piece: BOTower): number => piece.voRole.mixData.level
export const sumOfLevels = (pieces: Pieces): number => pieces.reduce((sum, piece) => sum + levelOf(piece), 0)

/** A half goes up; 1 for no pieces. */
export const meanLevel = (pieces: Pieces): number =>
  Math.round((sumOfLevels(pieces) || 1) / (pieces.length || 1))

/** The buff type of a general who reads his book. */
const BOOK = 1213

export const bears = (piece: BOTower | undefined, buffType: number): boolean =>
  !!buffs().checkRoleBuff(buffType, piece)
export const isTransformed = (piece: BOTower | undefined): boolean => bears(piece, BuffType.shapeshift)
export const isPlain = (piece: BOTower): boolean => !isTransformed(piece)
export const isReading = (piece: BOTower | undefined): boolean => bears(piece, BOOK)
export const isFighting = (piece: BOTower): boolean => !isReading(piece)

export const standsOnBuff = (tower: VOTower, positionBuffId: number): boolean =>
  PvePositionBuffControl.getInstance().isExistPositionBuff(tower.campId, squareOfPiece(tower), positionBuffId)
    .length > 0

/** An id of 0, or one from beyond the end of a list, gives nothing. */
export function give(
  piece: BOTower | undefined,
  buffIds: readonly (number | undefined)[],
  source = piece?.voRole,
): void {
  for (const id of buffIds) if (id) buffs().addBuff(id, piece, piece?.voRole, source)
}

/** Takes off what lies on the piece, whoever gave it. */
export function strip(piece: BOTower | undefined, ...effectTypes: number[]): void {
  for (const type of effectTypes) buffs().removeAllBuffFormEffectType(piece, type)
}

/** Takes back what the piece gave of these buffs' effect types. */
export function withdraw(piece: BOTower | undefined, buffIds: readonly number[]): void {
  for (const id of buffIds) {
    const row = CSVPveBuffData.getData(id)
    if (row) buffs().removeBuffEffect(piece, row.effectType)
  }
}

export function switchSkills(
  piece: BOTower | undefined,
  on: readonly number[],
  off: readonly number[],
): void {
  for (const id of off) piece?.setSkillEnable(id, false)
  for (const id of on) piece?.setSkillEnable(id, true)
}

/** It gets the buffs of its new form, and steps onto its square anew. */
export function transform(piece: BOTower | undefined, buffIds: readonly number[]): void {
  give(piece, buffIds)
  piece?.switchState(TowerState.building)
}

/** For a hero whose row names its usual skill as p1, and that of its second form as p2. */
export function setSecondForm(
  tower: VOTower,
  family: number,
  isOn: boolean,
  buffIds: readonly number[],
): void {
  for (const piece of carriersOf(family, kinOf(tower))) {
    const { p1, p2 } = piece.voRole.getSkillEffectDataByType(family)!
    switchSkills(piece, [isOn ? p2 : p1], [isOn ? p1 : p2])
    if (isOn) give(piece, buffIds)
    else withdraw(piece, buffIds)
  }
}

/** The groups that pieces of these heroes form side by side, of two or more. */
export function groupsOf(camp: number, heroIds: readonly number[]): BOTower[][] {
  const groups: BOTower[][] = []
  for (const piece of unitsOf(camp)) {
    if (!heroIds.includes(piece.voRole.heroID)) continue
    const around = neighboursOf(piece.voRole, AuraType.cross)
    const [first, ...joining] = groups.filter(group => group.some(member => around.includes(member)))
    if (first) first.push(piece, ...joining.flatMap(group => group.splice(0)))
    else groups.push([piece])
  }
  return groups.filter(group => group.length > 1)
}
