import { BagKind, ItemId, ItemType } from '../../src/modules/item_datas/itemKinds'
import { ItemHeroLevelTableData, ItemHeroTableData } from '../../src/staticdata/heroes'
import { ItemTableData } from '../../src/staticdata/items'
import { BattleArrayTableData } from '../../src/staticdata/towers'
import { itemIcon } from '../items'
import { item, rows } from '../rows'
import { heroes as figures } from '../skeletons/heroes'
import type { WordKey } from '../words'

// Heroes as the player owns them. A hero's item, its row and its figure have the same id.

const Job = { warrior: 1, mage: 2, archer: 3, support: 4 } as const
const Attribute = { attack: 1, interval: 2 } as const

/** `attack` is that of level 1, `interval` the seconds between two attacks. */
const heroes = {
  wizard: { quality: 2, job: Job.mage, attack: 34, interval: 1.1 },
  ninja: { quality: 3, job: Job.warrior, attack: 26, interval: 0.5 },
  elf: { quality: 1, job: Job.archer, attack: 44, interval: 0.8 },
  vampire: { quality: 3, job: Job.mage, attack: 32, interval: 0.9 },
  genie: { quality: 4, job: Job.mage, attack: 46, interval: 1.1 },
  king: { quality: 4, job: Job.support, attack: 36, interval: 1 },
  princess: { quality: 2, job: Job.support, attack: 24, interval: 1 },
  tiger: { quality: 1, job: Job.warrior, attack: 30, interval: 0.6 },
  fox: { quality: 1, job: Job.archer, attack: 30, interval: 1 },
  panda: { quality: 2, job: Job.warrior, attack: 62, interval: 1.6 },
  lion: { quality: 4, job: Job.warrior, attack: 78, interval: 1.2 },
  frog: { quality: 1, job: Job.archer, attack: 16, interval: 0.3 },
  rabbit: { quality: 3, job: Job.mage, attack: 34, interval: 1 },
  robot: { quality: 3, job: Job.archer, attack: 56, interval: 1.5 },
  dragon: { quality: 4, job: Job.mage, attack: 44, interval: 1 },
  penguin: { quality: 2, job: Job.support, attack: 26, interval: 0.9 },
} satisfies Record<keyof typeof figures, object>

const all = Object.entries(heroes).map(([name, hero]) => ({
  id: figures[name as keyof typeof heroes].id,
  ...hero,
}))

/** Tables hold attributes in hundredths. */
const attribute = (type: number, value: number) => ({ type, value: Math.round(value * 100) })

/** Further cards of a hero lie on its stack, and pay for its levels. */
export const heroItems = rows(
  ItemTableData,
  all.map(({ id, quality }) => ({
    id,
    quality,
    type: ItemType.hero,
    bag: BagKind.heroes,
    canStacking: true,
    name_word: `hero_name_${id}` as WordKey,
    icon: itemIcon(id),
    icon_small: itemIcon(id),
  })),
)

export const heroRows = rows(
  ItemHeroTableData,
  all.map(({ id, quality, job, attack, interval }) => ({
    id,
    heroID: id,
    heroJob: job,
    txt_professional_info: `utils_job_${job}` as const,
    heroIcon: itemIcon(id),
    heroSkinGroupID: 1,
    startUsing: 1,
    unlockGrade: quality === 4 ? 2 : 1,
    baseAttr: [attribute(Attribute.attack, attack), attribute(Attribute.interval, interval)],
  })),
)

/** Cards for the step from level 1, from level 2 and so on; better heroes are rarer and need fewer. */
const CARDS = [2, 4, 10, 20, 50, 100, 200, 400, 800]
const GOLD_PER_CARD = 25
/** Each level adds this share of the first one's attack. */
const GROWTH = 0.1

export const heroLevels = rows(
  ItemHeroLevelTableData,
  all.flatMap(({ id, quality, attack }) =>
    [...CARDS, 0].map((cards, gained) => ({
      heroID: id,
      heroLevel: gained + 1,
      heroCard: cards ? id : 0,
      needCount: Math.ceil(cards / quality),
      cost: cards ? [item(ItemId.gold, cards * GOLD_PER_CARD)] : [],
      attr: [attribute(Attribute.attack, attack * GROWTH * gained)],
      fightValue: 50 * (quality + 1) * (gained + 1),
    })),
  ),
)

export const lineUps = rows(
  BattleArrayTableData,
  [1, 2, 3, 4, 5].map(id => ({ arrayID: id, teamId: id, order: id, canDefine: true, showFightValue: 1 })),
)
