import { button } from '#views'
import { cell } from '../../art/frames'
import { icon } from '../../art/icons'
import { Count } from '../theme/texts'

/** One level of a game. */
export const ItemLevel = button(
  {
    width: 136,
    height: 150,
    controllers: { state: ['later', 'next', 'won'], lock: ['open', 'locked'] },
    sample: [{}, { pages: { state: 'won' } }],
  },
  <>
    <image
      fill
      src={cell('none')}
      on={{ state: { next: { src: cell('orange') }, won: { src: cell('green') } } }}
    />
    <Count name="txt_level" center="x" top={20} width={110} size={60} align="center" sample="12" />
    <image center="x" bottom={16} src={icon('star', 40)} show={{ state: 'won' }} />
    <row center="x" bottom={16} gap={2} show={{ lock: 'locked' }}>
      <image src={icon('trophy', 28)} />
      <Count name="txt_score" size={24} width={62} sample="1150" />
    </row>
  </>,
)
