import { component } from '#views'
import { HeroRow } from '../theme/HeroRow'
import { RivalCard, sidePages } from '../theme/leagues'

/** A player, and whom they have banned. */
export const ItemBanPKRoleInfo = component(
  { width: 608, height: 146, controllers: sidePages },
  <RivalCard>
    <HeroRow name="list_disable" align="end" gap={4} width={212} sample={1} />
  </RivalCard>,
)
