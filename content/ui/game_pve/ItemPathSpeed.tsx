import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { streaks } from '../../art/pieces'

const frames = Array.from({ length: 6 }, (_, i) => streaks(i / 6))

/** One of the marks along a path on which heroes change the speed of monsters. It points the way that they walk. */
export const ItemPathSpeed = component(
  {
    width: 66,
    height: 66,
    controllers: { has_type: ['none', 'shown'], exists: ['none', 'slowing field'] },
    sample: [{ pages: { has_type: 'shown' } }, { pages: { exists: 'slowing field' } }],
  },
  <>
    <image fill src={glow('#7fd0ff', 66)} show={{ exists: 'slowing field' }} />
    <image center src={icon('snowflake', 30)} alpha={0.8} show={{ exists: 'slowing field' }} />
    <movieclip name="effect" frames={frames} ms={70} center show={{ has_type: 'shown' }} />
  </>,
)
