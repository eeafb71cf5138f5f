import { component } from '#views'
import { ItemHeroIcon } from '../basic_component/ItemHeroIcon'
import { RivalCard, sidePages } from '../theme/leagues'

/** A player, and whom they have banned. */
export const ItemBanPKRoleInfo = component(
  { width: 608, height: 146, controllers: sidePages },
  <RivalCard>
    <list
      name="list_disable"
      of={ItemHeroIcon}
      layout="row"
      align="end"
      gap={4}
      scroll={false}
      selection="none"
      width={212}
      height={122}
      sample={1}
    />
  </RivalCard>,
)
