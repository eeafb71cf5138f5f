import { BattleMixTableDataUtils } from '@/modules/utils/towers'
import type { CSVSkillEffectTableData } from '@/staticdata/skills'
import { actsFor } from '../actions/acting'
import type { BuildExtra } from '../actions/buildExtra'
import { PveBuffControl } from '../buff/PveBuffControl'
import type { IBOPveRole } from '../IBOPveRole'
import { Camp } from '../kinds'
import { ServicePlayerActionSyncControl } from '../net/ServicePlayerActionSyncControl'
import { PveActionControl } from '../PveActionControl'
import { PveRoleUtils } from '../PveRoleUtils'
import { hud } from '../seams/hud'
import { show } from '../seams/show'
import { has } from '../tower/asking'
import type { BOTower } from '../tower/BOTower'
import { ANY_HERO } from '../tower/drawing'
import { PveTowerControl } from '../tower/PveTowerControl'
import { drawSome } from '../utils/drawSome'
import { Hostile, PveTowerShieldUtils } from '../utils/PveTowerShieldUtils'
import type { VOBattlePlayer } from '../vos/VOBattlePlayer'
import { VOPveControl } from '../vos/VOPveControl'
import type { VORole } from '../vos/VORole'
import type { VOTower } from '../vos/VOTower'
import { keepingForm } from './deeds'
import { buffRecord, sendEffects } from './effectRecords'
import { EffectType } from './effectTypes'

// What the effects of players, trainers, equipment and bosses do to the board.

export const playerOfCamp = (camp: number): VOBattlePlayer =>
  VOPveControl.getInstance().getPlayerInfoByCamp(camp)

/** In the order of building. */
export const piecesOf = (camp: number): VOTower[] =>
  PveTowerControl.getInstance()
    .getTowerArrayByCamp(camp)
    .map(tower => tower.voRole)

export const allPieces = (): VOTower[] =>
  PveTowerControl.getInstance()
    .getTowerDic()
    .list.map(tower => tower.voRole)

export const pieceOn = (camp: number, square: number): VOTower | undefined =>
  PveTowerControl.getInstance().getVOTowerByPositionAndCamp(camp, square)

export const squareOfPiece = (piece: VOTower): number => piece.m_voTowerPosition.index

export const highestFirst = (a: VOTower, b: VOTower): number => b.mixData.level - a.mixData.level

export const topLevelOf = (heroId: number): number => BattleMixTableDataUtils.getMaxLevelByID(heroId)

/** A star for a piece that follows the others' mean would be gone at once. */
export const canGrow = (piece: VOTower): boolean =>
  piece.mixData.level < topLevelOf(piece.heroID) && !has(piece, EffectType.keepsNoLevel)

/** A piece may have been off the board when its hero was levelled up. Heroes of no deck have no level but their piece's. */
const levelOf = ({ campId, heroID, levelUpData }: VOTower, heroId: number): number =>
  playerOfCamp(campId).getBattleHeroByID(heroId)?.level ?? (heroId === heroID ? levelUpData.level : 1)

export const anyDeckHero = (camp: number): number | undefined =>
  drawSome(playerOfCamp(camp).m_heroList, 1)[0]?.heroID

/** Nothing once the unit has left. */
export const holderOf = (role: VORole | undefined): IBOPveRole | undefined =>
  role && PveRoleUtils.getIBORole(role.roleType, role.gid)

export const buffsOn = (role: VORole, type: number, buffId = 0, effectType = 0): number =>
  PveBuffControl.getInstance().checkRoleBuff(type, holderOf(role), buffId, effectType)?.length ?? 0

export function giveBuffs(role: VORole, buffIds: readonly number[], giver = role): void {
  const holder = holderOf(role)
  for (const id of buffIds) PveBuffControl.getInstance().addBuff(id, holder, role, giver)
}

/** The same for pieces that only this client has chosen: the other is told in one request. */
export function giveToldBuffs(
  actingCamp: number,
  pieces: readonly VOTower[],
  buffIds: readonly number[],
): void {
  for (const piece of pieces) giveBuffs(piece, buffIds)
  sendEffects(actingCamp, ...pieces.map(piece => buffRecord(buffIds, piece)))
}

/** On its square, since the piece may be about to go. */
export function flash(piece: VOTower, boneId: number): void {
  if (boneId) show.boneAtSquare(piece.m_voTowerPosition, boneId)
}

interface Change {
  readonly heroId?: number
  readonly mixLevel?: number
  readonly extra?: BuildExtra
}

/** What the piece is built anew from. It keeps its square and its seed; its merge level stays within its hero's. */
function changed(piece: VOTower, { heroId = piece.heroID, mixLevel = piece.mixData.level }: Change) {
  const merged = Math.max(1, Math.min(mixLevel, topLevelOf(heroId)))
  return [
    piece.campId,
    heroId,
    squareOfPiece(piece),
    levelOf(piece, heroId),
    merged,
    piece.randomSeed?.getSeed() ?? 0,
  ] as const
}

/** As an action of its camp, of which the other client is told. Who stays the same hero keeps his form. */
export function rebuildPiece(piece: VOTower, change: Change): BOTower | undefined {
  if (piece.hasLeft) return undefined
  const extra = change.extra ?? (change.heroId ? undefined : keepingForm(piece))
  return PveActionControl.getInstance().buildTower(...changed(piece, change), piece.campId, extra)
}

/** For what both clients work out alike. */
export function rebuildPieceHere(piece: VOTower, change: Change): BOTower | undefined {
  if (piece.hasLeft) return undefined
  return ServicePlayerActionSyncControl.getInstance().buildTower(...changed(piece, change), change.extra)
}

/** What the hexer's rival suffers on one square: the piece there becomes any hero of its deck, with his buffs. */
export function hexSquare(camp: number, square: number, buffIds: readonly number[], hexer: VOTower): void {
  const victim = pieceOn(camp, square)
  if (!victim || PveTowerShieldUtils.checkShield(victim, Hostile.player)) return
  const mixLevel = has(victim, EffectType.alwaysLevelOne) ? 1 : undefined
  const piece = rebuildPiece(victim, { heroId: anyDeckHero(camp), mixLevel })
  if (!piece) return
  for (const id of buffIds) PveBuffControl.getInstance().addBuff(id, piece, hexer, hexer)
  sendEffects(camp, buffRecord(buffIds, piece.voRole, hexer))
}

/** So many of the pieces that can grow, or with 0 all, rise by so many merge levels. */
export function raisePieces(
  camp: number,
  { p1: count, p2: levels, effectID }: CSVSkillEffectTableData,
): void {
  if (!actsFor(camp)) return
  const growing = piecesOf(camp).filter(canGrow)
  for (const piece of drawSome(growing, count || growing.length)) {
    flash(piece, effectID)
    rebuildPiece(piece, { mixLevel: piece.mixData.level + levels })
  }
}

/** Free summons: p1 of them, at merge level p2, of hero p3 or any of the deck. Tells how many came. */
export function summonPieces(camp: number, { p1, p2, p3, effectID }: CSVSkillEffectTableData): number {
  let count = 0
  for (; count < p1; count++) {
    const tower = PveActionControl.getInstance().randomTower(camp, true, {
      mixLevel: p2,
      heroId: p3 || ANY_HERO,
    })
    if (!tower) break
    flash(tower.voRole, effectID)
  }
  return count
}

/** Energy that the player sees come, or go, at its counter. */
export function changeEnergy(camp: number, amount: number, reason: number, kind = 0): void {
  if (!amount) return
  VOPveControl.getInstance().addPlayerSP(amount, camp, reason, kind)
  if (camp === Camp.own) hud.floatEnergy(amount)
}
