import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Amount } from '../theme/Amount'

/** A statue, its name, and the trophies that it takes. */
export const ItemSeasonStatue = component(
  { width: 200, height: 232 },
  <column fill align="center">
    <loader name="loader_statue" width={150} height={150} />
    <loader name="loader_name" width={190} height={42} />
    <Amount
      text="txt_score"
      icon="loader_score"
      picture={icon('trophy', 36)}
      sample="2100"
      color={theme.colours.ink}
      width={190}
    />
  </column>,
)
