import { clock } from '@/engine/clock'
import { FightChatWordTypeTableDataUtils } from '@/modules/utils/battle'
import { settingText } from '@/modules/utils/setting'
import { FightChatWordTableData } from '@/staticdata/monsters'
import { VOPveControl } from '../../base/vos/VOPveControl'

// What the bubbles and the chat's window both offer.

/** A robot takes so long to answer. */
export const ROBOT_ANSWER_MS = 1200

export const usualEmotes = (): number[] => settingText('battle_default_expressions').split(',').map(Number)

export function robotsEmote(): number {
  const emotes = usualEmotes()
  return emotes[Math.floor(clock.random() * emotes.length)]
}

/** Those of this kind of battle. */
export const quickWords = (): FightChatWordTableData[] =>
  (FightChatWordTypeTableDataUtils.getWordArrayByType(VOPveControl.getInstance().gameMod) ?? []).flatMap(
    ({ wordID }) => FightChatWordTableData.getData(wordID) ?? [],
  )
