import type { IPoolObject } from '@/common/pool/IPoolObject'
import { word } from '@/globals/word'
import { PTCL_T_Role_ItemData } from '@/modules/protocol/role'
import { ItemTableDataUtils } from '@/modules/utils/items'
import { ItemTableData, VirtualItemTableData } from '@/staticdata/items'
import { DAY_SECONDS } from '@/utils/localDay'
import { qualityFrameIcon } from './headFrames'
import { ItemType } from './itemKinds'
import { VOItemServerData } from './VOItemServerData'
import { VOOwnedItems } from './VOOwnedItems'

/** Virtual items have no quality of their own. Blue, as gold is: a grey card looks as if it couldn't be had. */
const VIRTUAL_QUALITY = 2

/** An item of the item table, which is every item but the virtual ones. */
export type RealItem = VOItemBase & { baseData: ItemTableData }

/**
 * Something that is owned, won, paid or shown: its row in the item table and the server's record of one stack.
 * Rewards that no bag holds, such as trophies, are virtual items and have a row in a table of their own.
 */
export class VOItemBase implements IPoolObject {
  id = 0
  baseData: ItemTableData | undefined
  isVirtualItem = false
  virtualData: VirtualItemTableData | undefined
  /** The player holds it. */
  isMe = false
  /** The mark that reward lists show on it. */
  identifying = 0
  /** Where a reward comes from, if whoever made it says so. */
  param = 0
  readonly ownedItems: VOOwnedItems = new VOOwnedItems(this)
  private applied: VOItemServerData | undefined

  /** An empty one until a record is applied. */
  get serverData(): VOItemServerData {
    this.applied ??= new VOItemServerData(new PTCL_T_Role_ItemData())
    return this.applied
  }

  get count(): number {
    return this.serverData.count
  }

  /** Gives its card a colour, the same everywhere. */
  get quality(): number {
    return this.baseData?.quality ?? (this.virtualData ? VIRTUAL_QUALITY : 0)
  }

  /** Whole days for which an item of this kind lasts. */
  get expiryDays(): number {
    return Math.floor((this.baseData?.expiryTime ?? 0) / DAY_SECONDS)
  }

  /** The same as a text; "" for one that lasts for ever. */
  get limitTime(): string {
    return this.baseData?.expiryTime ? word('common_period_of_validity', this.expiryDays) : ''
  }

  /** The name that the player gave it, else that of its kind. */
  get itemName(): string {
    return this.serverData.itemName || ItemTableDataUtils.getName(this.id)
  }

  updateItemId(id: number): void {
    this.id = id
    this.baseData = ItemTableData.getData(id)
  }

  updateServerData(record: PTCL_T_Role_ItemData): void {
    this.applied = new VOItemServerData(record)
    this.ownedItems.setChangeMark()
  }

  initVirtualData(id: number): void {
    this.id = id
    this.isVirtualItem = true
    this.virtualData = VirtualItemTableData.getData(id)
  }

  isReal(): this is RealItem {
    return !!this.baseData
  }

  getItemCount(): number {
    return this.count
  }

  getIcon(small = false): string {
    const row = this.virtualData ?? this.baseData
    return (small ? row?.icon_small : row?.icon) ?? ''
  }

  getName(): string {
    const row = this.virtualData ?? this.baseData
    return row ? word(row.name_word) : ''
  }

  /** The frame in the colour of a player head's quality; "" for other items. */
  getHeadQualityIcon(): string {
    return this.baseData?.type === ItemType.head ? qualityFrameIcon(this.baseData.quality) : ''
  }

  /** The next user finds nothing that the last one has set. */
  resetToPool(): void {
    this.isMe = false
    this.identifying = 0
    this.param = 0
    this.resetServerData()
  }

  resetServerData(): void {}
}
