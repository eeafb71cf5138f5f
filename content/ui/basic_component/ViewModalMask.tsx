import { component } from '#views'
import { theme } from '../../theme'

/** Dark full-screen cover under the top modal screen; a tap on it closes a pop view. */
export const ViewModalMask = component(
  { width: theme.stage.width, height: theme.stage.height },
  <graph name="mask" fill color={theme.colours.nightDeep} />,
)
