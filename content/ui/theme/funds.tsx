import type { InstanceProps } from '#views'
import { ButtonPrice } from '../basic_component/ButtonPrice'
import { Caption } from './texts'

/** In the head of a fund's page, which has the controller `btn_state` with these pages. */
export const fundPages = ['on sale', 'bought'] as const

/** Sells the fund; later it says that it is bought. */
export const FundSale = (button: InstanceProps) => (
  <>
    <ButtonPrice
      name="btn_buy"
      forMoney
      width={220}
      sample={{ title: '¥30' }}
      show={{ btn_state: 'on sale' }}
      {...button}
    />
    <Caption text={['已购买', 'Bought']} size={24} height={40} show={{ btn_state: 'bought' }} />
  </>
)
