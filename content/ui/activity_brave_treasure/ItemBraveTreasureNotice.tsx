import { component } from '#views'
import { pill } from '../../art/frames'
import { fadeIn, fadeOut } from '../theme/motion'
import { Caption } from '../theme/texts'

/** Who has won what. */
export const ItemBraveTreasureNotice = component(
  { width: 420, height: 50, transitions: { hint: [...fadeIn(), ...fadeOut({ at: 3000 })] } },
  <>
    <image name="img_pill" fill src={pill()} />
    <Caption
      name="txt_hint"
      sample={['恭喜小火龙获得王者之刃！', 'Ember won Royal dagger!']}
      size={20}
      left={24}
      right={24}
      top={6}
      bottom={6}
    />
  </>,
)
