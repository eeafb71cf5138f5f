import type { InstanceProps } from '#views'
import { ButtonPrice } from '../basic_component/ButtonPrice'
import { Tag } from './people'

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
    <Tag tint="green" text={['已购买', 'Bought']} show={{ btn_state: 'bought' }} />
  </>
)
