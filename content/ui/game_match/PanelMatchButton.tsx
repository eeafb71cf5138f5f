import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'

/** The ways into a battle. */
export const PanelMatchButton = component(
  { width: 576, height: 96 },
  <row live fill justify="center" gap={10}>
    <ButtonSecond name="btn_mop_up" title={['扫荡', 'Sweep']} width={150} />
    <ButtonSecond name="btn_friend" title={['好友', 'Friend']} width={150} />
    <ButtonSecond name="btn_live" title={['邀观众', 'Invite viewers']} width={150} hidden />
    <ButtonMain name="btn_quick" title={['快速匹配', 'Quick match']} width={250} height={92} />
  </row>,
)
