import { component } from '#views'
import { bubble } from '../../art/frames'
import { theme } from '../../theme'
import { riseAndFade } from '../theme/motion'
import { Caption } from '../theme/texts'

/** Short floating text in the middle of the screen that fades out. */
export const ViewHintItem = component(
  { width: 480, height: 70, passThrough: true, transitions: { fade_out: riseAndFade({ ms: 1800 }) } },
  <>
    <image fill src={bubble()} />
    <Caption
      name="txt_content"
      sample="钻石不足"
      stroke={false}
      color={theme.colours.white}
      left={24}
      right={24}
      top={6}
      bottom={6}
    />
  </>,
)
