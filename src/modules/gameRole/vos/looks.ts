import type { Message } from '@/common/net/Message'
import { hostPicture } from '@/globals/hostPicture'
import { word } from '@/globals/word'
import { VOMapSkinControl } from '@/modules/herocultivatemain/vos/VOMapSkinControl'
import { countdownOf } from '@/modules/item_datas/countdowns'
import type { Drop } from '@/modules/item_datas/itemKinds'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { role } from '@/modules/protocol/role'
import { go } from '@/modules/utils/go'
import { ItemTableDataUtils } from '@/modules/utils/items'
import { all } from '@/modules/utils/shapes'
import { ItemClientChatBubble, ItemHeadFrameTableData, ItemHeadTableData } from '@/staticdata/fashion'
import { ItemTableData } from '@/staticdata/items'
import type { UIObject } from '@/uikit/UIObject'
import type { Int64 } from '@/utils/Int64'
import { type BonusRow, bonusOf } from './lookBonus'
import { VoHonourPrivilegeControl } from './VoHonourPrivilegeControl'

/** One cell of the appearance panel. */
export interface Look {
  readonly id: number
  readonly name: string
  readonly icon: string
  readonly quality: number
  readonly isGet: boolean
  readonly isEquip: boolean
  /** In percent. */
  readonly bonus?: number
  readonly tag?: string
  /** The name of the countdown to the end of an owned one. */
  readonly countdown?: string
  /** For how many seconds one that isn't owned would last. */
  readonly lasts?: number
  /** Of one that can be bought here: items, or a text for money. */
  readonly price?: Drop | string
  tap(cell: UIObject): void
}

const me = () => MeControl.getInstance().voRole

/** A tap puts an owned one on, and tells of any other. */
export function lookOf(id: number, isEquip: boolean, wear: (item: RealItem, cell: UIObject) => void): Look {
  const item = VOItemControl.getInstance().getItemByStaticId(id)
  const row = ItemTableData.getData(id)
  return {
    id,
    name: ItemTableDataUtils.getName(id),
    icon: row?.icon ?? '',
    quality: row?.quality ?? 0,
    isGet: !!item,
    isEquip,
    countdown: item && countdownOf(item),
    lasts: item ? 0 : row?.expiryTime,
    tap: cell => (!item ? go.itemInfo(id) : isEquip || wear(item, cell)),
  }
}

const uuidOf = ({ serverData }: RealItem) => ({ itemUUID: serverData.uuid })

const wear =
  (message: Message<{ itemUUID: Int64 }>, index: number) =>
  (item: RealItem): void =>
    MeControl.getInstance().choose(message, uuidOf(item), index, item.id)

/** Hidden ones are listed only when owned. */
function listed<Row extends BonusRow & { sort: number; hide: boolean; tag?: string }>(
  rows: Readonly<Record<string, Row>>,
  look: (id: number) => Look,
): Look[] {
  return Object.values(rows)
    .sort((a, b) => a.sort - b.sort || a.id - b.id)
    .flatMap(row => {
      const one = { ...look(row.id), bonus: bonusOf(row), tag: row.tag }
      return one.isGet || !row.hide ? one : []
    })
}

export function heads(): Look[] {
  const service = VoHonourPrivilegeControl.getInstance()
  const picture = hostPicture()
  const showsPicture = me().wechat_headIcon === 1
  const portraits = listed(ItemHeadTableData.parseAllData(), id =>
    lookOf(id, !showsPicture && id === me().headID, item => {
      if (showsPicture) service.recieveC_Role_SetUrlHead(picture, false)
      if (id !== me().headID) wear(role.Role_HeadUp, Attr.ROLE_ATTR_HEADID)(item)
    }),
  )
  const tap = (): unknown => showsPicture || service.recieveC_Role_SetUrlHead(picture, true)
  const own = {
    id: 0,
    name: word('role_head_host'),
    icon: picture,
    quality: 0,
    isGet: true,
    isEquip: showsPicture,
    tap,
  }
  return picture ? [own, ...portraits] : portraits
}

export const frames = (): Look[] =>
  listed(ItemHeadFrameTableData.parseAllData(), id =>
    lookOf(id, id === me().headFrameID, wear(role.Role_HeadFrameUp, Attr.ROLE_ATTR_HEADFRAMEID)),
  )

/** A player who has chosen none has the plain one. */
export const bubbles = (): Look[] =>
  all(ItemClientChatBubble).flatMap(({ id, controller, shield }) => {
    const isEquip = me().chatBubbleID ? id === me().chatBubbleID : !controller
    const look = lookOf(id, isEquip, wear(role.Role_ChatBubbleUp, Attr.ROLE_ATTR_CHATBUBBLEID))
    return look.isGet || shield !== 1 ? look : []
  })

export function mapSkins(): Look[] {
  const boards = VOMapSkinControl.getInstance()
  return boards.getMapListData().map(skin => ({
    ...lookOf(skin.row.id, skin.isEquip, () => {}),
    isGet: skin.isHave,
    icon: skin.row.iconPath,
    tag: skin.row.tag,
    bonus: bonusOf(skin.row),
    price: skin.isHave ? undefined : boards.priceOf(skin.row),
    tap: () => boards.choose(skin),
  }))
}
