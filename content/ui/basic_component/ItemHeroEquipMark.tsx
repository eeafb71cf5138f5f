import { component } from '#views'
import { qualityMark } from '../../art/marks'
import { byQuality, qualities } from '../theme/pages'

/** One equipment position as a small mark. */
export const ItemHeroEquipMark = component(
  {
    width: 20,
    height: 20,
    controllers: { state: ['locked', 'empty', 'worn'], quality: qualities },
    sample: [{ pages: { state: 'worn', quality: 'orange' } }, { pages: { state: 'empty' } }, {}],
  },
  <>
    <image
      src={qualityMark('none')}
      show={{ state: ['locked', 'empty'] }}
      on={{ state: { locked: { alpha: 0.45 } } }}
    />
    <image
      src={qualityMark('white')}
      show={{ state: 'worn' }}
      on={byQuality(qualities, 'quality', one => qualityMark(one))}
    />
    <loader name="loader_icon" left={3} right={3} top={3} bottom={3} show={{ state: 'worn' }} />
  </>,
)
