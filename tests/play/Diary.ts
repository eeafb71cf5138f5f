/*
 * Turns a role's state on the server into one block of text per day, and a ledger's two lists into
 * a closing summary. An entry gathers figures, open functions, heroes and events afresh, then
 * passes the last three through one shared memory, so that later entries name only what has been
 * added. Entries must therefore come from the same diary, in order of days.
 */
import { ItemId, ItemType } from '@/modules/item_datas/itemKinds'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { ItemTableData } from '@/staticdata/items'
import { allHeroes } from '../../content/heroes'
import { words } from '../../content/words'
import { attribute } from '../../server/attributes'
import { countOf, stacksOf } from '../../server/bag'
import { runsOf } from '../../server/events/runs'
import { guildOf } from '../../server/guilds/guilds'
import { lineUpOf } from '../../server/lineUps'
import type { Role } from '../../server/roles'
import { seasonNumber } from '../../server/seasons'
import { rowOf } from '../../server/tables'
import type { Ledger } from './Ledger'

const english = (key: string): string => (words as Record<string, { en?: string }>)[key]?.en ?? ''
/**
 * Without an English name the trim leaves the bare id.
 */
const nameOf = (id: number): string => `${id} ${english(`item_name_${id}`)}`.trim()
const listed = (title: string, things: readonly string[]): string[] =>
  things.length ? [`    ${title}: ${things.join(', ')}`] : []

/** Tells how far a role has come, and what is new since the last entry. */
export class Diary {
  /**
   * Shared by all three lists of news, so a name told in one is not told again in another.
   */
  private readonly told = new Set<string>()

  constructor(private readonly role: Role) {}

  entry(day: number, redPoints: readonly string[]): string {
    const { role } = this
    // A hero without a stack has no level and leaves a gap in the team.
    const heroes = lineUpOf(role, 1).map(hero => stacksOf(role).find(({ id }) => id === hero)?.level)
    const cards = stacksOf(role).filter(({ id }) => rowOf(ItemTableData, id)?.type === ItemType.hero)
    // The first card of each stack is not spare: counts of 3 and 1 make 2.
    const figures = [
      `level ${attribute(role, Attr.ROLE_ATTR_LEVEL)}`,
      `${attribute(role, Attr.ROLE_ATTR_SCORE)} trophies`,
      `${countOf(role, ItemId.gold)} gold`,
      `${countOf(role, ItemId.diamond)} diamonds`,
      `${cards.reduce((sum, { count }) => sum + count - 1, 0)} spare cards`,
      `team ${heroes.join(' ')}`,
      `${cards.length} heroes`,
    ]
    // The filter ends before anything is remembered, so a name that stands twice in one list is
    // told twice that day.
    const newOf = (things: readonly string[]) => {
      const news = things.filter(thing => !this.told.has(thing))
      for (const thing of news) this.told.add(thing)
      return news
    }
    const owned = allHeroes.flatMap(({ id, name }) => (cards.some(card => card.id === id) ? name : []))
    // An event without English words is left out.
    const events = runsOf(role).flatMap(
      ({ declared: { called, clientType } }) => english(called ?? `event_${clientType}`) || [],
    )
    // Red points skip the memory and are repeated for as long as they are lit.
    return [
      `Day ${day}: ${figures.join(', ')}`,
      ...listed('new', newOf(this.reached())),
      ...listed('new heroes', newOf(owned)),
      ...listed('new events', newOf(events)),
      ...listed('still lit', redPoints),
    ].join('\n')
  }

  summary({ useless, unobtainable }: Ledger): string {
    const lines = [
      ...listed('gained, and spent nowhere', useless.map(nameOf)),
      ...listed('asked for, and gained nowhere', unobtainable.map(nameOf)),
    ]
    return lines.length ? ['Items', ...lines].join('\n') : 'Every currency has a source and a use.'
  }

  private reached(): string[] {
    const functions = NewOpenFunctionControl.getInstance()
    // The number is part of the text, so each new season is news again.
    return [
      `season ${seasonNumber(this.role)}`,
      ...Object.entries(FunctionId).flatMap(([name, id]) =>
        functions.checkIsOpenBuildingOpenState(id) ? name : [],
      ),
      ...(guildOf(this.role) ? ['joined a guild'] : []),
    ]
  }
}
