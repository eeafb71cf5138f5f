import { component } from '#views'
import { plate } from '../../art/frames'
import { icon } from '../../art/icons'
import { numbered } from '../theme/pages'

const groups = numbered('hero group', 5)

/** Kind of a hero equipment piece. */
export const ItemEndRewardEquipType = component(
  {
    width: 36,
    height: 36,
    controllers: { type: ['none', ...groups] },
    sample: { pages: { type: 'hero group 1' } },
  },
  <>
    <image fill src={plate('blue')} show={{ type: groups }} />
    <loader
      name="loader_type"
      left={5}
      right={5}
      top={3}
      bottom={7}
      sample={icon('shield', 30)}
      show={{ type: groups }}
    />
  </>,
)
