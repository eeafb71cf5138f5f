import { component } from '#views'
import { icon } from '../../art/icons'
import { mark } from '../../art/marks'
import { theme } from '../../theme'
import { Body } from '../theme/texts'

/** One attribute: name, value, and the value or gain after a change. */
export const ItemAttr = component(
  {
    width: 420,
    height: 44,
    controllers: { has_add: ['plain', 'gain marked'], trend: ['rises', 'falls'] },
    sample: [{}, { pages: { has_add: 'gain marked' } }],
  },
  <row gap={8}>
    <loader name="loader_icon" width={34} height={34} sample={icon('crossed-swords', 34)} />
    <Body name="txt_info" sample={['攻击力', 'Attack']} size={24} grow={1} height={34} />
    <Body name="txt_value" sample="360" size={24} align="right" width={96} height={34} />
    <image src={mark('right', 30, theme.tints.green[0])} show={{ has_add: 'gain marked' }} />
    <Body
      name="txt_value_1"
      sample="420"
      size={24}
      color={theme.tints.green[1]}
      on={{ trend: { falls: { color: theme.tints.red[1] } } }}
      width={90}
      height={34}
      show={{ has_add: 'gain marked' }}
    />
  </row>,
)
