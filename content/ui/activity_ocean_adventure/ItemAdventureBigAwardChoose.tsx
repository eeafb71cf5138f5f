import { component } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { done } from '../../art/marks'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ItemSlot } from '../theme/cells'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

const dull = { src: card('dull') }

/** A prize that can be wished for, and how often still. */
export const ItemAdventureBigAwardChoose = component(
  { width: 540, height: 128, controllers: { state: ['open', 'chosen', 'locked', 'used up'] } },
  <Card
    row
    fill
    padding={[8, 16, 16, 16]}
    looks={{ state: { chosen: { src: card('lit') }, locked: dull, 'used up': dull } }}
  >
    <ItemSlot on={{ state: { 'used up': { alpha: 0.4 } } }} />
    <column grow={1}>
      <Heading name="txt_name" sample={['钻石', 'Diamonds']} height={44} />
      <Note name="txt_left" sample={['剩余2次', '2 left']} height={32} />
    </column>
    <stack width={160} height={96}>
      <ButtonMain name="btn_choose" title={['许愿', 'Wish']} width={150} show={{ state: 'open' }} />
      <image src={done(60)} show={{ state: 'chosen' }} />
      <column align="center" show={{ state: 'locked' }}>
        <image src={icon('locked', 48)} />
        <Note name="txt_lock" sample={['第3轮解锁', 'From round 3']} align="center" width={160} height={30} />
      </column>
      <graph name="mask_lock" fill show={{ state: 'locked' }} />
    </stack>
  </Card>,
)
