import type { PTCL_T_Role_BattleArrayData } from '@/modules/protocol/login'
import { ItemRuneTableData } from '@/staticdata/gems'
import type { HashMap } from '@/utils/HashMap'
import type { Int64 } from '@/utils/Int64'
import type { RealItem } from './VOItemBase'
import { VOItemControl } from './VOItemControl'

// The player's line-ups as the server last told them. Lists are indexed by the array's id, from 1, and have gaps.

export interface VoHeroCultivateIDData {
  /** The array of ordinary battles. */
  readonly m_defineID: number
  readonly m_vecT_Role_BattleArrayIDData: (VoHeroBattleArrayIDData | undefined)[]
  readonly m_vecT_Role_RuneArrayData: (VoRunesArrayData | undefined)[]
  /** Unique ids of legend gems. */
  readonly m_vecT_Role_LegendGemIndexData: (Int64[] | undefined)[]
}

export interface VoHeroBattleArrayIDData {
  readonly m_vecT_Role_BattleArrayIndexData: readonly VoHeroBattleArrayIndexData[]
}

export interface VoHeroBattleArrayIndexData {
  /** The array's id. */
  readonly m_bigHeroIndex: number
  /** The slot, as requests name it. */
  readonly m_heroIndex: number
  /** Zero in an empty slot. */
  readonly m_heroUUID: Int64
}

export interface VoRunesArrayData {
  readonly m_vect_Role_RunesArrayIndexData: readonly VoRunesArrayIndexData[]
}

export interface VoRunesArrayIndexData {
  readonly num: number
  /** The array's id. */
  readonly pageIndex: number
  readonly itemID: number
  readonly itemData: RealItem
  readonly itemRuneTabData: ItemRuneTableData | undefined
  /** On the rune board: x is the kind of hole, y the slot. */
  readonly point: { readonly x: number; readonly y: number }
}

/** Slot to rune. */
export type RuneMap = HashMap<number, { readonly itemID: number }>

/** The arrays with their heroes, still without runes and gems. */
export function arraysOf({ defineID, idData }: PTCL_T_Role_BattleArrayData): VoHeroCultivateIDData {
  const heroes: VoHeroBattleArrayIDData[] = []
  for (const [i, { indexData }] of idData.values.entries()) {
    const id = idData.keys[i]
    const slots = indexData.values.map(({ heroUUID }, at) => ({
      m_bigHeroIndex: id,
      m_heroIndex: indexData.keys[at],
      m_heroUUID: heroUUID,
    }))
    heroes[id] = { m_vecT_Role_BattleArrayIndexData: slots }
  }
  return {
    m_defineID: defineID,
    m_vecT_Role_BattleArrayIDData: heroes,
    m_vecT_Role_RuneArrayData: [],
    m_vecT_Role_LegendGemIndexData: [],
  }
}

/** The runes of one array, without those that the player no longer holds. */
export function runesOf(pageIndex: number, runes: RuneMap): VoRunesArrayData {
  const entries = runes.values.flatMap(({ itemID }, at) => {
    const itemData = VOItemControl.getInstance().getItemByStaticId(itemID)
    const itemRuneTabData = ItemRuneTableData.getData(itemID)
    const point = { x: itemRuneTabData?.holeType ?? 0, y: runes.keys[at] }
    return itemData ? { num: 1, pageIndex, itemID, itemData, itemRuneTabData, point } : []
  })
  return { m_vect_Role_RunesArrayIndexData: entries }
}
