import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { DropList } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Card, Panel } from '../theme/Panel'
import { Note } from '../theme/texts'
import { ItemEmailText } from './ItemEmailText'

const withGift = { annex: 'attachment' }
const plain = { annex: 'no attachment' }

/** One mail: its text, and the gift that waits in it. */
export const ViewEmailInfo = component(
  {
    width: 560,
    height: 750,
    controllers: { annex: ['no attachment', 'attachment'] },
    sample: [{ pages: withGift }, { pages: plain }],
  },
  <Panel fill titleName="txt_title" sample="mail_welcome_title" gap={12}>
    <Card grow={1} gap={14} padding={[20, 24, 22, 24]}>
      <ItemEmailText name="item_text" grow={1} alignSelf="stretch" />
      <Note name="txt_from" sample="mail_from_keeper" size={24} align="right" height={32} />
    </Card>
    <stack height={128}>
      <Card fill look="warm" padding={[15, 16, 0, 16]} show={withGift}>
        <DropList name="list_annex" gap={12} align="center" />
      </Card>
      <image src={icon('postal-horn', 100)} show={plain} />
    </stack>
    <Foot live>
      <ButtonMain name="btn_get" title={['领取', 'Claim']} width={260} show={withGift} />
      <ButtonSecond name="btn_delete" title={['删除', 'Delete']} width={260} show={plain} />
    </Foot>
  </Panel>,
)
