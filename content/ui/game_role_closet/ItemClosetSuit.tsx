import { button } from '#views'
import { card } from '../../art/frames'
import { done } from '../../art/marks'
import { ItemRoleFigure } from '../basic_component/ItemRoleFigure'
import { Heading } from '../theme/texts'

/** A suit or a piece on a small figure. */
export const ItemClosetSuit = button(
  { width: 196, height: 250, mode: 'radio', controllers: { full: ['some missing', 'all owned'] } },
  <>
    <image fill src={card()} on={{ button: { on: { src: card('lit') } } }} />
    <ItemRoleFigure name="item_role" center="x" top={14} scale={0.9} touchable={false} />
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
