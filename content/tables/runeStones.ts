import { RuneGood, StoneLabel, TOP_QUALITY } from '../../src/modules/game_rune_stone/inlay'
import { VoRunesType } from '../../src/modules/game_runes/vos/VoRunesType'
import {
  CSVRuneStoneTypeTableData,
  ItemGemCompositeTableData,
  ItemGemConvertTableData,
  ItemGemTableData,
  ItemRuneTableData,
} from '../../src/staticdata/gems'
import { BattleArrayGemTableData, PVECondAttrTableData } from '../../src/staticdata/towers'
import { drops } from '../drops'
import { item, rows } from '../rows'
import {
  allStones,
  oldRunes,
  parts,
  plainStones,
  QUALITIES,
  RARE_NEEDS,
  rareStones,
  stoneIcon,
  stoneId,
  stoneWords,
} from '../runeStones'

/** The role levels at which a part's slots open. */
const OPEN_AT = [1, 10, 20, 30, 40]
const FIGHT_VALUES = [20, 35, 55, 80, 120, 180]
const STONES_PER_COMPOSITE = 3
/** Against 10 for a plain stone. */
const RARE_WEIGHT = 4

export const slots = rows(
  BattleArrayGemTableData,
  parts.flatMap(({ id: slotType }, before) =>
    OPEN_AT.map((condLevel, at) => ({ id: OPEN_AT.length * before + at + 1, slotType, condLevel })),
  ),
)

export const stones = rows(ItemGemTableData, [
  ...plainStones.map(({ id, part, word, quality, amount, gain }) => ({
    id,
    slotType: part.id,
    type: word.id,
    suitType: word.id,
    wordType: word.id,
    attrValue: Math.round(100 * amount),
    baseFightValue: FIGHT_VALUES[quality - 1],
    ...gain,
  })),
  ...rareStones.map(({ id, part, word, type, quality }) => ({
    id,
    slotType: part.id,
    type,
    suitType: word.id,
    wordType: word.id,
    rare: 1,
    pvpCondAttrID: [id],
    baseFightValue: 2 * FIGHT_VALUES[quality - 1],
  })),
])

export const conditions = rows(
  PVECondAttrTableData,
  rareStones.map(({ id, word, gain }) => ({ id, condition: [word.id, RARE_NEEDS], ...gain })),
)

export const labels = rows(CSVRuneStoneTypeTableData, [
  ...parts.map(({ id }) => ({
    type: StoneLabel.part,
    typeId: id,
    name: `rune_stone_part_${id}`,
    icon: stoneIcon('part', id),
    partSort: parts.length - id,
  })),
  ...stoneWords.map(({ id }) => ({
    type: StoneLabel.school,
    typeId: id,
    name: `rune_stone_word_part_type_school_${id}`,
    icon: stoneIcon('school', id),
    suitType: [id],
  })),
  ...[1, 2, 3, 4, 5].map(id => ({
    type: StoneLabel.source,
    typeId: id,
    name: 'rune_stone_source',
    sortIndex: id,
  })),
  ...stoneWords.map(({ id, type }) => ({
    type: StoneLabel.word,
    typeId: id,
    name: `rune_stone_word_${id}`,
    icon: stoneIcon('school', id),
    attrType: type,
  })),
])

const composites = parts.flatMap(({ id: slotType }) =>
  QUALITIES.filter(quality => quality < TOP_QUALITY).map(quality => ({
    slotType,
    quality,
    itemNum: STONES_PER_COMPOSITE,
    compositePoolID: 725000 + 10 * slotType + quality,
  })),
)

export const compositeRows = rows(ItemGemCompositeTableData, composites)

/** A composite is any stone of the same part and the next quality. */
export const compositePools = drops(
  composites.map(({ compositePoolID, slotType, quality }) => ({
    id: compositePoolID,
    pool: allStones
      .filter(stone => stone.part.id === slotType && stone.quality === quality + 1)
      .map(stone => ({ weight: 'type' in stone ? RARE_WEIGHT : 10, gives: item(stone.id) })),
  })),
)

export const oldRuneRows = rows(
  ItemRuneTableData,
  oldRunes.map(({ id, rune }) => ({
    id,
    runeID: rune.id,
    runeLevel: VoRunesType.RUNE_LEVEL_1,
    holeType: VoRunesType.FINAL_RUNE_SLOT,
    startUsing: 1,
  })),
)

export const conversions = rows(
  ItemGemConvertTableData,
  oldRunes.map(({ id }, at) => ({
    id,
    multiplier: 1,
    convertItem: [item(stoneId(2 * at + 1, at + 1, 4)), item(RuneGood.dust, 30)],
  })),
)
