import { component } from '#views'
import { ItemUnionStripHero } from './ItemUnionStripHero'

/** Code moves the cells. */
export const ItemUnionHeroStrip = component(
  { width: 580, height: 120, clip: true },
  [0, 1, 2, 3, 4, 5, 6].map(at => (
    <ItemUnionStripHero name={`hero${at}`} left={108 * at - 80} top={10} touchable={false} />
  )),
)
