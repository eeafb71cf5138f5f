import { component } from '#views'
import { ItemPopWord, POP_WORD } from './ItemPopWord'

/** Speech bubble of a piece. */
export const ItemPvePopWord_guide = component(
  { ...POP_WORD, passThrough: true },
  <ItemPopWord name="popWord" fill touchable={false} />,
)
