import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { pageLooks } from '../theme/pages'
import { Caption } from '../theme/texts'

const means = ['can be paid', 'lacking'] as const

/** One of the prices on a button. */
export const ItemChestMoney = component(
  { width: 110, height: 46, controllers: { show_num: means } },
  <row live gap={4} justify="center">
    <loader name="loader_icon" width={36} height={36} sample={icon('coin')} />
    <Caption
      name="txt_num"
      sample="120"
      on={pageLooks('show_num', means, (_, i) => ({ color: i ? theme.tints.red[0] : theme.colours.white }))}
    />
  </row>,
)
