import { button } from '#views'
import { card } from '../../art/frames'
import { flag } from './art'

/** A flag to choose. */
export const ItemUnionFlag = button(
  { width: 124, height: 136, press: 0.95, controllers: { chosen: ['not chosen', 'chosen'] } },
  <>
    <image fill src={card()} on={{ chosen: { chosen: { src: card('lit') } } }} />
    <loader name="icon" left={10} right={10} top={10} bottom={18} sample={flag(2)} />
  </>,
)
