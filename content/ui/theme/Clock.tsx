import { capsule } from '../../art/frames'
import { icon } from '../../art/icons'
import { Count } from './texts'

/** The time of a co-op battle, between the partner's summon button and that for giving up. */
export const Clock = ({ picture }: { picture: Parameters<typeof icon>[0] }) => (
  <row right={64} top={12} width={138} height={60} gap={2} padding={[0, 10, 0, 10]} touchable={false}>
    <image fill src={capsule()} />
    <image src={icon(picture, 32)} />
    <Count name="text_time" grow={1} size={28} align="center" sample="02:45" />
  </row>
)
