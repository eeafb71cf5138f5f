import { GemRight } from '../src/modules/herocultivatemain/legendstone/gemRights'
import { ItemId } from '../src/modules/item_datas/itemKinds'
import type { ForEach } from '../src/utils/ForEach'
import { type Gem, gems } from './gear/gems'
import type { Text } from './roster/terms'
import { item } from './rows'
import { upTo } from './upTo'

// Legend gems as items. Some are worn by a team and give it a skill; the others only add to a prize.

export const DUSTS = [81, 82, 83]
/** So much dust becomes one of the next kind. */
export const DUST_PER_FINER = 5
/** By quality, from purple on: what a spare shard becomes. */
export const SHARD_WORTH = [item(DUSTS[0], 4), item(DUSTS[1], 1), item(DUSTS[1], 2)]
/** For the awakened stars of purple, orange and red gems. */
export const STAR_STONES = [84, 85, 86]
export const TOP_LEVEL = 20
/** So many stars are gained by fragments; as many again awaken them. */
export const PLAIN_STARS = 5
export const STARS = upTo(2 * PLAIN_STARS)
export const COMPOSE_NEED = 20

interface LegendGem {
  readonly id: number
  readonly quality: number
  readonly drawing: string
  readonly called: readonly [string, string]
  readonly worn?: Gem
  /** It adds `each` of an item for every star. */
  readonly right?: { readonly kind: number; readonly item: number; readonly each: number }
}

const worn = (id: number, quality: number, gem: Gem, ...called: [string, string]): LegendGem => ({
  id,
  quality,
  called,
  drawing: gem.drawing,
  worn: gem,
})

// biome-ignore format: an entry a line
const declared: readonly LegendGem[] = [
  worn(625701, 3, gems.rose, '玫瑰宝石', 'Rose Gem'),
  worn(625702, 3, gems.jade, '翡翠之心', 'Jade Heart'),
  worn(625703, 4, gems.tide, '潮汐宝石', 'Tide Gem'),
  worn(625704, 4, gems.ember, '余烬宝石', 'Ember Gem'),
  worn(625705, 5, gems.time, '时光宝石', 'Time Gem'),
  { id: 15001, quality: 3, drawing: 'crescent-gem', called: ['新月宝石', 'Crescent Gem'], right: { kind: GemRight.monthCard, item: ItemId.diamond, each: 2 } },
  { id: 15002, quality: 3, drawing: 'sunrise-gem', called: ['朝阳宝石', 'Sunrise Gem'], right: { kind: GemRight.monthCard, item: ItemId.gold, each: 30 } },
  { id: 15003, quality: 4, drawing: 'full-moon-gem', called: ['满月宝石', 'Full Moon Gem'], right: { kind: GemRight.luxuryCard, item: ItemId.diamond, each: 5 } },
  { id: 15004, quality: 4, drawing: 'halo-gem', called: ['星环宝石', 'Halo Gem'], right: { kind: GemRight.luxuryCard, item: ItemId.rainbow, each: 1 } },
  { id: 15005, quality: 5, drawing: 'triumph-gem', called: ['凯旋宝石', 'Triumph Gem'], right: { kind: GemRight.victory, item: ItemId.gold, each: 5 } },
]

export const legendGems = declared.map((gem, at) => ({ ...gem, fragmentId: 625721 + at }))

// All in percent.
/** Attack of all heroes, for each level of a gem that is owned, by the dust that the level takes. */
export const ATTACK_PER_LEVEL = [0.2, 0.5, 1]
/** Critical damage of all heroes, for each star of a gem that is owned. */
export const CRIT_PER_STAR = 2
/** Attack of the team that wears it, for each star after the first. */
export const ATTACK_PER_STAR = 2

const PRIZES: ForEach<typeof GemRight, Text> = {
  [GemRight.monthCard]: {
    ch: '持有终身卡时，月卡每日',
    en: "With the lifetime card, your month card's daily",
  },
  [GemRight.luxuryCard]: {
    ch: '持有终身卡时，豪华月卡每日',
    en: "With the lifetime card, your luxury card's daily",
  },
  [GemRight.victory]: { ch: '对战胜利', en: 'Versus victory' },
}

const CURRENCIES: Readonly<Record<number, readonly [string, string]>> = {
  [ItemId.gold]: ['金币', 'gold'],
  [ItemId.diamond]: ['钻石', 'diamonds'],
  [ItemId.rainbow]: ['彩虹豆', 'rainbow beans'],
}

/** The lines of all stars that are reached shine together, so those of later ones tell that they don't add up. */
function passiveOf({ right }: LegendGem, star: number): Text {
  const [to, risesTo, riseTo] = star > 1 ? ['升至', ' rises to', ' rise to'] : ['', '', '']
  const crit = {
    ch: `全体暴击伤害${to}+${CRIT_PER_STAR * star}%`,
    en: `All heroes' crit damage${risesTo} +${CRIT_PER_STAR * star}%`,
  }
  if (!right) return crit
  const [ch, en] = CURRENCIES[right.item]
  const [prize, count] = [PRIZES[right.kind], right.each * star]
  return {
    ch: `${crit.ch}。${prize.ch}${ch}${to}+${count}`,
    en: `${crit.en}. ${prize.en} ${en}${en.endsWith('s') ? riseTo : risesTo} +${count}`,
  }
}

/** Where nothing is sold, nobody can get the card that its prize comes with. */
const needsCard = ({ right }: LegendGem): boolean => !!right && right.kind !== GemRight.victory

export const legendGemWords: Record<string, Text> = Object.fromEntries([
  ...legendGems.flatMap(gem => {
    const [ch, en] = gem.called
    return [
      [`item_name_${gem.id}`, { ch, en }],
      [`item_name_${gem.fragmentId}`, { ch: `${ch}碎片`, en: `${en} Shard` }],
      ...STARS.map(star => [`legend_gem_passive_${gem.id}_${star}`, passiveOf(gem, star)]),
      ...(needsCard(gem)
        ? STARS.map(star => [
            `legend_gem_passive_${gem.id}_${star}_unsold`,
            passiveOf({ ...gem, right: undefined }, star),
          ])
        : []),
    ]
  }),
  ...STARS.slice(1).map(star => {
    const percent = ATTACK_PER_STAR * (star - 1)
    return [
      `legend_gem_active_${star}`,
      { ch: `佩戴时，星级加成：攻击+${percent}%`, en: `While worn, its stars give ${percent}% more attack` },
    ]
  }),
])

/** What shines behind the gems of each quality. */
export const gemLights = ['#e2b8ff', '#ffe07a', '#ffb0a0'].map((colour, at) => ({
  quality: 3 + at,
  colour,
  animation: 43101 + at,
  file: `gemLight${3 + at}`,
}))
