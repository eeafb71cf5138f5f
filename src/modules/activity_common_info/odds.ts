/*
 * Turns table rows into the lines of an odds list. Rebate cards are read out of words; other ids
 * become chances, taken from the draw pools or, if these give none, from the listed skins. Chances
 * carry bare weights from either source, and `grouped` alone turns them into percentages of their
 * sum, so the weights need not add up to 100.
 */
import { withCommas } from '@/engine/text/withCommas'
import { word } from '@/globals/word'
import { type Drop, DropType } from '@/modules/item_datas/itemKinds'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { ActivityCommonInfoTableDataUtils } from '@/modules/utils/activities'
import {
  ActivityBraveTreasureTableDataUtils,
  ActivityLuckDrawGroupTableDataUtils,
  ActivityLuckDrawPoolTableDataUtils,
} from '@/modules/utils/draws'
import { game } from '@/modules/utils/game'
import { ItemTableData } from '@/staticdata/items'
import { ItemHeroSkinTableData } from '@/staticdata/looks'
import { ItemUtils } from '@/utils/ItemUtils'
import { sumOf } from '@/utils/sumOf'
import { OddsOf } from './openInfo'

/** A line of the odds; with a quality it heads a group. */
export interface OddsLine {
  readonly name: string
  readonly amount: string
  readonly icon?: string
  readonly quality?: number
}

/**
 * The weight counts only in relation to the others. The kind picks the group, and the quality
 * splits up only the usual ones.
 */
interface Chance {
  readonly name: string
  readonly icon: string
  readonly quality: number
  readonly weight: number
  readonly kind: 'special' | 'usual' | 'limited'
}

const SPECIAL = 1
const OTHER_REWARDS = 4

export function oddsOf(id: number): OddsLine[] {
  // The order here is the order on the screen: qualities 4, 3, 2, 1, then the other rewards.
  if (id === OddsOf.rebateCards) return [3, 2, 1, 0, OTHER_REWARDS].flatMap(cardsOf)
  const drawn = chancesInPools(id)
  return grouped(drawn.length ? drawn : listedChances(id))
}

/** What stands above the odds. */
export function introductionOf(id: number): string {
  // The first group with a protect number other than 0 wins, and its number goes into the text.
  // This test comes before the pool test, so an activity that meets both gets the text with the
  // number.
  const best = ActivityLuckDrawGroupTableDataUtils.getGroupVec(id)?.find(group => group.protectNum)
  if (best) return word('event_odds_sure', best.protectNum)
  if (ActivityBraveTreasureTableDataUtils.getPoolGroupData(id)) return word('event_odds_each')
  if (id === OddsOf.rebateCards) return word('activity_open_rebate_help_tips_info')
  return word(id === OddsOf.legendGems ? 'txt_legend_gem_commoninfo' : 'txt_skin_draw_commoninfo')
}

/** The word lists the cards: "name|total,name|total". */
function cardsOf(kind: number): OddsLine[] {
  // "A|10%,B|5%" gives a heading and two item lines, A with 10% and B with 5%. The items carry no
  // quality, which is what keeps them from becoming headings.
  const cards = word(`open_rabate_card_help_info_${kind}` as string).split(',')
  // Kinds 0 to 3 become qualities 1 to 4. Kind 4 becomes 0, which has no quality name and takes a
  // word instead.
  const quality = kind === OTHER_REWARDS ? 0 : kind + 1
  const name = quality ? ItemUtils.getQualityName(quality) : word('event_odds_other')
  return [
    { name, quality, amount: word(`open_rabate_card_help_total_num_${kind}` as string) },
    ...cards.map(card => card.split('|')).map(([name, amount]) => ({ name: name.replace('\n', ''), amount })),
  ]
}

/** From the rows by which the server draws, so that the two never differ. */
function chancesInPools(activityID: number): Chance[] {
  const groups = ActivityLuckDrawGroupTableDataUtils.getGroupVec(activityID) ?? []
  // Groups that are not grand add an empty list, which flattening removes, so only grand group ids
  // remain.
  const grand = (ActivityBraveTreasureTableDataUtils.getPoolGroupData(activityID) ?? []).flatMap(
    ({ isGrand, groupId }) => (isGrand ? groupId : []),
  )
  return groups.flatMap(({ group, pool, probability, protectNum }) => {
    const prizes = drawnForMe(ActivityLuckDrawPoolTableDataUtils.getPoolPrize(pool) ?? [])
    // A group's probability is shared out by weight among the prizes left by the filter: 20 with
    // weights 1 and 3 gives 5 and 15. Dividing by the filtered sum hands the share of a dropped
    // skin to the others in its group.
    return prizes.flatMap(prize =>
      chanceOf(
        prize,
        (probability * prize.weight) / weightOf(prizes),
        protectNum > 0 || grand.includes(group),
      ),
    )
  })
}

/** A skin for a week comes only for a hero whom the player has. */
function drawnForMe<Prize extends Drop>(pool: readonly Prize[]): readonly Prize[] {
  const wearable = pool.filter(({ dropID }) => {
    // A hero is found only for a prize that has both an expiry time and a skin row. Everything
    // else passes the filter untouched.
    const heroID = ItemTableData.getData(dropID)?.expiryTime && ItemHeroSkinTableData.getData(dropID)?.heroID
    return !heroID || game.ownCount(heroID, DropType.item)
  })
  // If nobody can wear anything in the pool, the whole pool counts, so that its group still
  // appears in the odds.
  return wearable.length ? wearable : pool
}

/**
 * Gives a list of one or none, so that `flatMap` drops a prize for which no item is found. A top
 * prize stays special even if it expires.
 */
function chanceOf(prize: Drop, weight: number, isTop: boolean): Chance[] {
  const item = VODropItemControl.getInstance().getVoItemByDropItem(prize)
  if (!item) return []
  const { quality = 0, expiryTime } = item.baseData ?? {}
  const name = prize.dropNum > 1 ? `${item.getName()} x${withCommas(prize.dropNum)}` : item.getName()
  return [
    {
      name,
      icon: item.getIcon(),
      quality,
      weight,
      kind: isTop ? 'special' : expiryTime ? 'limited' : 'usual',
    },
  ]
}

/** For a draw whose pools the client doesn't know. */
function listedChances(id: number): Chance[] {
  const rows = ActivityCommonInfoTableDataUtils.getSkinInfoDataByActivityID(id) ?? []
  return rows.map(({ skinID, quality, type, probability, time_probability }) => {
    const item = ItemTableData.getData(skinID)
    const what = { name: word(item?.name_word ?? ''), icon: item?.icon ?? '', quality }
    // Legend gems ignore the special type. In this list an expiry time outranks it too, unlike in
    // the pools, and takes its weight from `time_probability`.
    const isSpecial = type === SPECIAL && id !== OddsOf.legendGems
    return item?.expiryTime
      ? { ...what, weight: time_probability, kind: 'limited' }
      : { ...what, weight: probability, kind: isSpecial ? 'special' : 'usual' }
  })
}

const weightOf = (some: readonly { weight: number }[]): number => sumOf(some, ({ weight }) => weight)

/** First the top prizes, then each quality from the best, then what lasts only for a time. */
function grouped(all: readonly Chance[]): OddsLine[] {
  // A weight of 5 out of 40 gives "12.50", and `Number` trims that to 12.5%. If all weights are 0
  // the divisor becomes 1, so the share is 0% and not NaN. Each share is rounded by itself, so the
  // lines may miss their heading's total by a little.
  const share = (some: readonly Chance[]): string =>
    `${Number(((100 * weightOf(some)) / (weightOf(all) || 1)).toFixed(2))}%`
  // The heading carries the share of its whole group, and the items under it their own. An empty
  // group gives no heading either.
  const group = (name: string, quality: number, some: readonly Chance[]): OddsLine[] =>
    some.length
      ? [
          { name, quality, amount: share(some) },
          ...some.map(one => ({ name: one.name, icon: one.icon, amount: share([one]) })),
        ]
      : []
  const ofKind = (kind: Chance['kind']): Chance[] => all.filter(one => one.kind === kind)
  const special = ofKind('special')
  const usual = ofKind('usual')
  // Each quality once, highest first, so quality 0, the other rewards, comes last.
  const qualities = [...new Set(usual.map(({ quality }) => quality))].sort((a, b) => b - a)
  // With no special prizes `Math.max` gives -Infinity, but the empty group is dropped before that
  // is used.
  return [
    ...group(word('event_odds_special'), Math.max(...special.map(({ quality }) => quality)), special),
    ...qualities.flatMap(quality =>
      group(
        quality ? ItemUtils.getQualityName(quality) : word('event_odds_other'),
        quality,
        usual.filter(one => one.quality === quality),
      ),
    ),
    ...group(word('event_odds_limited'), 0, ofKind('limited')),
  ]
}
