/*
 * Shows a gift pack as a card whose `is_get` page decides what stands at its lower right: the
 * price tag while on sale, the done mark once claimed, or the ad button with its note when free.
 * Claiming also swaps the gold card for the dull one. Other controllers work beside it: `type`
 * picks one of two title fields that share one place, and `money` brings in the former price and
 * the bargain picture. The item list is 560 - 20 - 190 = 350 wide, which keeps it clear of the ad
 * button, whose left edge is 18 + 150 = 168 from the right.
 */
import { component } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { done } from '../../art/marks'
import { theme } from '../../theme'
import { platforms } from '../theme/pages'
import { priceTag } from '../theme/prices'
import { Heading, Note } from '../theme/texts'
import { ButtonAd } from './ButtonAd'
import { ButtonHelp } from './ButtonHelp'
import { ItemRewardIcon } from './ItemRewardIcon'

/**
 * Condition given to `priceTag` as its `show`; key and page must be spelled as in the `is_get`
 * controller. The done mark and `item_ad` take the same corner on the other two pages, so without
 * this condition the price would stay underneath them. The tag also receives two pairs of field
 * names, usual and tokens, with `platform` as the controller that goes with them, so renaming a
 * price field means changing it in that call.
 */
const onSale = { is_get: 'on sale' }

/** Gift pack card of the events: title, contents, price and former price, or free for a video ad. */
export const ItemActivityRecharge = component(
  {
    width: 560,
    height: 210,
    controllers: {
      is_get: ['on sale', 'claimed', 'free, to claim'],
      info: ['no info button', 'info button'],
      type: ['plain', 'usual'],
      money: ['one price', 'former price struck through'],
      platform: platforms,
      tiktok: platforms,
      btn_ad: ['usual look', 'look on Douyin'],
      show_time: ['no tip', 'refresh tip'],
      show_num: ['hidden', 'count'],
      add_num: ['one prize', 'two prizes', 'three prizes', 'four prizes'],
      box_count: ['1 info button', '2 info buttons', '3 info buttons'],
    },
    sample: [
      { pages: { type: 'usual', money: 'former price struck through', show_num: 'count' } },
      { pages: { is_get: 'free, to claim', show_time: 'refresh tip' } },
      { pages: { is_get: 'claimed' } },
    ],
  },
  <>
    <image fill src={card('gold')} on={{ is_get: { claimed: { src: card('dull') } } }} />
    <loader name="loader_sale" left={3} right={3} top={3} bottom={9} mode="fill" />
    <Heading
      name="loader_title"
      sample={['超值礼包', 'Great value pack']}
      left={22}
      top={14}
      width={196}
      height={40}
      show={{ type: 'usual' }}
    />
    <Heading
      name="loader_title1"
      sample={['超值礼包', 'Great value pack']}
      left={22}
      top={14}
      width={196}
      height={40}
      show={{ type: 'plain' }}
    />
    <Note
      name="txt_num"
      sample="(1/3)"
      color={theme.colours.ink}
      right={20}
      top={16}
      width={130}
      height={34}
      align="right"
      show={{ show_num: 'count' }}
    />
    <Note
      name="txt_time_tips"
      sample={['每日刷新', 'New every day']}
      color={theme.colours.ink}
      left={22}
      top={52}
      width={300}
      height={28}
      show={{ show_time: 'refresh tip' }}
    />
    <list
      name="list_item"
      layout="row"
      gap={8}
      left={20}
      right={190}
      bottom={22}
      height={theme.cell.size}
      passThrough
      sample={[{ of: ItemRewardIcon }, {}, {}]}
    />
    <list
      name="list_btnInfo"
      of={ButtonHelp}
      layout="row"
      scroll={false}
      gap={0}
      left={220}
      top={6}
      width={180}
      height={58}
      passThrough
    />
    <ButtonHelp name="btn_info" left={320} top={4} show={{ info: 'info button' }} />
    <loader
      name="loader_bargain"
      right={160}
      bottom={70}
      width={78}
      height={60}
      sample={icon('fire', 60)}
      show={{ money: 'former price struck through' }}
    />
    {priceTag({
      right: 18,
      bottom: 22,
      controller: 'platform',
      usual: ['txt_now_rmb', 'txt_original_price'],
      tokens: ['txt_now_rmb_tt', 'txt_original_price_tt'],
      former: { money: 'former price struck through' },
      show: onSale,
    })}
    <image src={done(64)} right={58} bottom={40} show={{ is_get: 'claimed' }} />
    <graph name="click" fill />
    <ButtonAd name="item_ad" width={150} right={18} bottom={24} show={{ is_get: 'free, to claim' }} />
    <Note
      name="txt_ad_info"
      sample={['看视频免费领', 'Free for a video']}
      color={theme.colours.ink}
      size={18}
      align="center"
      right={8}
      bottom={104}
      width={170}
      height={26}
      show={{ is_get: 'free, to claim' }}
    />
  </>,
)
