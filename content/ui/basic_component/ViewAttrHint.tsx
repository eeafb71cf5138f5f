import { component } from '#views'
import { theme } from '../../theme'
import { riseAndFade } from '../theme/motion'
import { Caption } from '../theme/texts'

/** Floating text for a gain or loss, such as fight value after an upgrade. */
export const ViewAttrHint = component(
  {
    width: 480,
    height: 90,
    passThrough: true,
    controllers: { reduce: ['increase', 'decrease'] },
    transitions: { play: riseAndFade({ ms: 1400 }) },
    sample: [{}, { pages: { reduce: 'decrease' }, txt_arrt: ['战力 -120', 'Power -120'] }],
  },
  <Caption
    name="txt_arrt"
    sample={['战力 +360', 'Power +360']}
    size={36}
    color={theme.tints.green[0]}
    stroke={[6, theme.colours.night]}
    fill
    on={{ reduce: { decrease: { color: theme.tints.red[0] } } }}
  />,
)
