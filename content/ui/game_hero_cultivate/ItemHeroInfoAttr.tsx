import { component } from '#views'
import { Card } from '../theme/Panel'
import { ItemHeroCultivateCommonInfo } from './ItemHeroCultivateCommonInfo'
import { ItemHeroInfoPoint } from './ItemHeroInfoPoint'

/** What there is to know of a hero, on pages that are swiped sideways. */
export const ItemHeroInfoAttr = component(
  { width: 608, height: 308 },
  <Card fill padding={[6, 20, 10, 20]} gap={0}>
    <list
      name="list_info"
      of={ItemHeroCultivateCommonInfo}
      layout="row"
      scroll="horizontal"
      height={264}
      sample={1}
    />
    <list
      name="point_list"
      of={ItemHeroInfoPoint}
      layout="row"
      align="center"
      scroll={false}
      height={28}
      sample={4}
    />
  </Card>,
)
