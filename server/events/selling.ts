import type { Feature } from '../features'
import type { Role } from '../roles'
import { now } from '../time'
import { type Run, running } from './runs'

interface Offer {
  readonly activityID: number
  readonly rechargeID: number
}

interface Sale<O extends Offer> {
  /** A product may stand in several; the first that is on sale is sold. */
  offers(): readonly O[]
  isOnSale(role: Role, run: Run, offer: O): boolean
  bought(role: Role, run: Run, offer: O): void
}

/** The first offer, such as a table's row, that sells this product. */
export const soldAs = <O extends Pick<Offer, 'rechargeID'>>(
  offers: readonly O[],
  product: number,
): O | undefined => offers.find(({ rechargeID }) => rechargeID === product)

/** The hooks of a feature whose events sell products: one at a time, and only while they run. */
export function selling<O extends Offer>(sale: Sale<O>): Required<Pick<Feature, 'refusesRecharge' | 'deed'>> {
  const offersOf = (id: number): O[] => sale.offers().filter(({ rechargeID }) => rechargeID === id)
  /** Whoever has ordered something of the last round has not asked for that of the next one. */
  const onSale = (role: Role, id: number, ordered: number) =>
    offersOf(id).flatMap(offer => {
      const run = running(role, offer.activityID)
      return run && run.begin <= ordered && sale.isOnSale(role, run, offer) ? { run, offer } : []
    })[0]
  return {
    refusesRecharge: (role, { id }, count, ordered) =>
      offersOf(id).length > 0 && (count > 1 || !onSale(role, id, ordered)),
    deed(role, deed) {
      const sold = deed.name === 'recharged' && onSale(role, deed.recharge, deed.ordered ?? now())
      if (sold) sale.bought(role, sold.run, sold.offer)
    },
  }
}
