import { button } from '#views'
import { medallion } from '../../art/frames'
import { Caption } from '../theme/texts'

/** A round way to another screen, over its name. */
export const ButtonPatrolWay = button(
  { width: 110, height: 112 },
  <>
    <image center="x" top={0} src={medallion(88)} />
    <loader name="icon" center="x" top={10} width={66} height={66} />
    <Caption name="title" left={0} right={0} bottom={0} size={22} sample={['农场', 'Farm']} />
  </>,
)
