import { component } from '#views'
import { mark } from '../../art/marks'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ProgressNum } from '../basic_component/ProgressNum'
import { DropList } from '../theme/lists'
import { Panel } from '../theme/Panel'
import { Note } from '../theme/texts'
import { feastTable } from './art'
import { ItemTableMember } from './ItemTableMember'

const change = { show_btn: 'change' }

/** One table. As high as what shows. */
export const ViewUnionFeastJoinTable = component(
  { width: 590, height: 740, controllers: { show_btn: ['look', 'change'] } },
  <Panel fill titleName="txt_title" sample="Table of Ann" gap={12}>
    <loader
      name="loader_icon"
      width={420}
      alignSelf="center"
      height={208}
      sample={feastTable('pot-of-food')}
    />
    <list
      name="list_member"
      of={ItemTableMember}
      layout="row"
      gap={10}
      align="center"
      scroll={false}
      selection="none"
      width={500}
      alignSelf="center"
      height={76}
      sample={5}
    />
    <ProgressNum name="progress_assemble" width={500} alignSelf="center" />
    <row width={500} alignSelf="center">
      <DropList grow={1} />
      <ButtonSecond
        name="btn_addition"
        icon={mark('info')}
        sample={{ title: '+13.26%' }}
        width={220}
        height={62}
      />
    </row>
    <column live grow={1} align="center" gap={10}>
      <Note
        name="txt_receive_num"
        sample="Rewards left today: 3/3"
        align="center"
        width={500}
        height={30}
        show={{ show_btn: 'look' }}
      />
      <Note text="union_feast_word_join_change" align="center" width={500} height={60} show={change} />
      <ButtonMain name="btn_join" title={['换到这桌', 'Move here']} width={300} show={change} />
    </column>
  </Panel>,
)
