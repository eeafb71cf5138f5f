import { component } from '#views'
import { card, roundButton } from '../../art/frames'
import { ButtonCost } from '../basic_component/ButtonCost'
import { ItemTrackPrize } from '../game_items/ItemTrackPrize'
import { Caption, Note } from '../theme/texts'
import { freeAlone, trackPages } from '../theme/tracks'

const alone = freeAlone(92)

/** One level: its free prize, its number, and its prize for the pass. */
export const ItemThemeBox = component(
  {
    width: 608,
    height: 136,
    controllers: {
      stateOpen: ['open', 'opens next', 'later'],
      stateCondition: ['reached', 'next level', 'later'],
      tracks: trackPages,
    },
  },
  <>
    <image
      fill
      src={card('dull')}
      on={{ stateCondition: { reached: { src: card() }, 'next level': { src: card('lit') } } }}
    />
    <ItemTrackPrize name="item_box" left={66} top={10} on={alone} />
    <column live left={200} right={200} top={4} bottom={10} justify="center" align="center" on={alone}>
      <stack width={62} height={62}>
        <image
          src={roundButton('navy', 62)}
          on={{ stateCondition: { reached: { src: roundButton('gold', 62) } } }}
        />
        <Caption name="txt_level" sample="12" width={52} height={40} margin={[0, 0, 6, 0]} />
      </stack>
      <ButtonCost
        name="btn_buy"
        width={160}
        height={58}
        show={{ stateOpen: 'open', stateCondition: 'next level' }}
      />
      <Note
        name="txt_time"
        sample={['5小时后开放', 'Opens in 5h']}
        align="center"
        width={200}
        height={30}
        show={{ stateOpen: ['opens next', 'later'] }}
      />
    </column>
    <ItemTrackPrize name="item_box_vip" right={66} top={10} />
  </>,
)
