import { component } from '#views'
import { Panel } from '../theme/Panel'
import { Body } from '../theme/texts'
import { ItemElfShopHelp } from './ItemElfShopHelp'

/** The shop's levels. */
export const ViewElfShopHelp = component(
  {},
  <Panel title={['商店等级', 'Shop levels']} gap={10}>
    <Body name="txt_show_tip" text="elf_shop_reward_help_des" size={24} align="center" height={68} />
    <list
      name="list_help"
      of={ItemElfShopHelp}
      stretch
      selection="none"
      gap={6}
      grow={1}
      height={644}
      sample={5}
    />
  </Panel>,
)
