import { component } from '#views'
import { cell } from '../../art/frames'
import { icon } from '../../art/icons'
import { ItemSlot } from '../theme/cells'

const myth = { myth_hero: 'all myth heroes' }

/** A hero that a statue unlocks, or all myth heroes in one picture. */
export const ItemSeasonHero = component(
  { width: 92, height: 92, controllers: { myth_hero: ['one hero', 'all myth heroes'] } },
  <>
    <ItemSlot show={{ myth_hero: 'one hero' }} />
    <image fill src={cell('red')} show={myth} />
    <loader
      name="loader_myth"
      left={8}
      right={8}
      top={6}
      bottom={12}
      sample={icon('dragon', 92)}
      show={myth}
    />
  </>,
)
