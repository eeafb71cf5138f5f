import { component } from '#views'
import { icon } from '../../art/icons'

/** Flies from a kill to the trophy level. */
export const ItemFLyTrophy = component(
  { width: 22, height: 22, passThrough: true },
  <image name="img_trophy" fill src={icon('trophy', 22)} touchable={false} />,
)
