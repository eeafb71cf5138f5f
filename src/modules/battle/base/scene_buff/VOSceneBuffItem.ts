import type { SceneBuffDetailTableData } from '@/staticdata/skills'

export interface VOSceneBuffItem {
  /** Where it came from, in the numbers of whoever added it. */
  readonly source: number
  /** The side that it is for; -1: both. */
  readonly homeaway: number
  readonly campId: number
  readonly tableData: SceneBuffDetailTableData
}
