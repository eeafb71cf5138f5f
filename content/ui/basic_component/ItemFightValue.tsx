import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Amount } from '../theme/Amount'

/** Fight value with its badge; a tap explains it. */
export const ItemFightValue = component(
  { width: 190, height: 58 },
  <Amount
    held
    center="y"
    left={0}
    right={0}
    picture={icon('crossed-swords', 40)}
    text="txt_fighting"
    sample="12680"
    color={theme.tints.gold[0]}
  />,
)
