import { component } from '#views'
import { icon } from '../../art/icons'

/** Shows an emote and plays its animation in place. */
export const ItemExpression = component(
  { width: 80, height: 80 },
  <>
    <loader name="loader_expression" fill sample={icon('face-with-tears-of-joy')} />
    <graph name="animation" fill />
  </>,
)
