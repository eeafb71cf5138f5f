import type { PTCL_T_Role_Item_InfoData, PTCL_T_Role_ItemData } from '@/modules/protocol/role'
import { ItemTableData } from '@/staticdata/items'
import type { Int64 } from '@/utils/Int64'
import { ItemType } from './itemKinds'
import { VOItemInfoData } from './VOItemInfoData'

/** One stack or piece as the server last told it. Every record makes a new one. */
export class VOItemServerData {
  /** Zero for an item that is only shown. */
  readonly uuid: Int64
  readonly staticId: number
  /** The hero that wears the piece; zero for nobody. */
  readonly owner: Int64
  count: number
  level: number
  exp: number
  star: number
  /** Place in the line-up that fights, from 1. */
  fightPos: number
  readonly itemPos: number
  /** The name that the player gave it. */
  readonly itemName: string
  readonly createTime: number
  /** Seconds that were left when the record came; 0 or -1 for an item that lasts. */
  readonly expiryCDTime: number
  /** The player keeps it from being used up. */
  readonly lock: boolean
  readonly itemInfoData: PTCL_T_Role_Item_InfoData
  readonly itemHeroInfoData = new VOItemInfoData()
  /** No record tells the up-step of general equipment. */
  readonly step: number = 0

  constructor(record: PTCL_T_Role_ItemData) {
    const beginsWithoutStar = ItemTableData.getData(record.itemID)?.type === ItemType.heroEquip
    this.uuid = record.ItemUUID
    this.staticId = record.itemID
    this.owner = record.ownUUID
    this.count = record.itemNum
    this.level = record.itemLevel
    this.exp = record.itemExp
    this.star = beginsWithoutStar ? record.itemStar : record.itemStar || 1
    this.fightPos = this.itemPos = record.itemPos
    this.itemName = record.itemName
    this.createTime = record.createTime
    this.expiryCDTime = record.expiryCDTime
    this.lock = record.isLock
    this.itemInfoData = record.itemInfoData
    this.itemHeroInfoData.updateItemInfoData(record.itemInfoData)
  }
}
