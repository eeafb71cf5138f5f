import { DropType, ItemId } from '../../src/modules/item_datas/itemKinds'
import { ScoreAchievementTableData } from '../../src/staticdata/leagues'
import {
  ThemeBoxBuyExtraTableData,
  ThemeBoxLevelTableData,
  ThemeBoxTableData,
  TimeLockBoxPositionTableData,
} from '../../src/staticdata/shop'
import { DAY_SECONDS, HOUR_SECONDS } from '../../src/utils/localDay'
import { chests, GOLDEN_KEY, RandomChest } from '../chests'
import { emotes } from '../emotes'
import { rainbows } from '../prizes'
import { item, rows } from '../rows'
import { SEASON_DAYS } from '../seasons'
import { settings } from '../settings'
import { products } from '../shop'
import { ThemeBox, themePictures } from '../themeBox'

const { gold, diamond } = ItemId

export const slots = rows(
  TimeLockBoxPositionTableData,
  [1, 2, 3, 4].map(id => ({ id, conditionLevel: 1 })),
)

export const trophyRoad = rows(
  ScoreAchievementTableData,
  [30, 100, 200, 300, 450, 600, 800, 1000, 1250, 1500, 1800, 2100, 2500, 3000, 3500, 4000].map(
    (needMaxScore, i) => ({
      id: i + 1,
      needMaxScore,
      scoreReward: [
        [item(gold, 300 + 150 * i), item(chests.silver.id), item(diamond, 20 + 5 * i), item(GOLDEN_KEY)][
          i % 4
        ],
      ],
      privilegeScoreReward: [
        [
          item(diamond, 40 + 20 * i),
          item(chests.golden.id),
          item(gold, 1000 + 300 * i),
          item(chests.magic.id),
        ][i % 4],
      ],
    }),
  ),
)

const LEVELS = 30
const SUPER_LEVELS = 5
const SEASON_EMOTE = emotes.starStruck.id
const EMOTE_LEVEL = 15
/** What the list of a pass shows first. */
const BEST: readonly number[] = [SEASON_EMOTE, RandomChest.legend, chests.royal.id]
/** So many are open from the first day on; then one more every 18 hours. */
const OPEN_AT_ONCE = 8

function prizesAt(level: number) {
  if (level > LEVELS)
    return { rechargePrize: [item(level === LEVELS + SUPER_LEVELS ? chests.royal.id : chests.legend.id)] }
  if (level % 10 === 0) return { prize: [item(chests.magic.id)], rechargePrize: [item(RandomChest.legend)] }
  if (level % 5 === 0)
    return {
      prize: [item(chests.golden.id)],
      // Whoever has the emote from an earlier season is shown what comes with it.
      rechargePrize: [...(level === EMOTE_LEVEL ? [item(SEASON_EMOTE)] : []), item(RandomChest.epicChoice)],
    }
  const turn = (level - 1) % 5
  return {
    prize: [
      [item(gold, 200 + 20 * level), item(chests.wooden.id), item(diamond, 10), item(RandomChest.luckyBag)][
        turn
      ],
    ],
    rechargePrize: [
      [item(diamond, 60), item(gold, 1500 + 100 * level), item(GOLDEN_KEY), rainbows(12)][turn],
    ],
  }
}

const levelsOf = (boxID: number, count: number) =>
  Array.from({ length: count }, (_, i) => {
    const boxLevel = i + 1
    const highlight = Math.ceil(boxLevel / 5) * 5
    return {
      boxID,
      boxLevel,
      // Four battles and a co-op one a day lead through a season's levels.
      maxExp: 18 + i,
      upCost: [item(diamond, 40 + 2 * i)],
      prizeBeginTime: Math.max(0, Math.min(boxLevel, LEVELS) - OPEN_AT_ONCE) * 18 * HOUR_SECONDS,
      ...prizesAt(boxLevel),
      showPrizeIcon: `ui/icon/item/${prizesAt(highlight).rechargePrize[0].dropID}.png`,
      showPrizeWord: themePictures.level(highlight),
    }
  })

const levels = levelsOf(ThemeBox.royal, LEVELS + SUPER_LEVELS)

export const themeLevels = rows(ThemeBoxLevelTableData, [...levels, ...levelsOf(ThemeBox.winter, LEVELS)])

/** All that these levels give to a pass, each thing once; the best comes first, and is marked. */
function passPrizes(from: number, to: number) {
  const all = levels.slice(from, to).flatMap(({ rechargePrize }) => rechargePrize)
  return [...new Set(all.map(({ dropID }) => dropID))]
    .map(id => ({
      ...item(
        id,
        all.reduce((sum, drop) => sum + (drop.dropID === id ? drop.dropNum : 0), 0),
      ),
      showLabel: Number(BEST.includes(id)),
    }))
    .toSorted((a, b) => b.showLabel - a.showLabel)
}

const themeOf = (id: number) => ({
  id,
  lastTime: SEASON_DAYS * DAY_SECONDS,
  virtualItemId: DropType.themeMedals,
  themebg: themePictures.banner(id),
  themebgCharge: themePictures.banner(id),
  titalUrl: themePictures.title(id),
  phizId: SEASON_EMOTE,
  specialRewardItem: passPrizes(0, LEVELS),
})

export const themes = rows(ThemeBoxTableData, [
  {
    ...themeOf(ThemeBox.royal),
    allRewardItem: [...passPrizes(LEVELS, levels.length), ...passPrizes(0, LEVELS)],
    superRewardItem: passPrizes(LEVELS, levels.length),
  },
  themeOf(ThemeBox.winter),
])

export const lateBonus = rows(
  ThemeBoxBuyExtraTableData,
  Object.values(ThemeBox).map(id => ({
    id,
    prize: [item(ItemId.doubleMedalCard)],
    bubble_icon: `ui/icon/item/${ItemId.doubleMedalCard}.png`,
  })),
)

export const passes = products([
  { id: settings.themeboxbuyvip_rechargeID.value, money: 3000, name: 'themebox_pass' },
  { id: settings.themeboxbuymax_rechargeID.value, money: 9800, name: 'themebox_super_pass' },
  { id: settings.themeboxbuysupervip_rechargeID.value, money: 6800, name: 'themebox_super_pass' },
])
