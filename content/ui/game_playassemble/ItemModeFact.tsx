import { component } from '#views'
import { icon } from '../../art/icons'
import { Amount } from '../theme/Amount'

/** A number on a mode's card. */
export const ItemModeFact = component(
  { width: 124, height: 48 },
  <column fill align="start" justify="center">
    <Amount
      held
      width={124}
      icon="loader_icon"
      picture={icon('trophy', 36)}
      text="txt_fact"
      sample="12/12"
      size={22}
    />
  </column>,
)
