import { ElfItem } from '@/modules/activity_anniversary_elfshop/elfShopKinds'
import { AWAKENING_COST } from '@/modules/game_breaktrough/trialRules'
import { PASS_SCORE } from '@/modules/game_mythic_plus/mythicRules'
import { RuneGood } from '@/modules/game_rune_stone/inlay'
import { HERO_WAY_STAR } from '@/modules/hero_ways/heroWay'
import { CHAOS_STONE } from '@/modules/herocultivatemain/itemheroequip/equipRules'
import { Honour } from '@/modules/homepage/season/seasonRules'
import { type Drop, DropType, ItemId, ItemType } from '@/modules/item_datas/itemKinds'
import { ACHIEVEMENT_POINTS, DAILY_POINTS } from '@/modules/task/taskKinds'
import { allEvents } from '../../content/allEvents'
import { goods } from '../../content/allGoods'
import { series } from '../../content/blindBox'
import { GUESS_COIN, GUESS_TICKET } from '../../content/events/matchGuess'
import { LUCKY_MONEY } from '../../content/events/newYearCash'
import { LANTERN } from '../../content/events/partnerModes'
import { WELCOME_BADGE } from '../../content/events/welcome'
import { crops } from '../../content/patrol'
import { Good } from '../../content/prizes'
import type { TableRows } from '../../content/rows'
import { features } from '../../server/features'
import type { Role } from '../../server/roles'

/** Columns that ask for items. All others that name items give them. */
const PRICES = /cost|need|price/i

/** What rules take without a price in a table. */
const TAKEN_BY_RULES = [
  ItemId.adTicket,
  AWAKENING_COST.dropID,
  CHAOS_STONE,
  GUESS_TICKET,
  LUCKY_MONEY,
  Good.pith,
  ...Object.values(RuneGood),
  ...crops.map(({ id }) => id),
]
/** Points that fill a bar or a rank list, and pieces of a collection: to have them is their use. */
const COUNTED = [
  ...series.flatMap(({ figures }) => figures.map(({ id }) => id)),
  ACHIEVEMENT_POINTS,
  DAILY_POINTS,
  ElfItem.experience,
  HERO_WAY_STAR,
  Honour.total,
  LANTERN,
  PASS_SCORE,
  WELCOME_BADGE,
]

const asked = new Set(TAKEN_BY_RULES)
const given = new Set([GUESS_COIN])

function note(value: unknown, column: string): void {
  if (!value || typeof value !== 'object') return
  const { dropType, dropID } = value as Drop
  if (dropType === DropType.item) (PRICES.test(column) ? asked : given).add(dropID)
  else for (const [key, inner] of Object.entries(value)) note(inner, `${column}.${key}`)
}

const tables = import.meta.glob<Record<string, TableRows>>('../../content/tables/**/*.ts', { eager: true })
for (const { rows, rules } of Object.values(tables).flatMap(Object.values<TableRows>)) note([rows, rules], '')
for (const event of allEvents) note(event, '')

const currencies = goods
  .filter(({ id, type }) => type === ItemType.ordinary && !COUNTED.includes(id))
  .map(({ id }) => id)

/** Counts what one role gains and spends. */
export class Ledger {
  gains = 0

  private readonly gained = new Set<number>()
  private readonly spent = new Set<number>()

  constructor(role: Role) {
    features.set('ledger', {
      deed: (doer, deed) => {
        if (doer !== role) return
        if (deed.name === 'spent') this.spent.add(deed.item)
        if (deed.name !== 'gained') return
        this.gained.add(deed.item)
        this.gains++
      },
    })
  }

  /** Currencies that came, or that a table gives, and that nothing takes. */
  get useless(): number[] {
    return currencies.filter(
      id => (this.gained.has(id) || given.has(id)) && !this.spent.has(id) && !asked.has(id),
    )
  }

  /** What a table asks for, and nothing gives. */
  get unobtainable(): number[] {
    return [...asked].filter(id => !this.gained.has(id) && !given.has(id))
  }
}
