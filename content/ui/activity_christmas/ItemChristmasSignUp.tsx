import { component } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { done } from '../../art/marks'
import { ItemSlot } from '../theme/cells'
import { wiggle } from '../theme/motion'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

const opened = { receive: 'opened' }

/** The present of the day. */
export const ItemChristmasSignUp = component(
  {
    width: 608,
    height: 170,
    controllers: { receive: ['wrapped', 'opened'] },
    transitions: {
      beckon: { auto: -1, page: ['receive', 'wrapped'], steps: wiggle({ child: 'img_present', at: 900 }) },
    },
  },
  <Card
    row
    fill
    look="gold"
    padding={[10, 24, 18, 18]}
    looks={{ receive: { opened: { src: card('dull') } } }}
  >
    <image name="img_present" src={icon('wrapped-gift', 130)} on={{ receive: { opened: { alpha: 0.5 } } }} />
    <column width={312}>
      <Heading name="txt_info" text="activity_christmas_info_text1" size={26} height={72} />
      <Note name="txt_name" sample={['金币', 'Gold']} height={34} />
    </column>
    <graph name="mask" fill />
    <stack>
      <ItemSlot on={{ receive: { opened: { alpha: 0.5 } } }} />
      <image name="img_opened" src={done(56)} show={opened} />
    </stack>
  </Card>,
)
