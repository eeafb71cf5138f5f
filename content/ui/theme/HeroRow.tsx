import type { ListProps } from '#views'
import { ItemHeroIcon } from '../basic_component/ItemHeroIcon'

/** Hero cards side by side: a team of five, unless the list says otherwise. */
export const HeroRow = (list: ListProps) => (
  <list
    of={ItemHeroIcon}
    layout="row"
    gap={8}
    align="center"
    scroll={false}
    selection="none"
    height={122}
    sample={5}
    {...list}
  />
)
