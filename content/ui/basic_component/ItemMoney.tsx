import { component } from '#views'
import { icon } from '../../art/icons'
import { Amount } from '../theme/Amount'

/** A currency or item as a small picture with its amount, at the right end of its place. */
export const ItemMoney = component(
  {
    width: 160,
    height: 48,
    controllers: { gray: ['usual', 'greyed, amount 0'] },
    sample: [{}, { pages: { gray: 'greyed, amount 0' }, txt_num: '0' }],
  },
  <Amount
    held
    fill
    justify="end"
    icon="loader_icon"
    picture={icon('coin', 36)}
    text="txt_num"
    sample="12,480"
    on={{ gray: { 'greyed, amount 0': { grayed: true } } }}
  />,
)
