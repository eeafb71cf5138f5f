import { ChestSound } from '../../src/common/sound/SoundId'
import { BoneId } from '../../src/modules/bone/BoneId'
import { DropType, HeroQuality, ItemId, ONLY_OWNED } from '../../src/modules/item_datas/itemKinds'
import {
  FlyItemXmlTableData,
  ItemBoxSeasonTableData,
  ItemBoxTableData,
  ItemChooseBoxTableData,
} from '../../src/staticdata/items'
import { CSVBoneTableData } from '../../src/staticdata/looks'
import { SoundConfig } from '../../src/staticdata/player'
import {
  allChests,
  type Cards,
  type Chest,
  chestMoves,
  chests,
  GOLDEN_KEY,
  RandomChest,
  Shown,
} from '../chests'
import { type DropRule, drops, type Share, together } from '../drops'
import { growingGold } from '../growingGold'
import { allHeroes, heroCards } from '../heroes'
import { rainbows } from '../prizes'
import { randomBox } from '../randomBox'
import { item, rows } from '../rows'
import { seasonBonus, seasonPicture, seasons } from '../seasons'
import { settings } from '../settings'
import { exchanges } from '../shop'

/** What a training crate holds of each quality. */
const TRAINING = [
  { quality: 3, cards: 15, weight: 10 },
  { quality: 4, cards: 3, weight: 4 },
]

const dropOf = (index: number): number => 713000 + 10 * index
const boneOf = (index: number, move: (typeof chestMoves)[number]): number =>
  1_300_000 + 10 * index + chestMoves.indexOf(move)
const heroesOf = (quality: number): number[] =>
  allHeroes.flatMap(hero => (hero.quality === quality ? hero.id : []))

const money = (id: number, [least, most]: readonly [number, number]): Share => ({
  pool: [{ weight: 1, gives: item(id, least), upTo: most }],
  showType: { type: Shown.item, itemId: id },
  showNum: `${least}-${most}`,
})

function cards([quality, kinds, each, percent = 100]: Cards): Share {
  const heroes = heroesOf(quality)
  const blank = percent < 100 ? [{ weight: (100 - percent) * heroes.length }] : []
  return {
    pool: [...heroes.map(id => ({ weight: percent, gives: item(id, each) })), ...blank],
    draws: kinds,
    exclusive: true,
    showType: { type: Shown.heroes, itemId: heroes[0] },
    showNum: percent < 100 ? `${percent}%` : `x${kinds * each}`,
    previewIDList: heroes.map(heroID => ({ heroID })),
  }
}

const rulesOf = ({ gold: least, diamonds, cards: groups }: Chest, index: number): DropRule[] =>
  together(dropOf(index), [
    growingGold(least),
    ...(diamonds ? [money(ItemId.diamond, diamonds)] : []),
    ...groups.map(cards),
  ])

export const contents = drops(allChests.flatMap(rulesOf))

/** In a season, who has its hero finds rainbow beans in the better chests, too. */
const bonuses = seasons.flatMap(({ id: season, hero }) =>
  (Object.keys(seasonBonus) as (keyof typeof seasonBonus)[]).map(name => {
    const index = allChests.indexOf(chests[name])
    const ids = rulesOf(chests[name], index)[0].dropgroup ?? []
    const bonus = 714000 + 100 * index + 10 * season
    const pool = [...ids, bonus + 1].map(gives => ({ weight: 1, gives }))
    return {
      row: {
        boxID: chests[name].id,
        seasonID: season,
        successDropID: bonus,
        conditionDropItem: [heroCards(hero)],
      },
      rules: [
        { id: bonus, dropgroup: [...ids, bonus + 1], pool, draws: pool.length, exclusive: true },
        {
          ...money(ItemId.rainbow, [seasonBonus[name], seasonBonus[name]]),
          id: bonus + 1,
          showNum: `x${seasonBonus[name]}`,
          seasonShow: 1,
          seasonAddUrl: seasonPicture(season),
          seasonAddInfo: 'chest_season_bonus',
        },
      ] satisfies DropRule[],
    }
  }),
)

export const bonusDrops = drops(bonuses.flatMap(({ rules }) => rules))
export const seasonChests = rows(
  ItemBoxSeasonTableData,
  bonuses.map(({ row }) => row),
)

export const boxes = rows(
  ItemBoxTableData,
  allChests.map(({ id, slot }, index) => ({
    id,
    dropID: dropOf(index),
    isSeasonDrop: Number(bonuses.some(({ row }) => row.boxID === id)),
    openBoneID: boneOf(index, 'open'),
    jumpBoneID: boneOf(index, 'jump'),
    showHeroBoneID1: BoneId.revealCommon,
    showHeroBoneID2: BoneId.revealEpic,
    showHeroBoneID3: BoneId.revealLegend,
    unlockTime: slot?.seconds ?? 0,
    dropBoneID: boneOf(index, 'drop'),
  })),
)

export const randomBoxes = rows(ItemChooseBoxTableData, [
  randomBox(
    RandomChest.legend,
    heroesOf(4).map(id => [item(id), 1]),
  ),
  randomBox(RandomChest.luckyBag, [
    [item(ItemId.gold, 500), 45],
    [item(ItemId.gold, 2000), 15],
    [item(ItemId.diamond, 20), 25],
    [item(ItemId.diamond, 100), 5],
    [rainbows(5), 6],
    [item(GOLDEN_KEY), 4],
  ]),
  {
    ...randomBox(
      RandomChest.training,
      TRAINING.flatMap(({ quality, cards, weight }) =>
        heroesOf(quality).map(id => [item(id, cards), weight] as const),
      ),
    ),
    desc: 'chest_trains',
    condType: ONLY_OWNED,
    condCompensate: [item(ItemId.gold, 1500)],
    disableItems: heroesOf(HeroQuality.myth).map(id => item(id)),
  },
  {
    id: RandomChest.epicChoice,
    chooseNum: 1,
    desc: 'chest_choose',
    boxInfo: heroesOf(3).map(id => ({ ...item(id, 10), dropWeight: 1 })),
  },
])

export const [cooperationGroup, cooperationChest] = exchanges(settings.cooperation_box_exchange_group.value, [
  { id: 813001, price: item(settings.item_id_cooparationCard.value, 10), goods: item(chests.battle.id) },
])

export const [keyGroup, keyChests] = exchanges(
  settings.key_box_exchange_group.value,
  [1, 10].map((count, i) => ({
    id: 813002 + i,
    price: item(GOLDEN_KEY, count),
    goods: item(chests.golden.id, count),
  })),
)

export const bones = rows(CSVBoneTableData, [
  ...allChests.flatMap(({ look }, index) =>
    chestMoves.map(move => ({ id: boneOf(index, move), skUrl: `bone/chest_${look}.json#${move}` })),
  ),
  { id: BoneId.revealCommon, skUrl: 'bone/revealCommon.json' },
  { id: BoneId.revealEpic, skUrl: 'bone/revealEpic.json' },
  { id: BoneId.revealLegend, skUrl: 'bone/revealLegend.json' },
  { id: BoneId.chestLanding, skUrl: 'bone/chestLanding.json' },
])

export const sounds = rows(SoundConfig, [
  { id: ChestSound.opens, url: 'sound/chest_open.mp3' },
  { id: ChestSound.card, url: 'sound/chest_card.mp3' },
  { id: ChestSound.legend, url: 'sound/chest_legend.mp3' },
  { id: ChestSound.coins, url: 'sound/coins.mp3' },
  { id: ChestSound.landing, url: 'sound/landing.mp3' },
  { id: ChestSound.newHero, url: 'sound/new_hero.mp3' },
])

/** By the kinds of `FlyKind`: the more of a thing, the more copies fly. */
export const flights = rows(
  FlyItemXmlTableData,
  [0, DropType.score, 4, 5, 6].flatMap(type => [
    { type, num: 1, xmlName: 'fly_one.xml' },
    { type, num: 3, xmlName: 'fly_few.xml', soundID: ChestSound.coins },
    { type, num: 20, xmlName: 'fly_many.xml', soundID: ChestSound.coins },
  ]),
)
