import { component } from '#views'
import { icon } from '../../art/icons'
import { Count } from '../theme/texts'

/** One hero with what it has gathered. */
export const ItemExtAttributeRender = component(
  { width: 120, height: 40 },
  <row gap={6}>
    <loader name="loader_icon" width={36} height={36} sample={icon('ninja', 72)} />
    <Count name="txt_attribute" sample="+12.5%" align={undefined} grow={1} height={36} />
  </row>,
)
