import { SHARD_TRADES } from '../../src/modules/herocultivatemain/legendstone/gemRights'
import {
  ItemLegendGemFragmentDecomposeTableData,
  ItemLegendGemLevelTableData,
  ItemLegendGemStarTableData,
  ItemLegendGemTableData,
} from '../../src/staticdata/gems'
import { ItemDustSynthesisClientTableData } from '../../src/staticdata/items'
import { CSVBoneTableData } from '../../src/staticdata/looks'
import { SpecialRightsValueTableData } from '../../src/staticdata/shop'
import { Attribute, attribute } from '../heroes'
import {
  ATTACK_PER_LEVEL,
  ATTACK_PER_STAR,
  COMPOSE_NEED,
  CRIT_PER_STAR,
  DUST_PER_FINER,
  DUSTS,
  gemLights,
  legendGems,
  PLAIN_STARS,
  SHARD_WORTH,
  STAR_STONES,
  STARS,
  TOP_LEVEL,
} from '../legendGems'
import { diamonds, gold } from '../prizes'
import { item, rows } from '../rows'
import { exchanges } from '../shop'
import type { WordKey } from '../words'

const LEVELS_PER_DUST = 7
const LEAST_QUALITY = 3
const DustExchange = { plain: 825001, fine: 825002 }
const DUST_TRADES = 825220

export const gems = rows(
  ItemLegendGemTableData,
  legendGems.map(({ id, fragmentId, worn }) => ({
    id,
    fragmentId,
    composeNeed: COMPOSE_NEED,
    awakeLevel: PLAIN_STARS,
    canWear: worn ? 1 : 0,
  })),
)

export const lights = rows(
  ItemLegendGemFragmentDecomposeTableData,
  gemLights.map(({ quality, animation }, at) => ({
    quality,
    skeleton: animation,
    output: [SHARD_WORTH[at]],
  })),
)

export const lightBones = rows(
  CSVBoneTableData,
  gemLights.map(({ animation, file }) => ({ id: animation, skUrl: `bone/${file}.json` })),
)

const dustKind = (level: number): number => Math.floor((level - 1) / LEVELS_PER_DUST)
const dustFor = (level: number) => item(DUSTS[dustKind(level)], 10 + 5 * ((level - 1) % LEVELS_PER_DUST))

const attackAt = (level: number): number =>
  level > 1 ? attackAt(level - 1) + ATTACK_PER_LEVEL[dustKind(level - 1)] : ATTACK_PER_LEVEL[0]

export const levels = rows(
  ItemLegendGemLevelTableData,
  legendGems.flatMap(({ id: gemId, quality }) =>
    Array.from({ length: TOP_LEVEL }, (_, before) => ({
      gemId,
      level: before + 1,
      attr: [attribute(Attribute.attackPercent, attackAt(before + 1))],
      cost: before + 1 < TOP_LEVEL ? [dustFor(before + 1)] : [],
      fightValueAll: 10 * quality * (before + 1),
    })),
  ),
)

const rightId = (gemId: number, star: number): number => 100 * gemId + star

export const stars = rows(
  ItemLegendGemStarTableData,
  legendGems.flatMap(({ id: gemId, quality, fragmentId, worn, right }) =>
    STARS.map(star => {
      const awaken = Math.max(0, star - PLAIN_STARS)
      const cost =
        star < PLAIN_STARS
          ? item(fragmentId, 10 * star)
          : item(STAR_STONES[quality - LEAST_QUALITY], 5 * (awaken + 1))
      return {
        gemId,
        star,
        awaken,
        cost: star < STARS.length ? [cost] : [],
        fightValueAll: 60 * quality * star,
        hurtValue: attribute(Attribute.critDamage, CRIT_PER_STAR * star),
        passiveSkillInfo: `legend_gem_passive_${gemId}_${star}` as WordKey,
        rightValIds: right ? [rightId(gemId, star)] : [],
        ...(worn && {
          activeSkills: [worn.id],
          allAttr: [attribute(Attribute.attackPercent, ATTACK_PER_STAR * (star - 1))],
          activeSkillInfo: (star > 1 ? `legend_gem_active_${star}` : `gear_info_${worn.id}`) as WordKey,
        }),
      }
    }),
  ),
)

export const rights = rows(
  SpecialRightsValueTableData,
  legendGems.flatMap(({ id, right }) =>
    right
      ? STARS.map(star => ({
          id: rightId(id, star),
          rights: right.kind,
          prize: [item(right.item, right.each * star)],
        }))
      : [],
  ),
)

/** The best dust can't be bought. */
export const dusts = rows(
  ItemDustSynthesisClientTableData,
  DUSTS.map((id, at) => ({
    id,
    synID: at ? [DUST_TRADES + at] : [],
    exchangeGroupID: Object.values(DustExchange)[at] ?? 0,
  })),
)

export const [dustTradeGroup, dustTrades] = exchanges(
  DUST_TRADES,
  DUSTS.slice(1).map((id, before) => ({
    id: DUST_TRADES + before + 1,
    price: item(DUSTS[before], DUST_PER_FINER),
    goods: item(id),
  })),
)

export const [shardTradeGroup, shardTrades] = exchanges(
  SHARD_TRADES,
  legendGems.map(({ fragmentId, quality }, at) => ({
    id: SHARD_TRADES + at + 1,
    price: item(fragmentId),
    goods: SHARD_WORTH[quality - LEAST_QUALITY],
  })),
)

export const [plainDustGroup, plainDust] = exchanges(DustExchange.plain, [
  { id: DustExchange.plain, price: gold(20), goods: item(DUSTS[0]) },
])
export const [fineDustGroup, fineDust] = exchanges(DustExchange.fine, [
  { id: DustExchange.fine, price: diamonds(5), goods: item(DUSTS[1]) },
])
