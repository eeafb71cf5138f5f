import { PTCL_T_Tower_Build_Extra_Struct } from '@/modules/protocol/fight'
import type { CSVSkillEffectTableData } from '@/staticdata/skills'
import { actsFor } from '../actions/acting'
import { BuildAction, type BuildExtra } from '../actions/buildExtra'
import { EffectPlace, FLOATING_ENERGY } from '../actions/effectKinds'
import { PveBulletControl } from '../bullet/PveBulletControl'
import { chance } from '../chance'
import { Camp } from '../kinds'
import { PveActionControl } from '../PveActionControl'
import { extras } from '../seams/extras'
import { show } from '../seams/show'
import { showOnBadge } from '../showOnBadge'
import { has, run } from '../tower/asking'
import type { BOTower } from '../tower/BOTower'
import { BUILT_TRANSFORMED } from '../tower/hooks'
import { PveTowerControl } from '../tower/PveTowerControl'
import { FindTargetUtils } from '../utils/FindTargetUtils'
import type { VOMonster } from '../vos/VOMonster'
import type { VORole } from '../vos/VORole'
import type { VOTower } from '../vos/VOTower'
import { effectRecord, sendEffects, swapRecord } from './effectRecords'
import { EffectType } from './effectTypes'
import { battle, isTransformed, unitOf } from './families'
import { playerOfCamp, squareOfPiece } from './pieces'

// What heroes' effects do that the other client must hear of, and what they fire.

export const actions = (): PveActionControl => PveActionControl.getInstance()

export const buildExtra = (action: number, param1 = 0): BuildExtra =>
  Object.assign(new PTCL_T_Tower_Build_Extra_Struct(), { action, param1 })

/** As the reason of a build: the hero was in its plain form, and is so again. */
export const BUILT_PLAIN = 1

/** The reason of a build that gives a hero of two forms the one that the tower has. */
export const reasonOfForm = (tower: VOTower): number =>
  isTransformed(unitOf(tower)) ? BUILT_TRANSFORMED : BUILT_PLAIN

/** Lets a hero that has two forms come back in the one that it had. */
export const keepingForm = (tower: VOTower): BuildExtra | undefined =>
  has(tower, EffectType.tangMonk, EffectType.magicPill, EffectType.monkeyKing, EffectType.guanYu)
    ? buildExtra(BuildAction.withReason, reasonOfForm(tower))
    : undefined

/** A free piece on a free square, to which the camp's player skill may answer. */
export function summonFree(camp: number, mixLevel: number, excludedHeroId = 0): BOTower | undefined {
  const piece = actions().randomTower(camp, true, { mixLevel, excludedHeroIds: [excludedHeroId] })
  if (piece) extras.playerHasSummoned(camp)
  return piece
}

/** Two pieces of one camp. */
export function changePlaces(dragged: VOTower, other: VOTower): void {
  sendEffects(dragged.campId, swapRecord(dragged, other))
  PveTowerControl.getInstance().swapTower(dragged, other)
  for (const tower of [dragged, other]) run(tower, [EffectType.gourdBuff])
}

export function showOn(tower: VOTower, boneId: number): void {
  if (boneId) show.boneEffect(tower, boneId, tower)
}

/** On both clients. It stands on the square, so it outlasts a rebuild. */
export function showAndTell(tower: VOTower, boneId: number, source = tower): void {
  if (!boneId) return
  show.boneAtSquare(tower.m_voTowerPosition, source.inSkin(boneId))
  actions().effectSyncBoneType(
    tower.campId,
    boneId,
    EffectPlace.square,
    0,
    squareOfPiece(tower),
    source.campId,
    source,
  )
}

/** The amount floats up from the tower, on both clients. */
export function gainEnergy(tower: VOTower, amount: number, reason: number, kind = 0): void {
  if (!(amount > 0)) return
  const camp = tower.campId
  battle().addPlayerSP(amount, camp, reason, kind)
  show.addSpAdd(tower, amount)
  actions().effectSyncUIType(camp, FLOATING_ENERGY, amount, EffectPlace.square, 0, squareOfPiece(tower), camp)
}

export function playSound(tower: VOTower, soundId: number): void {
  if (soundId && tower.campId === Camp.own) show.attackSound(soundId)
}

export const Find = { front: 1, threat: 5 } as const

export const monsterFor = (tower: VOTower, rule: number = Find.front): VOMonster | undefined =>
  FindTargetUtils.getMonsterByType(rule, tower)?.voRole

export function fire(skillId: number, tower: VOTower, target: VORole, extData?: unknown): void {
  PveBulletControl.getInstance().addBullet(skillId, tower, target, extData)
}

/** How far up and to the right that starts which falls from the sky. */
const SKY = 1000

export function dropFromSky(skillId: number, tower: VOTower, { x, y }: { x: number; y: number }): void {
  const above = tower.cloneFighter()
  above.x = x + SKY
  above.y = y - SKY
  PveBulletControl.getInstance().addBulletByAssginPoint(skillId, above, x, y)
}

/** Adds p1 to a camp's love, with a chance of p2 percent twice, up to p3. */
export function addLove(camp: number, heroId: number, { p1, p2, p3 }: CSVSkillEffectTableData): void {
  if (!actsFor(camp)) return
  const player = playerOfCamp(camp)
  player.loveNum = Math.min(player.loveNum + (chance.getRandomResultHundred(p2) ? 2 * p1 : p1), p3)
  showOnBadge(camp, heroId, player.loveNum)
  sendEffects(camp, effectRecord('loveCount', player.loveNum))
}
