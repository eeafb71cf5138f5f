import { component } from '#views'
import { icon } from '../../art/icons'
import { CellPicture, QualityFrame } from '../theme/cells'
import { qualities } from '../theme/pages'
import { ItemLegendStar } from './ItemLegendStar'

/** Small legend gem with its stars; a tap shows the gem. */
export const ItemSmallGem = component(
  { width: 68, height: 78, controllers: { quality: qualities }, sample: { pages: { quality: 'orange' } } },
  <>
    <QualityFrame pages={qualities} />
    <CellPicture name="loader_icon" sample={icon('gem-stone')} />
    <list
      name="list_star"
      of={ItemLegendStar}
      layout="row"
      scroll={false}
      align="center"
      gap={-10}
      left={0}
      right={0}
      bottom={-6}
      height={22}
      passThrough
      sample={4}
    />
  </>,
)
