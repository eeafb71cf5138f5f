import { component } from '#views'
import { capsule } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Caption } from '../theme/texts'

/** How much of a material the player has, and how much is needed. */
export const ItemLegendMaterial = component(
  { width: 200, height: 52, controllers: { state: ['enough', 'lacking', 'highest'] } },
  <>
    <image fill src={capsule()} />
    <row live fill gap={6} justify="center">
      <loader
        name="loader_icon"
        width={40}
        height={40}
        sample={icon('gem-dust', 40)}
        show={{ state: ['enough', 'lacking'] }}
      />
      <Caption name="txt_num" sample="30/10" on={{ state: { lacking: { color: theme.tints.red[0] } } }} />
    </row>
  </>,
)
