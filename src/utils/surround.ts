import type { TextField } from '@/uikit/TextField'
import type { UIObject } from '@/uikit/UIObject'

/** Makes the ground of a centred text as large as the text, with so much room beside and above it. */
export function surround(
  text: TextField,
  ground: UIObject,
  [beside, above]: readonly [number, number],
): void {
  ground.setSize(text.textWidth + 2 * beside, text.textHeight + 2 * above)
  ground.setXY(text.x + (text.width - ground.width) / 2, text.y + (text.height - ground.height) / 2)
}
