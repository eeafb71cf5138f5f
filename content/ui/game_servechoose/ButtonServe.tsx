import { button } from '#views'
import { mark } from '../../art/marks'
import { theme } from '../../theme'
import { Caption } from '../theme/texts'

/** The plate on which the chosen zone stands; a tap anywhere on it leads to the others. */
export const ButtonServe = button(
  { width: 540, height: 92, press: 1 },
  <>
    <graph fill color={theme.colours.nightDeep} opacity={0.8} radius={30} line={[3, theme.tints.navy[0]]} />
    <row right={18} center="y" gap={2}>
      <Caption
        name="title"
        size={22}
        width={116}
        align="right"
        color={theme.tints.gold[0]}
        sample="servechoose_btn_select"
      />
      <image src={mark('right', 28, theme.tints.gold[0])} />
    </row>
  </>,
)
