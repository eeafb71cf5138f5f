import { component } from '#views'
import { PlayerLine } from '../theme/lists'
import { Card, Panel } from '../theme/Panel'
import { Body, Note } from '../theme/texts'
import { ButtonRoleAction } from './ButtonRoleAction'

/** What is still known of a role that is gone. */
export const ViewNullRoleInfo = component(
  { width: 604 },
  <Panel width={604} title={['玩家信息', 'Player']} padding={16}>
    <Card row height={124}>
      <PlayerLine />
      <Note name="txt_ID" sample="ID: 1003000001" size={19} align="right" width={160} height={30} />
    </Card>
    <Body text={['找不到该玩家的资料', 'This player has no profile']} align="center" height={60} />
    <list
      name="list_action"
      of={ButtonRoleAction}
      layout="row"
      gap={12}
      align="center"
      selection="none"
      height={70}
      sample={2}
    />
  </Panel>,
)
