import { component } from '#views'
import { ItemPopWord, POP_WORD } from './ItemPopWord'

/** Speech bubble on the battle screen. */
export const ItemPvePopWord = component(
  { ...POP_WORD, passThrough: true },
  <ItemPopWord name="popWord" fill touchable={false} />,
)
