import { AssetType } from '../../../src/common/assets/AssetType'
import { ItemExpressionTableData } from '../../../src/staticdata/fashion'
import { CSVAnimationData } from '../../../src/staticdata/looks'
import { FightChatWordTableData, FightChatWordTypeTableData } from '../../../src/staticdata/monsters'
import { SoundId } from '../../battleSounds'
import { emotes } from '../../emotes'
import { rows } from '../../rows'

const FIRST_PHRASE = 815_001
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
  Object.entries(emotes).map(([text, [id]]) => ({ id, text, animationId: id, soundId: SoundId.chirp })),
)

export const emoteFilms = rows(
  CSVAnimationData,
  Object.entries(emotes).map(([name, [id]]) => ({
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
