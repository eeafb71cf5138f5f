import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { AlertButtons, AlertControl, TITLE_PICTURE } from '@/modules/alert/panel_normal_alert/AlertControl'
import { go } from '@/modules/utils/go'
import { settingText } from '@/modules/utils/setting'
import { BagKind, ItemId, ItemType } from './itemKinds'
import type { RealItem } from './VOItemBase'
import { VOItemControl } from './VOItemControl'

/** What opens for an item, by its type. */
export type InfoWays = Readonly<Record<number, ((item: RealItem) => void) | undefined>>

/** The hero's page is opened only to be looked at. */
const TO_LOOK_AT = 2

const CARD_TEXTS: Readonly<Record<number, WordKey>> = {
  [ItemId.doubleMedalCard]: 'txt_double_medal_time1',
  [ItemId.autoQueueCard]: 'txt_auto_queue_content',
}

export const showDetails = ({ id }: RealItem): void => go.itemInfo(id)

/** Tells what a timed card does, and for how long. */
export function showCard({ id, baseData }: RealItem, titleUrl = ''): void {
  if (!CARD_TEXTS[id]) return
  AlertControl.getInstance().show({
    content: word(CARD_TEXTS[id]),
    btnType: AlertButtons.confirm,
    endTime: -baseData.expiryTime,
    timeLabel: word('use_item_time'),
    loaderType: TITLE_PICTURE,
    titleUrl,
  })
}

/** Ordinary items that the settings have picked for a pop-up of their own. */
export const isSpecialGoods = (id: number): boolean =>
  settingText('special_goods_show_details').split(',').includes(String(id))

export const hasDetails = ({ id, baseData }: RealItem): boolean =>
  baseData.bag === BagKind.gemFragments || isSpecialGoods(id)

export const infoWays: InfoWays = {
  [ItemType.hero]: hero => go.heroInfo(hero, TO_LOOK_AT),
  [ItemType.chest]: ({ id }) => go.chestInfo(id),
  [ItemType.randomChest]: ({ id }) => go.randomChestInfo(id),
  [ItemType.head]: showDetails,
  [ItemType.headFrame]: showDetails,
  [ItemType.mapSkin]: showDetails,
  [ItemType.chatBubble]: showDetails,
  [ItemType.equipMaterial]: showDetails,
  [ItemType.timedCard]: showCard,
  // A prize stands for the player's own as soon as there is one.
  [ItemType.legendGem]: gem => go.legendGem(VOItemControl.getInstance().getItemByStaticId(gem.id) ?? gem),
  [ItemType.weapon]: artifact => go.artifactInfo(artifact),
  [ItemType.partner]: partner => go.partnerInfo(partner),
  [ItemType.heroEquip]: piece => go.heroEquipInfo(piece),
}
