import { component } from '#views'
import { plate } from '../../art/frames'
import { icon } from '../../art/icons'
import { jobSigns } from '../../pictures/jobs'
import { numbered, pageLooks } from '../theme/pages'

const groups = numbered('hero group', jobSigns.length)

/** Whose heroes wear a piece of equipment. */
export const ItemEndRewardEquipType = component(
  {
    width: 36,
    height: 36,
    controllers: { type: ['none', ...groups] },
    sample: { pages: { type: 'hero group 1' } },
  },
  <>
    <image fill src={plate('blue')} show={{ type: groups }} />
    <image
      src={icon(jobSigns[0], 26)}
      left={5}
      top={3}
      show={{ type: groups }}
      on={pageLooks('type', groups, (_, i) => ({ src: icon(jobSigns[i], 26) }))}
    />
  </>,
)
