import { ShopActivity } from './mall'
import type { Text } from './roster/terms'
import { plainStones, rareStones } from './runeStones'

const ofQuality = (quality: number) => plainStones.filter(stone => stone.quality === quality)

/**
 * The stones of the shop's draw, from the best pool to the plainest, with their chances in ten thousand. The rest are
 * materials.
 */
export const runePools = [
  { chance: 500, stones: [...ofQuality(4), ...rareStones] },
  { chance: 1500, stones: ofQuality(3) },
  { chance: 3000, stones: ofQuality(2) },
  { chance: 3500, stones: ofQuality(1) },
]

/** From the plainest. */
export const qualityNames = [
  ['普通', 'Common'],
  ['稀有', 'Rare'],
  ['史诗', 'Epic'],
  ['传说', 'Legend'],
  ['神话', 'Myth'],
]

/** In percent, by quality from 1. */
const odds = qualityNames.map((_, below) => {
  const shares = runePools.map(({ chance, stones }) => {
    const fitting = stones.filter(({ quality }) => quality === below + 1)
    return (chance * fitting.length) / stones.length
  })
  return Number((shares.reduce((sum, share) => sum + share) / 100).toFixed(1))
})

/** 0 stands for the materials. */
export const drawnQualities = [0, ...odds.map((_, below) => below + 1)]
const materials = Number((100 - odds.reduce((sum, share) => sum + share)).toFixed(1))
const keyOf = (quality: number): string => `rune_stone_quality_${ShopActivity.runeDraw}0${quality}`

export const runeDrawWords: Record<string, Text> = Object.fromEntries([
  ...qualityNames.map(([ch, en], below) => [
    keyOf(below + 1),
    { ch: `${ch}符石：${odds[below]}%`, en: `${en} rune stone: ${odds[below]}%` },
  ]),
  [keyOf(0), { ch: `符石材料：${materials}%`, en: `Materials: ${materials}%` }],
])
