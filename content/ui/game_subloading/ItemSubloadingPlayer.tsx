import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { theme } from '../../theme'
import { ItemRoleAvatar } from '../basic_component/ItemRoleAvatar'

/** Avatar spot of a player. */
export const ItemSubloadingPlayer = component(
  { width: 180, height: 200, passThrough: true },
  <>
    <image center src={glow(theme.colours.white, 200)} alpha={0.6} />
    <ItemRoleAvatar name="item_player" center scale={1.1} margin={[34, 0, 0, 0]} sample={{}} />
  </>,
)
