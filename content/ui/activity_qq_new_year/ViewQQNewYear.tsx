import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { eventPage } from '../theme/events'
import { HostBelow } from '../theme/Host'
import { Card } from '../theme/Panel'
import { TaskList } from '../theme/shelves'
import { Body, Caption, Heading } from '../theme/texts'

export const ViewQQNewYear = eventPage(
  {
    face: {
      colour: '#e0312f',
      host: 'pixiu',
      picture: 'red-envelope',
      motif: ['firecracker', 'red-paper-lantern'],
    },
    title: 'event_10044',
    line: ['做任务，拆红包，换钻石！', 'Do tasks, open packets, and withdraw diamonds!'],
    lineName: 'txt_line',
    help: true,
    alone: true,
    head: (
      <row live gap={8}>
        <ButtonSecond name="btn_des" title={['明细', 'History']} width={160} height={theme.button.small} />
        <ButtonSecond
          name="btn_show_off"
          title={['炫耀', 'Show off']}
          width={160}
          height={theme.button.small}
        />
      </row>
    ),
    controllers: { is_can_money: ['too little', 'can withdraw'] },
  },
  <>
    <Card row look="warm" padding={[14, 18, 22, 22]}>
      <column grow={1}>
        <Heading
          name="txt_last_num"
          sample={['我的红包：12.58元', 'My red packets: 12.58 yuan']}
          height={48}
        />
        <Body
          name="txt_tobe_withdrawal_num"
          sample={['再赚0.42元即可提现', '0.42 yuan more to withdraw']}
          size={22}
          height={36}
        />
      </column>
      <ButtonMain
        name="btn_withdrawal"
        title={['提现', 'Withdraw']}
        width={180}
        on={{ is_can_money: { 'too little': { grayed: true } } }}
      />
    </Card>
    <row justify="between" padding={[0, 8, 0, 8]}>
      <Caption
        name="txt_task_num"
        sample={['还可拆15个红包', 'Packets left: 15']}
        size={22}
        align={undefined}
        width={220}
        height={34}
      />
      <Caption
        name="txt_task_money"
        sample={['最多还可赚取24.70元', 'Up to 24.70 yuan still to earn']}
        size={22}
        align="right"
        width={340}
        height={34}
      />
    </row>
    <HostBelow hero="panda" thing="firecracker" bottom={32} />
    <TaskList />
  </>,
)
