import { component } from '#views'
import { card } from '../../art/frames'
import { title } from '../../art/titles'
import { DropList } from '../theme/lists'
import { Card } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'

/** A tier of the feast value. */
export const ItemFeastRewardItem = component(
  { width: 540, height: 134, controllers: { current: ['other', 'reached'] } },
  <Card fill row gap={6} padding={[8, 12, 16, 12]} looks={{ current: { reached: { src: card('lit') } } }}>
    <Heading name="txt_num" sample="1" align="center" width={26} height={40} />
    <column align="center" width={176}>
      <loader name="loader_icon" width={38} height={38} />
      <loader name="loader_title" width={176} height={46} sample={title('宴会之王', 48)} />
      <Body name="txt_range" sample="30,000 - 59,999" size={20} align="center" width={176} height={26} />
    </column>
    <DropList grow={1} />
  </Card>,
)
