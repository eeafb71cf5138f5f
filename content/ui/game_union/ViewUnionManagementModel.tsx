import { component } from '#views'
import { icon } from '../../art/icons'
import { Panel } from '../theme/Panel'
import { ButtonUnionMenu } from './ButtonUnionMenu'

/** What a member can do about the guild. */
export const ViewUnionManagementModel = component(
  { width: 590, controllers: { state: ['member', 'officer'] } },
  <Panel width={590} title={['公会管理', 'Manage']} gap={12}>
    <row live gap={12} justify="center" height={156}>
      <ButtonUnionMenu
        name="btn_apply_list"
        icon={icon('inbox-tray', 80)}
        title={['入会申请', 'Applications']}
        show={{ state: 'officer' }}
      />
      <ButtonUnionMenu name="btn_change_info" icon={icon('gear', 80)} title={['公会设置', 'Settings']} />
      <ButtonUnionMenu name="btn_donation" icon={icon('money-bag', 80)} title={['捐献', 'Donate']} />
    </row>
    <row gap={12} justify="center">
      <ButtonUnionMenu name="btn_look" icon={icon('world-map', 80)} title={['查找公会', 'Find a guild']} />
      <ButtonUnionMenu name="btn_rules" icon={icon('scroll', 80)} title={['规则', 'Rules']} />
      <ButtonUnionMenu name="btn_leave" icon={icon('door', 80)} title={['退出公会', 'Leave']} />
    </row>
  </Panel>,
)
