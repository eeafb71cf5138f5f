import { clock } from '@/engine/clock'
import { AIEmojiGroupTableDataUtils, FightChatWordTypeTableDataUtils } from '@/modules/utils/battle'
import { settingText } from '@/modules/utils/setting'
import { FightChatWordTableData } from '@/staticdata/monsters'
import { VOPveControl } from '../../base/vos/VOPveControl'

// What the bubbles and the chat's window both offer.

export const usualEmotes = (): number[] => settingText('battle_default_expressions').split(',').map(Number)

/** What a robot shows at such a moment, and how long it hesitates. */
export function robotsEmote(moment: number): { readonly emote: number; readonly ms: number } {
  const { emojiType: emotes, delayTime } = AIEmojiGroupTableDataUtils.getDataByGroup(moment)!
  const [least, most] = delayTime
  return {
    emote: emotes[Math.floor(clock.random() * emotes.length)],
    ms: least + clock.random() * (most - least),
  }
}

/** Those of this kind of battle. */
export const quickWords = (): FightChatWordTableData[] =>
  (FightChatWordTypeTableDataUtils.getWordArrayByType(VOPveControl.getInstance().gameMod) ?? []).flatMap(
    ({ wordID }) => FightChatWordTableData.getData(wordID) ?? [],
  )
