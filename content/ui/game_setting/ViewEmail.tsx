import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Empty } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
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
    <Empty picture="open-mailbox-with-lowered-flag" text={['暂无邮件', 'No mail']} show={empty} />
  </Panel>,
)
