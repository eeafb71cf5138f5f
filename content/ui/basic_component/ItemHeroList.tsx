import { component } from '#views'
import { icon } from '../../art/icons'
import { HeroRow } from '../theme/HeroRow'
import { ItemLegendStone } from './ItemLegendStone'

/** The team that the player takes into a match: five heroes and the gem. */
export const ItemHeroList = component(
  {
    width: 600,
    height: 164,
    controllers: { is_gem: ['no gem', 'gem'] },
    sample: [{}, { pages: { is_gem: 'gem' } }],
  },
  <>
    <HeroRow
      name="list_hero"
      gap={12}
      left={0}
      right={0}
      top={14}
      on={{ is_gem: { gem: { move: [-54, 0], scale: 0.84 } } }}
      sample={['man-mage', 'man-fairy', 'ninja', 'woman-elf', 'man-vampire'].map((name, index) => ({
        pages: { quality: ['purple', 'blue', 'orange', 'white', 'purple'][index] },
        loader_hero: icon(name, 96),
      }))}
    />
    {/* Its name ends where some panels begin their next row. */}
    <ItemLegendStone name="item_gem" right={4} top={0} show={{ is_gem: 'gem' }} />
    <graph name="click" fill />
  </>,
)
