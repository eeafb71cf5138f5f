import { word } from '@/globals/word'
import { ActivityCommonInfoTableDataUtils } from '@/modules/utils/activities'
import type { ActivitySkinCommoniInfoTableData } from '@/staticdata/activities'
import { ItemTableData } from '@/staticdata/items'
import { ItemUtils } from '@/utils/ItemUtils'
import { OddsOf } from './openInfo'

/** A line of the odds; with a quality it heads a group. */
export interface OddsLine {
  readonly name: string
  readonly amount: string
  readonly quality?: number
}

type Chance = ActivitySkinCommoniInfoTableData

const SPECIAL = 1
const OTHER_REWARDS = 4

export function oddsOf(id: number): OddsLine[] {
  if (id === OddsOf.rebateCards) return [3, 2, 1, 0, OTHER_REWARDS].flatMap(cardsOf)
  const rows = ActivityCommonInfoTableDataUtils.getSkinInfoDataByActivityID(id) ?? []
  return id === OddsOf.legendGems ? gemOdds(rows) : skinOdds(rows)
}

/** The word lists the cards: "name|total,name|total". */
function cardsOf(kind: number): OddsLine[] {
  const cards = word(`open_rabate_card_help_info_${kind}` as string).split(',')
  const quality = kind === OTHER_REWARDS ? 0 : kind + 1
  const name = quality ? ItemUtils.getQualityName(quality) : word('event_odds_other')
  return [
    { name, quality, amount: word(`open_rabate_card_help_total_num_${kind}` as string) },
    ...cards.map(card => card.split('|')).map(([name, amount]) => ({ name: name.replace('\n', ''), amount })),
  ]
}

function gemOdds(rows: readonly Chance[]): OddsLine[] {
  const group = grouper(rows, row => row.probability)
  return [5, 4, 3, 2, 1].flatMap(quality =>
    group(
      quality,
      rows.filter(row => row.quality === quality),
    ),
  )
}

function skinOdds(rows: readonly Chance[]): OddsLine[] {
  const isLasting = ({ skinID }: Chance): boolean => !ItemTableData.getData(skinID)?.expiryTime
  const group = grouper(rows, row => (isLasting(row) ? row.probability : row.time_probability))
  const usual = rows.filter(row => isLasting(row) && row.type !== SPECIAL)
  return [
    ...group(
      1,
      rows.filter(row => isLasting(row) && row.type === SPECIAL),
      word('event_odds_special'),
    ),
    ...[...new Set(usual.map(row => row.quality))].flatMap(quality =>
      group(
        quality,
        usual.filter(row => row.quality === quality),
      ),
    ),
    ...group(
      0,
      rows.filter(row => !isLasting(row)),
      word('event_odds_limited'),
    ),
  ]
}

/** Makes the lines of one group, with its shares of all rows. An empty group has none. */
function grouper(all: readonly Chance[], weightOf: (row: Chance) => number) {
  const sum = (rows: readonly Chance[]): number => rows.reduce((total, row) => total + weightOf(row), 0)
  const share = (rows: readonly Chance[]): string =>
    `${Number(((100 * sum(rows)) / (sum(all) || 1)).toFixed(2))}%`
  const lineOf = (row: Chance): OddsLine => ({
    name: word(ItemTableData.getData(row.skinID)?.name_word ?? ''),
    amount: share([row]),
  })
  return (quality: number, rows: readonly Chance[], name = ItemUtils.getQualityName(quality)): OddsLine[] =>
    rows.length ? [{ name, quality, amount: share(rows) }, ...rows.map(lineOf)] : []
}
