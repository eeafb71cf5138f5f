import { clock } from '@/engine/clock'
import { VOExpressionControl } from '@/modules/game_expression/vos/VOExpressionControl'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { AIEmojiGroupTableDataUtils, FightChatWordTypeTableDataUtils } from '@/modules/utils/battle'
import { settingText } from '@/modules/utils/setting'
import { FightChatWordTableData } from '@/staticdata/monsters'
import { Camp } from '../../base/kinds'
import { VOPveControl } from '../../base/vos/VOPveControl'

// What the bubbles and the chat's window both offer.

const usualEmotes = (): number[] => settingText('battle_default_expressions').split(',').map(Number)

/** What a robot shows at such a moment, and how long it hesitates. */
export function robotsEmote(moment: number): { readonly emote: number; readonly ms: number } {
  const { emojiType: emotes, delayTime } = AIEmojiGroupTableDataUtils.getDataByGroup(moment)!
  const [least, most] = delayTime
  return {
    emote: emotes[Math.floor(clock.random() * emotes.length)],
    ms: least + clock.random() * (most - least),
  }
}

/** The emotes that a player has brought; the usual ones for whoever has none. */
export function emotesOf(camp: number): readonly number[] {
  const brought = VOGameMatchControl.getInstance().getRoleAbstract(camp).expressions
  const own = camp === Camp.own ? VOExpressionControl.getInstance().expressionIds : []
  return [brought, own].find(ids => ids.length) ?? usualEmotes()
}

/** What one can say at a tap in this kind of battle. */
export const quickWords = (): FightChatWordTableData[] =>
  (FightChatWordTypeTableDataUtils.getWordArrayByType(VOPveControl.getInstance().gameMod) ?? []).flatMap(
    ({ wordID }) => FightChatWordTableData.getData(wordID) ?? [],
  )
