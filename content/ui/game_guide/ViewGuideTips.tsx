import { component } from '#views'
import { plate } from '../../art/frames'
import { icon } from '../../art/icons'
import { Caption } from '../theme/texts'

/** A badge with a picture and a word. */
export const ViewGuideTips = component(
  { width: 260, height: 72 },
  <row fill gap={8} padding={[0, 14, 4, 14]}>
    <image fill src={plate('navy')} />
    <loader name="loader_icon" width={52} height={52} sample={icon('light-bulb', 52)} />
    <Caption name="txt_name" grow={1} sample={['小提示', 'A tip']} />
  </row>,
)
