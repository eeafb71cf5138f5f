import { component } from '#views'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ProgressNum } from '../basic_component/ProgressNum'
import { Empty } from '../theme/lists'
import { Panel } from '../theme/Panel'
import { Note } from '../theme/texts'
import { ItemUnionFeastTableItem } from './ItemUnionFeastTableItem'

/** The guild's open tables. */
export const ViewUnionFeastTableList = component(
  { width: 590, height: 880, controllers: { tables: ['none', 'some'], state: ['free', 'seated'] } },
  <Panel fill title={['宴席列表', 'Tables']} gap={10}>
    <list
      name="list_table"
      of={ItemUnionFeastTableItem}
      grow={1}
      gap={10}
      align="center"
      selection="none"
      sample={2}
    />
    <Note name="txt_receive_num" sample="Rewards left today: 3/3" align="center" height={30} />
    <stack height={76}>
      <ButtonSecond name="btn_create" title={['开桌', 'Open a table']} width={300} show={{ state: 'free' }} />
      <ProgressNum name="progressbar" width={500} show={{ state: 'seated' }} />
    </stack>
    <Empty
      picture="fork-and-knife-with-plate"
      text={['还没有人开桌', 'Nobody has opened a table']}
      show={{ tables: 'none' }}
    />
  </Panel>,
)
