import { RuneGood } from '../../src/modules/game_rune_stone/inlay'
import { BagKind, ItemType } from '../../src/modules/item_datas/itemKinds'
import { runeStone } from '../art/runeStones'
import { type Goods, stacking } from '../items'
import { oldRunes, plainStones, rareStones } from '../runeStones'
import type { WordKey } from '../words'

const stone = { ...stacking, type: ItemType.runeStone }

export default [
  { id: RuneGood.dust, drawing: 'rune-dust', quality: 3, ...stacking },
  { id: RuneGood.essence, drawing: 'rune-essence', quality: 5, ...stacking },
  ...plainStones.map(({ id, part, word, quality }) => ({
    id,
    quality,
    ...stone,
    name_word: `rune_stone_name_${part.id}_${word.id}` as WordKey,
    source_word: `rune_stone_gain_${word.id}_${quality}` as WordKey,
    drawing: () => runeStone(part.corners, word.colour, word.drawing),
  })),
  ...rareStones.map(({ id, part, word, quality, rune }) => ({
    id,
    quality,
    ...stone,
    ...(rune && { info_word: `gear_info_${rune.id}` as WordKey }),
    drawing: () => runeStone(part.corners, word.colour, word.drawing, true),
  })),
  ...oldRunes.map(({ id, rune }) => ({
    id,
    drawing: rune.drawing,
    quality: 4,
    type: ItemType.rune,
    bag: BagKind.oldRunes,
    canStacking: true,
    name_word: `gear_name_${rune.id}` as WordKey,
    source_word: 'rune_convert_source' as const,
  })),
] satisfies Goods[]
