import { component } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { ItemGridRender } from '../game_items/ItemGridRender'
import { ClaimPoint } from './cells'
import { Card } from './Panel'
import { Body } from './texts'

/** One day's box for watched videos. The last one of a week holds a second thing. */
export const videoBox = (width: number, holdsMore = false) =>
  component(
    {
      width,
      height: 164,
      controllers: { get: ['to come', 'claimable', 'claimed'], is_today: ['other', 'today'] },
    },
    <Card
      fill
      align="center"
      gap={4}
      padding={[8, 6, 12, 6]}
      looks={{ is_today: { today: { src: card('lit') } }, get: { claimable: { src: card('gold') } } }}
    >
      <Body name="txt_day" size={22} width={110} align="center" sample={['第7天', 'Day 7']} />
      <stack>
        <row gap={8} on={{ get: { claimed: { alpha: 0.45 } } }}>
          <ItemGridRender name="item" />
          {holdsMore && <ItemGridRender name="item_extra" />}
        </row>
        <image center src={icon('check-mark-button', 52)} touchable={false} show={{ get: 'claimed' }} />
      </stack>
      <ClaimPoint show={{ get: 'claimable' }} />
    </Card>,
  )
