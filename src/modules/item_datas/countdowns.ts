import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import { ItemType } from './itemKinds'
import type { RealItem } from './VOItemBase'

const PREFIXES: Readonly<Record<number, string>> = {
  [ItemType.head]: 'CD_ROLE_HEAD_SKINE_',
  [ItemType.headFrame]: 'CD_ROLE_HEAD_FRAME_SKINE_',
  [ItemType.mapSkin]: 'CD_ACTIVITY_MAP_SKINE_',
  [ItemType.timedCard]: 'CD_ITEM_TYPE_TIME_DATA_',
  [ItemType.chatBubble]: 'CD_ROLE_CHAT_BUBBLE_',
  [ItemType.heroSkin]: 'CD_HERO_SKIN_',
}

/** The name of the countdown to a held item's end; nothing for one that lasts. */
export function countdownOf({ id, baseData, serverData }: RealItem): string | undefined {
  const prefix = PREFIXES[baseData.type]
  return prefix && serverData.expiryCDTime > 0 ? prefix + id : undefined
}

/** How long a held item still lasts, in seconds; 0 without an end. The record itself keeps what was left when it came. */
export function secondsLeftOf(item: RealItem | undefined): number {
  const countdown = item && countdownOf(item)
  return countdown ? GameCDControl.getInstance().getLeftSecond(countdown) : 0
}
