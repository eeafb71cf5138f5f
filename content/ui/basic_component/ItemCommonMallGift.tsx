import { component } from '#views'
import { card, plate } from '../../art/frames'
import { icon } from '../../art/icons'
import { title } from '../../art/titles'
import { theme } from '../../theme'
import { platforms } from '../theme/pages'
import { priceTag } from '../theme/prices'
import { Caption, Note } from '../theme/texts'
import { ItemCommonMallGiftGoods } from './ItemCommonMallGiftGoods'

/** Gift card: picture, price, limit and the items joined by plus signs. */
export const ItemCommonMallGift = component(
  {
    width: 560,
    height: 230,
    controllers: {
      bargin: ['normal price', 'with struck-out price'],
      platform: platforms,
      saleout: ['on sale', 'sold out'],
    },
    sample: [{ pages: { bargin: 'with struck-out price' } }, { pages: { saleout: 'sold out' } }],
  },
  <>
    <image fill src={card('gold')} on={{ saleout: { 'sold out': { src: card('dull') } } }} />
    <loader
      name="loader_icon"
      right={20}
      top={-14}
      width={132}
      height={132}
      sample={icon('wrapped-gift', 132)}
    />
    <loader name="loader_title" left={20} top={14} width={300} height={52} sample={title('超值礼包')} />
    <loader name="loader_label" left={-10} top={-14} width={80} height={60} />
    <Note
      name="txt_limit"
      sample={['限购 1/1', 'Limit 1/1']}
      color={theme.colours.ink}
      left={24}
      top={68}
      width={300}
      height={28}
    />
    <list
      name="list_items"
      of={ItemCommonMallGiftGoods}
      layout="row"
      scroll={false}
      gap={2}
      left={20}
      right={180}
      bottom={22}
      height={theme.cell.size}
      passThrough
      sample={[{ pages: { add: 'plus sign after it' } }, { pages: { add: 'plus sign after it' } }, {}]}
    />
    {priceTag({
      right: 18,
      bottom: 22,
      controller: 'platform',
      usual: ['txt_money', 'txt_original_cost'],
      tokens: ['txt_tt_money', 'txt_tt_original_cost'],
      former: { bargin: 'with struck-out price' },
      show: { saleout: 'on sale' },
    })}
    <stack right={22} bottom={36} show={{ saleout: 'sold out' }}>
      <image fill src={plate('grey')} />
      <Caption text="UI_describe_53" size={22} margin={[6, 16, 10, 16]} />
    </stack>
    <graph name="mask" fill />
  </>,
)
