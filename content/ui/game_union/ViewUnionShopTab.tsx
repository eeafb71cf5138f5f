import { component } from '#views'
import { theme } from '../../theme'
import { guildBars } from '../theme/guild'
import { ViewUnionShop } from './ViewUnionShop'

/** The shop as a tab of the guild's page. */
export const ViewUnionShopTab = component(
  { ...theme.stage, passThrough: true },
  <ViewUnionShop name="item_union_shop" left={16} right={16} {...guildBars} />,
)
