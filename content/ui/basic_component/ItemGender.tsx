import { component } from '#views'
import { gender } from '../../art/marks'

/** Gender badge; takes no room when there is no gender. */
export const ItemGender = component(
  {
    width: 30,
    height: 30,
    controllers: { gender: ['male', 'female', 'none'] },
    sample: [{}, { pages: { gender: 'female' } }],
  },
  <image
    src={gender('male')}
    on={{ gender: { female: { src: gender('female') } } }}
    show={{ gender: ['male', 'female'] }}
  />,
)
