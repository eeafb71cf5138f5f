import { component } from '#views'
import { ButtonExchange } from '../basic_component/ButtonExchange'
import { DropList } from '../theme/lists'
import { Panel } from '../theme/Panel'
import { Body, Note } from '../theme/texts'
import { ItemTableType } from './ItemTableType'

/** Opens a table. */
export const ViewUnionFeastCreateTable = component(
  { width: 590 },
  <Panel width={590} title={['开桌', 'Open a table']} gap={12}>
    <list
      name="list_cost"
      of={ItemTableType}
      layout="row"
      gap={10}
      scroll={false}
      selection="none"
      width={536}
      alignSelf="center"
      height={240}
      sample={3}
    />
    <Body
      text={['每位宾客可得', 'For every guest']}
      size={24}
      align="center"
      width={500}
      alignSelf="center"
      height={34}
    />
    <DropList width={500} alignSelf="center" align="center" />
    <Note
      name="txt_receive_num"
      sample="Rewards left today: 3/3"
      align="center"
      width={500}
      alignSelf="center"
      height={30}
    />
    <ButtonExchange name="btn_open_table" width={300} height={76} />
  </Panel>,
)
