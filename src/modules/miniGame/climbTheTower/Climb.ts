import { ClimbTheTowerFloorTableData, ClimbTheTowerLevelTableData } from '@/staticdata/minigames'
import { FloorType } from './FloorType'

export interface Floor {
  readonly row: ClimbTheTowerFloorTableData
  readonly tower: 'left' | 'right'
  /** From 0, the lowest. */
  readonly storey: number
  m_hold: boolean
}

/** The rules of the tower: the hero beats whoever has fewer points than they, and adds those to their own. */
export class Climb {
  /** The left tower from the bottom, then the right one. */
  readonly floors: readonly Floor[]
  /** Where the hero stands. */
  at: Floor
  hp: number

  constructor(towerLevelID: number) {
    const level = ClimbTheTowerLevelTableData.getData(towerLevelID)!
    const towers = { left: level.tower_left, right: level.tower_right }
    this.floors = (['left', 'right'] as const).flatMap(tower =>
      towers[tower].map((id, storey) => {
        const row = ClimbTheTowerFloorTableData.getData(id)!
        return { row, tower, storey, m_hold: row.type === FloorType.hero }
      }),
    )
    this.at = this.floors.find(floor => floor.m_hold)!
    this.hp = this.at.row.hp
  }

  /** Tells whether the hero has won the floor; if not, the game is lost. */
  attack(floor: Floor): boolean {
    if (floor.row.hp >= this.hp) return false
    this.hp += floor.row.hp
    this.at = floor
    floor.m_hold = true
    return true
  }

  get isWon(): boolean {
    return this.floors.every(({ row, m_hold }) => m_hold || row.type !== FloorType.toTake)
  }
}
