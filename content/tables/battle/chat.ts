import { AssetType } from '../../../src/common/assets/AssetType'
import { SoundId } from '../../../src/common/sound/SoundId'
import { RobotMoment } from '../../../src/modules/battle/public_ui/panel_pve_play/robotMoments'
import { ItemExpressionTableData } from '../../../src/staticdata/fashion'
import { CSVAnimationData } from '../../../src/staticdata/looks'
import {
  AIEmojiGroupTableData,
  FightChatWordTableData,
  FightChatWordTypeTableData,
} from '../../../src/staticdata/monsters'
import { type Emote, emotes } from '../../emotes'
import { rows } from '../../rows'

const FIRST_PHRASE = 815001
const PHRASES = ['hello', 'luck', 'nice', 'oops', 'thanks', 'game', 'hold', 'merge'] as const

/** By fight pattern: between rivals, between partners. */
const OFFERED: Record<number, readonly (typeof PHRASES)[number][]> = {
  1: ['hello', 'luck', 'nice', 'oops', 'thanks', 'game'],
  2: ['hello', 'hold', 'nice', 'merge', 'oops', 'thanks'],
}

export const phrases = rows(
  FightChatWordTableData,
  PHRASES.map((name, at) => ({
    id: FIRST_PHRASE + at,
    text_word: `fight_phrase_${name}` as const,
    soundId: SoundId.chirp,
  })),
)

export const phrasesByPattern = rows(
  FightChatWordTypeTableData,
  Object.entries(OFFERED).flatMap(([pattern, names]) =>
    names.map(name => ({ type: Number(pattern), wordID: FIRST_PHRASE + PHRASES.indexOf(name) })),
  ),
)

export const emoteRows = rows(
  ItemExpressionTableData,
  Object.entries(emotes).map(([text, { id }]) => ({ id, text, animationId: id, soundId: SoundId.chirp })),
)

const { grin, laugh, cool, shock, cry, angry } = emotes
const robotShows = (groupID: number, delayTime: number[], ...shown: Emote[]) => ({
  groupID,
  delayTime,
  emojiType: shown.map(({ id }) => id),
})

/** What robots show, after at least and at most so many ms. */
export const robotEmotes = rows(AIEmojiGroupTableData, [
  robotShows(RobotMoment.begun, [20_000, 60_000], grin, cool),
  robotShows(RobotMoment.lastLife, [800, 2000], shock, cry, angry),
  robotShows(RobotMoment.spokenTo, [1000, 1600], grin, laugh, cool, shock, cry, angry),
])

export const emoteFilms = rows(
  CSVAnimationData,
  Object.entries(emotes).map(([name, { id }]) => ({
    id,
    name,
    assetType: AssetType.picture,
    animationName: name,
    animationXml: 'emotes',
    animationTexture: 'effect/emotes.png',
    anchorX: 0.5,
    anchorY: 0.5,
  })),
)
