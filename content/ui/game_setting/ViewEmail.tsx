import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Note } from '../theme/texts'
import { ItemEmail } from './ItemEmail'

const empty = { is_email: 'empty box' }
const filled = { is_email: 'mails' }

/** The mailbox. */
export const ViewEmail = component(
  {
    width: 590,
    height: 900,
    controllers: { is_email: ['empty box', 'mails'] },
    sample: [{ pages: filled }, { pages: empty }],
  },
  <Panel fill titleName="txt_title" title={['邮件', 'Mail']}>
    <list
      name="list_email"
      of={ItemEmail}
      gap={12}
      align="center"
      selection="none"
      grow={1}
      show={filled}
      sample={[
        { pages: { annex: 'attachment' } },
        {},
        { pages: { annex: 'attachment', read: 'read' } },
        { pages: { read: 'read' } },
      ]}
    />
    <Foot show={filled}>
      <ButtonSecond name="btn_one_key_delete" title={['删除已读', 'Delete read']} width={240} />
      <ButtonMain
        name="btn_one_key_get"
        title={['一键领取', 'Claim all']}
        icon={icon('wrapped-gift', 42)}
        grow={1}
      />
    </Foot>
    <column center gap={16} align="center" show={empty}>
      <image src={icon('open-mailbox-with-lowered-flag', 180)} />
      <Note name="txt_null" text={['暂无邮件', 'No mail']} size={28} align="center" />
    </column>
  </Panel>,
)
