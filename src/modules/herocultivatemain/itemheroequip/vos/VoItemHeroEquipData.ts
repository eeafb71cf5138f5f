import type { VOHeroEquip } from '@/modules/item_datas/VOHeroEquip'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import type { ItemHeroEquipPosLockTableData } from '@/staticdata/equipment'

export const SlotState = { locked: 0, empty: 1, worn: 2 } as const

/** One position of one hero, as it was when it was asked for. */
export interface VoItemHeroEquipData {
  /** The position, from 1. */
  readonly m_type: number
  readonly m_state: number
  readonly m_heroBaseData: VOItemHero
  readonly m_equipPosTab: ItemHeroEquipPosLockTableData
  readonly m_equipBaseData: VOHeroEquip | undefined
  /** The bag has a piece that fits. */
  readonly m_hasEquip: boolean
  /** The bag has a piece that should be worn here. */
  readonly m_hasChange: boolean
}
