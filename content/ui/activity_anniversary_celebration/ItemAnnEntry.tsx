import { button } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { ViewTipRedPoint } from '../basic_component/ViewTipRedPoint'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

const line = { align: 'center', width: 270, height: 28 } as const

/** One event of the anniversary. */
export const ItemAnnEntry = button(
  { width: 298, height: 226, press: 0.96, controllers: { state: ['open', 'closed'] } },
  <Card
    fill
    look="warm"
    align="center"
    gap={0}
    padding={[14, 12, 16, 12]}
    looks={{ state: { closed: { src: card('dull') } } }}
  >
    <loader
      name="icon"
      width={104}
      height={104}
      sample={icon('teddy-bear', 104)}
      on={{ state: { closed: { grayed: true } } }}
    />
    <column live grow={1} justify="center" align="center">
      <Heading name="title" sample="entrance_annSignIn" {...line} height={36} />
      <Note name="txt_period" sample={['森林', 'Forest']} {...line} />
      <stack>
        <Note name="txt_time" sample={['剩余时间：6天23小时', 'Time left: 6d 23h']} {...line} />
        <Note name="txt_closed" text="refusal_closed" {...line} show={{ state: 'closed' }} />
      </stack>
    </column>
    <ViewTipRedPoint name="redpoint" right={4} top={-2} />
  </Card>,
)
