import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Amount } from '../theme/Amount'

export const fightValue = (justify: 'start' | 'center' | 'end') =>
  component(
    { width: 190, height: 58 },
    <Amount
      held
      justify={justify}
      center="y"
      left={0}
      right={0}
      picture={icon('crossed-swords', 40)}
      text="txt_fighting"
      sample="12,680"
      color={theme.tints.gold[0]}
    />,
  )

/** Fight value with its badge; a tap explains it. */
export const ItemFightValue = fightValue('center')
