import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Caption } from '../theme/texts'

/** One price of goods, in red while it can't be paid. */
export const ItemExchageCurrency = component(
  { width: 84, height: 44, controllers: { enough: ['enough', 'lacking'] } },
  <row fill live justify="center" gap={2}>
    <loader name="loader_icon" width={36} height={36} sample={icon('red-apple', 36)} />
    <Caption
      name="txt_count"
      sample="150"
      size={24}
      on={{ enough: { lacking: { color: theme.colours.lacking } } }}
    />
  </row>,
)
