import { component } from '#views'
import { theme } from '../../theme'
import { Count } from '../theme/texts'

/** Combo counter over a piece. */
export const ItemToowerCombos = component(
  {
    width: 64,
    height: 26,
    controllers: { is_show_combos: ['hidden', 'shown'] },
    transitions: {
      grown: [
        { child: 'combos_num', property: 'scale', ms: 260, from: [1.6, 1.6], to: [1, 1], ease: 'backOut' },
      ],
    },
    sample: { pages: { is_show_combos: 'shown' } },
  },
  <Count
    name="combos_num"
    sample="x128"
    fill
    align="center"
    color={theme.tints.gold[0]}
    show={{ is_show_combos: 'shown' }}
  />,
)
