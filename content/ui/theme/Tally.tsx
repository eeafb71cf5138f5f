import { capsule } from '../../art/frames'
import { icon } from '../../art/icons'
import { Count } from './texts'

/** A number of a running game, behind the picture of what it counts. */
export const Tally = ({ name, drawing }: { name: string; drawing: string }) => (
  <row width={172} height={56} padding={[0, 14, 0, 8]} gap={4}>
    <image fill src={capsule()} />
    <image src={icon(drawing, 42)} />
    <Count name={name} grow={1} size={32} align="center" sample="00:45" />
  </row>
)
