import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonCost } from '../basic_component/ButtonCost'
import { Field } from '../theme/Field'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Note } from '../theme/texts'

/** A new name. */
export const ViewRoleRename = component(
  { width: 540 },
  <Panel width={540} title={['改名', 'New name']} gap={14}>
    <image src={icon('pencil', 110)} alignSelf="center" />
    <Field name="txt_name" prompt="roleinfo_rename_tip" align="center" />
    <Note name="txt_next" sample="roleinfo_rename_next" align="center" height={28} />
    <Foot>
      <ButtonCost name="btn_rename" width={260} />
    </Foot>
  </Panel>,
)
