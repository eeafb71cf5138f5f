import { component } from '#views'
import { icon } from '../../art/icons'
import { Amount } from '../theme/Amount'

/** A number on a mode's card. A word has room when it is the last one. */
export const ItemModeFact = component(
  { width: 124, height: 48 },
  <column fill align="start" justify="center">
    <Amount
      held
      width={240}
      icon="loader_icon"
      picture={icon('trophy', 36)}
      text="txt_fact"
      sample={['尚未参加', 'Not joined']}
      size={22}
    />
  </column>,
)
