/*
 * Computes what each hero costs and gains at every level, and adds the tables around heroes: shown
 * attributes, piths, calls of myth heroes, team ideas and loading screens. The level table crosses
 * all heroes with one shared list of card counts, adjusting for quality as it goes. The other
 * tables mostly derive their rows from the same hero list, so a new hero appears in them without
 * further entries, though its words and pictures must exist.
 */
import { DropType } from '../../src/modules/item_datas/itemKinds'
import {
  HeroCardGroupClientTableData,
  ItemClientHeroTableData,
  ItemHeroLevelTableData,
  ItemHeroPithTableData,
  ItemMythHeroTableData,
  SubloadingHeroTableData,
} from '../../src/staticdata/heroes'
import { SoundConfig } from '../../src/staticdata/player'
import { soundFile } from '../battleSounds'
import { Attribute, allHeroes, attribute, heroIds, jobIcon } from '../heroes'
import { attributeIcon, CARDS, elements, gainsAt, MYTH, SHOWN_ATTRIBUTES, STONES_FROM } from '../heroGrowth'
import { itemIcon } from '../items'
import { qualitySign } from '../loadingScreens'
import { Good, gold, scrolls } from '../prizes'
import { item, rows } from '../rows'
import { settings } from '../settings'
import type { WordKey } from '../words'

/**
 * Applied to the count from CARDS before it is divided by quality, so heroes of all qualities pay
 * the same gold for the same level.
 */
const GOLD_PER_CARD = 25
const EXPERIENCE_PER_LEVEL = 5
/** Percent of critical damage that each level gives to all heroes of its owner. */
const FOR_ALL = 0.2

/** Later levels cost a multiple, so that gold keeps its worth. */
const dearness = (level: number): number => (level < 5 ? 1 : Math.min(4, (level - 1) / 2))

/**
 * A step of 100 cards at level 6 costs 100 * 25 * 2.5 = 6250 gold. Stones start with one at
 * STONES_FROM and grow by one a level; below that the list holds gold alone.
 */
const costOf = (level: number, cards: number) => [
  gold(cards * GOLD_PER_CARD * dearness(level)),
  ...(level >= STONES_FROM ? [item(settings.item_id_evolve_stone.value, level - STONES_FROM + 1)] : []),
]

/**
 * The 0 appended to CARDS makes the row of the highest level, which has no card, cost or prize
 * because nothing follows it. Other rows hold the price of leaving their level. Rarer heroes need
 * fewer cards, rounded up: 10 cards become 4 at quality 3.
 */
export const heroLevels = rows(
  ItemHeroLevelTableData,
  allHeroes.flatMap(hero =>
    [...CARDS, 0].map((cards, gained) => {
      // `gained` counts the levels above the first, so level 1 gives nothing to the other heroes
      // and level 6 gives 5 * 0.2 = 1 percent.
      const level = gained + 1
      // A hero of quality 2 at level 3 is worth 50 * 3 * 3 = 450.
      const fightValue = 50 * (hero.quality + 1) * level
      return {
        heroID: hero.id,
        heroLevel: level,
        heroCard: cards ? hero.id : 0,
        needCount: Math.ceil(cards / hero.quality),
        cost: cards ? costOf(level, cards) : [],
        prize: cards ? [{ dropType: DropType.experience, dropNum: EXPERIENCE_PER_LEVEL * level }] : [],
        attr: gainsAt(hero, level),
        allAttr: gained ? [attribute(Attribute.critDamage, FOR_ALL * gained)] : [],
        fightValue,
        fightValueAll: fightValue,
        sociatyWarBorrowNum: 2 + Math.floor(level / 5),
      }
    }),
  ),
)

/**
 * Only units other than percent are listed. The lookup falls back with ?? and not ||, so an entry
 * found here is kept even when it is falsy.
 */
const UNITS: Record<number, string> = { [Attribute.attack]: '', [Attribute.interval]: 's' }

/** `info` is a word's key, since the player may change the language. */
export const shownAttributes = rows(
  ItemClientHeroTableData,
  [
    ...SHOWN_ATTRIBUTES.map(id => ({ id, info: `hero_attribute_${id}` })),
    ...elements.map(({ id }) => ({ id, info: `common_attr_type${id}` })),
  ].map(({ id, info }) => ({ id, icon: attributeIcon(id), info, symbol: UNITS[id] ?? '%', ratio: 100 })),
)

/** So many piths make one card of each quality. Common heroes have none: their cards are many. */
export const piths = rows(
  ItemHeroPithTableData,
  [2, 4, 10, 20].map((convertCount, at) => ({
    id: at + 1,
    heroQuality: at + 2,
    pithId: Good.pith,
    convertCount,
  })),
)

/**
 * Must not be empty while there are myth heroes, since the index below is taken modulo its length.
 * The first myth hero takes legends 0 to 2, the next 3 to 5, and so on round the list; with fewer
 * than three, one hero would be linked twice.
 */
const legends = allHeroes.filter(({ quality }) => quality === MYTH - 1)

/** Three legends call a myth hero. */
export const mythCalls = rows(
  ItemMythHeroTableData,
  allHeroes
    .filter(({ quality }) => quality === MYTH)
    .map(({ id }, at) => ({
      id,
      callCost: [scrolls(10)],
      linkHeros: [0, 1, 2].map(link => legends[(3 * at + link) % legends.length].id),
    })),
)

/**
 * Turns a list into the table's five named columns. It expects exactly five ids: a missing one
 * leaves its column undefined, a sixth is dropped.
 */
const team = ([heroID_1, heroID_2, heroID_3, heroID_4, heroID_5]: number[]) => ({
  heroID_1,
  heroID_2,
  heroID_3,
  heroID_4,
  heroID_5,
})

/**
 * The three lists belong together by position, so a new idea needs an entry in each.
 */
export const teamIdeas = rows(HeroCardGroupClientTableData, [
  {
    id: 1,
    difficulty: [0, 1, 2],
    cardgroupInfo: ['hero_team_idea_1', 'hero_team_idea_2', 'hero_team_idea_3'],
    cardgroup_heroId: [
      team(heroIds('wizard', 'elf', 'penguin', 'panda', 'frog')),
      team(heroIds('princess', 'ninja', 'panda', 'fox', 'penguin')),
      team(heroIds('lion', 'panda', 'king', 'vampire', 'robot')),
    ],
  },
])

/**
 * The casts hide a missing word from the compiler, so each hero needs both a name and an info word
 * under its id.
 */
export const loadingHeroes = rows(
  SubloadingHeroTableData,
  allHeroes.map(({ id, job, quality }) => ({
    heroId: id,
    quality: qualitySign(quality),
    name: `hero_name_${id}` as WordKey,
    icon: itemIcon(id),
    skillIcon: jobIcon(job),
    skillDes: `hero_info_${id}` as WordKey,
  })),
)

export const fanfare = rows(SoundConfig, [
  { id: 77, url: soundFile('levelUp'), desc: 'a hero gains a level' },
])
