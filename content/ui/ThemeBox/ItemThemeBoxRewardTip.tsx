import { component } from '#views'
import { chestPicture } from '../../art/chests'
import { bubble } from '../../art/frames'

/** The next great prize below the levels in view. */
export const ItemThemeBoxRewardTip = component(
  { width: 180, height: 76 },
  <row gap={4} justify="center">
    <image fill src={bubble()} />
    <loader name="loader_icon" width={58} height={58} sample={chestPicture('legend')} />
    <loader name="loader_word" width={84} height={40} />
  </row>,
)
