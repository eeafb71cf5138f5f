import { PvePositionBuffControl } from '../buff/PvePositionBuffControl'
import type { BOTower } from '../tower/BOTower'
import { effectRecord, sendEffects } from './effectRecords'
import { playerOfCamp } from './pieces'

// Buffs on squares that effects lay and lift. The client that acts for the laying camp tells the other.

const sideOf = (camp: number): number => playerOfCamp(camp).homeaway

export function laySquareBuff(
  camp: number,
  square: number,
  buffId: number,
  layer = camp,
  source?: BOTower,
): void {
  if (PvePositionBuffControl.getInstance().addPositionBuff(camp, square, buffId, undefined, layer, source))
    sendEffects(layer, effectRecord('squareBuffLaid', square, sideOf(camp), buffId, sideOf(layer)))
}

export function liftSquareBuff(camp: number, square: number, buffId: number, layer: number): void {
  if (PvePositionBuffControl.getInstance().removePositionBuff(camp, square, buffId, layer))
    sendEffects(layer, effectRecord('squareBuffLifted', square, sideOf(camp), buffId, sideOf(layer)))
}
