import { component } from '#views'
import { itemCell } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ItemSlot } from '../theme/cells'

/** Hero that a new grade brings; a tap opens its page. */
export const ItemGradeHero = component(
  {
    width: theme.cell.size,
    height: theme.cell.size,
    controllers: { myth_hero: ['one hero', 'all myth heroes'] },
    sample: [{}, { pages: { myth_hero: 'all myth heroes' } }],
  },
  <>
    <ItemSlot sample={itemCell('man-mage', 'purple')} show={{ myth_hero: 'one hero' }} />
    <loader name="loader_myth" fill sample={icon('crown', 92)} show={{ myth_hero: 'all myth heroes' }} />
  </>,
)
