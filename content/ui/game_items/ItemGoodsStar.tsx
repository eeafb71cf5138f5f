import { component } from '#views'
import { star } from '../../art/marks'

/** One forge star in an item cell. */
export const ItemGoodsStar = component(
  {
    width: 16,
    height: 16,
    controllers: { state: ['none', 'dark', 'lit'] },
    sample: { pages: { state: 'lit' } },
  },
  <image
    fill
    src={star('gold', 16)}
    show={{ state: ['dark', 'lit'] }}
    on={{ state: { dark: { src: star('grey', 16) } } }}
  />,
)
