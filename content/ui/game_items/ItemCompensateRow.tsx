import { component } from '#views'
import { capsule } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Amount } from '../theme/Amount'
import { Caption, Quiet } from '../theme/texts'

const pages = ['compensation item', 'text only', 'partner'] as const
const named = { show: [pages[0], pages[1]] }

/** Several duplicates, and what they were turned into. */
export const ItemCompensateRow = component(
  { width: 560, height: 76, controllers: { show: pages }, sample: pages.map(show => ({ pages: { show } })) },
  <row padding={[6, 12, 6, 24]}>
    <image fill src={capsule()} />
    <column grow={1} show={named}>
      <Caption
        name="txt_expression_name"
        sample={['小猫头像  王冠头像框', 'Cat Portrait  Crown Frame']}
        size={theme.text.small}
        align={undefined}
        height={32}
      />
      <Quiet name="txt_rep" sample="UI_describe_46" height={30} />
    </column>
    <Amount
      icon="loader_icon"
      text="txt_value"
      picture={icon('gem-stone')}
      sample="55"
      width={110}
      show={named}
    />
    <Quiet
      name="txt_partner"
      sample="item_partner_compensate_text"
      align="center"
      left={24}
      right={24}
      top={6}
      bottom={6}
      show={{ show: 'partner' }}
    />
  </row>,
)
