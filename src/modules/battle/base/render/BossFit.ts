import { CAMPS } from '../kinds'
import { FOOT_OFFSET, PveMapControl } from '../map/PveMapControl'
import { MonsterType } from '../monster/monsterKinds'
import type { VOMonster } from '../vos/VOMonster'
import { overField } from './feedback/overField'

/** Half of what a boss covers from left to right. */
export const BOSS_REACH = 82
/** How small it may be: along the edge of the screen, and where pieces stand above its path. One that partners seek is great. */
const LEAST = { byEdge: 0.58, underPieces: 0.5, sought: 0.7 }
/** It may stand so much lower than its path. */
const LOWER = 14
/** A piece so far beside it could be covered. */
const BESIDE = 24
/** The share of the way to its new size that it takes in a tick. */
const HASTE = 0.15

/** How large a boss is drawn: it covers no piece that stands above its path, and no bar covers its head. */
export class BossFit {
  size = 1
  /** So much lower than its path it stands. */
  down = 0

  /** From the edge of the screen. */
  get reach(): number {
    return BOSS_REACH * this.size
  }

  /** `height` is that of the whole figure. */
  follow({ csvMonsterData, x, y }: VOMonster, height: number, isThereAtOnce: boolean): void {
    const least = csvMonsterData.type === MonsterType.unionBoss ? LEAST.sought : LEAST.underPieces
    const room = y - lowestAbove(x, y)
    const byEdge = Math.max(Math.min(x, overField.width - x) / BOSS_REACH, LEAST.byEdge)
    const wanted = Math.max(Math.min(byEdge, (room + LOWER) / height, 1), least)
    const share = isThereAtOnce ? 1 : HASTE
    this.size += (wanted - this.size) * share
    this.down += (Math.max(wanted * height - room, 0) - this.down) * share
  }
}

/** The lower edge of what must stay in sight above a place: of pieces' squares, or of the bar over the field. */
function lowestAbove(x: number, y: number): number {
  let lowest = overField.ceiling
  for (let i = 0; i < CAMPS.length; i++) {
    const squares = PveMapControl.getInstance().getAllTowerPosition(CAMPS[i])
    for (let at = 0; at < squares.length; at++) {
      const { height, width, x: middle, y: foot } = squares[at]
      const bottom = foot - FOOT_OFFSET + height / 2
      if (bottom < y && Math.abs(middle - x) < width / 2 + BESIDE) lowest = Math.max(lowest, bottom)
    }
  }
  return lowest
}
