import { button } from '#views'
import { card } from '../../art/frames'
import { Heading, Note } from '../theme/texts'

/** A time at which the feast can begin. */
export const ItemSettingScrollCell = button(
  {
    width: 168,
    height: 88,
    press: 0.96,
    controllers: { note: ['none', 'default', 'at once'], chosen: ['not chosen', 'chosen'] },
  },
  <>
    <image fill src={card()} on={{ chosen: { chosen: { src: card('lit') } } }} />
    <column live left={0} right={0} top={4} bottom={12} align="center" justify="center">
      <Heading name="title" sample="08:00" size={32} align="center" width={160} height={40} />
      <Note
        text={['默认', 'Default']}
        size={18}
        align="center"
        width={150}
        height={24}
        show={{ note: 'default' }}
      />
      <Note
        text={['马上开始', 'Right now']}
        size={18}
        align="center"
        width={150}
        height={24}
        show={{ note: 'at once' }}
      />
    </column>
  </>,
)
