import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Note } from '../theme/texts'
import { ItemSettingScrollCell } from './ItemSettingScrollCell'

/** When the feast begins. */
export const ViewUnionFeastSetting = component(
  { width: 590 },
  <Panel width={590} title={['宴会时间', 'Feast time']}>
    <list
      name="list_time"
      of={ItemSettingScrollCell}
      layout="grid"
      gap={12}
      align="center"
      selection="none"
      height={188}
      sample={6}
    />
    <Note text="union_feast_word_setting_info" align="center" height={56} />
    <Foot>
      <ButtonMain name="btn_confirm" title="answer_save" width={280} />
    </Foot>
  </Panel>,
)
