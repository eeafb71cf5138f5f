import { HeroQuality } from '@/modules/item_datas/itemKinds'
import { ItemTableData } from '@/staticdata/items'
import { Job } from '../../content/heroes'
import { dice } from '../dice'
import { type Fighter, ownableHeroes } from '../fighters'
import type { MatchHero } from '../heroes'
import { rowOf } from '../tables'

/** A robot's deck, and after it more heroes of the same level that can fight by themselves. */
export function robotHeroes({ heroes: deck }: Fighter, count: number): MatchHero[] {
  const others = ownableHeroes().filter(
    ({ id, heroJob }) =>
      heroJob !== Job.support &&
      rowOf(ItemTableData, id)!.quality <= HeroQuality.legend &&
      !deck.some(hero => hero.id === id),
  )
  const more = dice.someOf(others, count - deck.length)
  return [...deck, ...more.map(({ id }, at) => ({ id, uuid: deck.length + at + 1, level: deck[0].level }))]
}
