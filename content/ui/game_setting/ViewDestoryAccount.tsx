import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Foot } from '../theme/Page'
import { Message, Panel } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'
import { ButtonDanger } from './ButtonDanger'

const waiting = { state: 'waiting' }

/** Asks twice before an account is deleted, and lets the player take that back. */
export const ViewDestoryAccount = component(
  { width: 580, height: 590, controllers: { state: ['waiting', 'first', 'confirmation'] } },
  <Panel fill title="txt_destory_account_info" tint="red">
    <Message
      name="txt_info"
      sample="txt_destory_day_info"
      size={26}
      over={<image src={icon('warning', 110)} />}
    >
      <group name="group_time" width={500} show={waiting}>
        <Body text="txt_destory_account_time_info" size={22} align="center" height={32} />
        <Heading
          name="txt_time_num"
          sample="14d 23h"
          size={34}
          color={theme.tints.red[2]}
          align="center"
          height={46}
        />
      </group>
    </Message>
    <stack height={76}>
      <Foot fill show={waiting}>
        <ButtonSecond name="btn_leave" title={['离开游戏', 'Leave']} width={200} />
        <ButtonMain name="btn_return" title="txt_countermand_destory_account_info" width={300} />
      </Foot>
      <ButtonSecond
        name="btn_cancle"
        title={['取消', 'Cancel']}
        left={10}
        width={240}
        show={{ state: ['first', 'confirmation'] }}
      />
      <ButtonDanger
        name="btn_enter"
        title={['继续', 'Continue']}
        right={10}
        width={240}
        show={{ state: 'first' }}
      />
      <ButtonDanger
        name="btn_enter1"
        title="txt_affirm_destory_account_info"
        right={10}
        width={240}
        show={{ state: 'confirmation' }}
      />
    </stack>
  </Panel>,
)
