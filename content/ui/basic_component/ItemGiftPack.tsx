import { component } from '#views'
import { card } from '../../art/frames'
import { done } from '../../art/marks'
import { theme } from '../../theme'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'
import { ButtonAd } from './ButtonAd'
import { ButtonPrice } from './ButtonPrice'
import { ItemRewardCell } from './ItemRewardCell'

/** One gift pack for sale, or free for a video ad: contents, limit and price. */
export const ItemGiftPack = component(
  {
    width: 540,
    height: 186,
    controllers: { is_get: ['on sale', 'claimed', 'free, to claim'] },
    sample: [{}, { pages: { is_get: 'free, to claim' } }, { pages: { is_get: 'claimed' } }],
  },
  <Card
    fill
    look="gold"
    gap={6}
    padding={[12, 16, 18, 16]}
    looks={{ is_get: { claimed: { src: card('dull') } } }}
  >
    <row gap={10} height={38}>
      <Heading
        name="txt_title"
        sample={['新手超值礼包', 'Great starter pack']}
        size={26}
        grow={1}
        height={36}
      />
      <Note
        name="txt_limit"
        sample={['剩余 1/1', '1/1 left']}
        color={theme.colours.ink}
        align="right"
        width={170}
        height={32}
      />
    </row>
    <row gap={12} grow={1}>
      <list
        name="list_item"
        of={ItemRewardCell}
        layout="row"
        gap={8}
        grow={1}
        height={theme.cell.size}
        sample={[{ txt_info: '' }, { txt_info: '', txt_num: 'x300' }, { txt_info: '' }]}
      />
      <stack width={160}>
        <ButtonPrice
          name="btn_buy"
          forMoney
          width={160}
          show={{ is_get: 'on sale' }}
          sample={{ title: '¥6' }}
        />
        <ButtonAd name="item_ad" width={160} show={{ is_get: 'free, to claim' }} />
        <image src={done(64)} show={{ is_get: 'claimed' }} />
      </stack>
    </row>
  </Card>,
)
