import { button } from '#views'
import { card } from '../../art/frames'
import { done } from '../../art/marks'
import { Heading } from '../theme/texts'
import { ItemClosetWindow } from './ItemClosetWindow'

/** A suit or a piece on a small figure. */
export const ItemClosetSuit = button(
  { width: 196, height: 250, mode: 'radio', controllers: { full: ['some missing', 'all owned'] } },
  <>
    <image fill src={card()} on={{ button: { on: { src: card('lit') } } }} />
    <ItemClosetWindow name="item_window" center="x" top={12} touchable={false} />
    <Heading
      name="txt_name"
      sample="Great Magician"
      size={22}
      align="center"
      left={8}
      right={8}
      bottom={16}
      height={34}
    />
    <image src={done()} right={6} top={6} show={{ full: 'all owned' }} />
  </>,
)
