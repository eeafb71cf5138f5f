import type { Drop } from '@/modules/item_datas/itemKinds'
import { DropTableData } from '@/staticdata/items'
import { sumOf } from '@/utils/sumOf'
import type { Chance, DropRule } from '../content/drops'
import { type Dice, dice as usual } from './dice'
import { rowOf, rulesOf } from './tables'

type IsOpen = (id: number) => boolean

/** Things that aren't open yet leave their chances to the others of their pool; where none is open, all are. */
function openOnly(pool: readonly Chance[], isOpen: IsOpen): Chance[] {
  const isThing = ({ gives }: Chance) => typeof gives === 'object'
  const things = pool.filter(isThing)
  const open = things.filter(({ gives }) => isOpen((gives as Drop).dropID))
  if (!open.length || open.length === things.length) return [...pool]
  const weightOf = (chances: readonly Chance[]) => sumOf(chances, ({ weight }) => weight)
  const share = weightOf(things) / weightOf(open)
  return [
    ...open.map(chance => ({ ...chance, weight: chance.weight * share })),
    ...pool.filter(chance => !isThing(chance)),
  ]
}

/** What some drops bring more to who has more trophies. */
const growthOf = ({ addition, additionValue1 = 0, additionMax = 0 }: DropRule, score: number): number =>
  addition ? Math.min(Math.floor((score * additionValue1) / 10_000), additionMax) : 0

/** What a drop row brings this time; `give` pays it. A row that is not made by `drops` brings all that it shows. */
export function roll(dropId: number, dice: Dice = usual, isOpen: IsOpen = () => true, score = 0): Drop[] {
  const rule = rulesOf<DropRule>(DropTableData).find(({ id }) => id === dropId)
  if (!rule) {
    const row = rowOf(DropTableData, dropId)
    if (!row) throw new Error(`There is no drop ${dropId}.`)
    return [...row.showDropItemList]
  }
  const { sure = [], pool = [], draws = 1, exclusive } = rule
  const left = openOnly(pool, isOpen)
  const drops = [...sure]
  for (let drawn = 0; drawn < draws && left.length; drawn++) {
    const chance = dice.byWeight(left)
    if (exclusive) left.splice(left.indexOf(chance), 1)
    const { gives, upTo } = chance
    if (typeof gives === 'number') drops.push(...roll(gives, dice, isOpen, score))
    else if (gives) drops.push({ ...gives, dropNum: dice.between(gives.dropNum, upTo ?? gives.dropNum) })
  }
  const more = growthOf(rule, score)
  return summed(drops).map(drop => ({ ...drop, dropNum: drop.dropNum + more }))
}

/** One entry for each thing, in the order in which they come first. */
export function summed(drops: readonly Drop[]): Drop[] {
  const sums = new Map<string, Drop>()
  for (const drop of drops) {
    const kind = `${drop.dropType} ${drop.dropID}`
    sums.set(kind, { ...drop, dropNum: drop.dropNum + (sums.get(kind)?.dropNum ?? 0) })
  }
  return [...sums.values()]
}

/** Rewards or costs, so many times over. */
export const times = (drops: readonly Drop[], count: number): Drop[] =>
  drops.map(drop => ({ ...drop, dropNum: drop.dropNum * count }))
