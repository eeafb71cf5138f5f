import { label } from '#views'
import { theme } from '../../theme'

/** One number of the rolling drum. */
export const ItemScrollNumber = label(
  { width: 64, height: 80, sample: { title: '7' } },
  <text name="title" fill size={56} color={theme.colours.white} align="center" valign="middle" />,
)
