import { button } from '#views'
import { ButtonFace } from '../theme/buttons'
import { ItemChestMoney } from './ItemChestMoney'

/** A button with several prices. */
export const BtnCostList = button(
  { width: 380, height: 76 },
  <>
    <ButtonFace tint="blue" />
    <list
      name="list_exchange_btn"
      of={ItemChestMoney}
      layout="row"
      align="center"
      scroll={false}
      selection="none"
      touchable={false}
      left={14}
      right={14}
      top={10}
      height={46}
      sample={2}
    />
  </>,
)
