import { component } from '#views'
import { card, roundButton } from '../../art/frames'
import { ItemTrackPrize } from '../game_items/ItemTrackPrize'
import { Caption } from '../theme/texts'

const dark = { src: roundButton('navy', 62) }

/** One super level with its prize. */
export const SuperItemThemeBox = component(
  {
    width: 608,
    height: 136,
    controllers: { stateOpen: ['locked', 'next level', 'can be claimed', 'claimed', 'super VIP missing'] },
  },
  <>
    <image fill src={card('warm')} />
    <stack center="x" top={34} width={62} height={62}>
      <image src={roundButton('purple', 62)} on={{ stateOpen: { locked: dark, 'next level': dark } }} />
      <Caption name="txt_level" sample="32" width={52} height={40} margin={[0, 0, 6, 0]} />
    </stack>
    <ItemTrackPrize name="item_box_vip" right={66} top={10} />
  </>,
)
