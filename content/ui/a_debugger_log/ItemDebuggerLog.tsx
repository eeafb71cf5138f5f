import { component } from '#views'
import { theme } from '../../theme'

/** One entry of the log viewer. */
export const ItemDebuggerLog = component(
  { width: 616, height: 30, passThrough: true },
  <text
    name="txt_log"
    left={0}
    right={0}
    top={0}
    size={18}
    font="plain"
    color={theme.colours.white}
    stroke={false}
    fit="height"
    sample="[====]  EVENT_SCENE_OPEN 1042"
  />,
)
