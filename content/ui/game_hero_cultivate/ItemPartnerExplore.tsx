import { button } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { Card } from '../theme/Panel'
import { Body, Caption } from '../theme/texts'

const partner = { content: 'partner' }

/** A partner and what it does in its scene; or a heading. */
export const ItemPartnerExplore = button(
  {
    width: 520,
    height: 116,
    press: 0.98,
    controllers: { content: ['partner', 'heading'], state: ['not owned', 'owned', 'carried'] },
  },
  <>
    <Caption
      name="txt_title"
      sample="role_head_group_have"
      size={26}
      align={undefined}
      left={8}
      top={2}
      width={300}
      height={46}
      show={{ content: 'heading' }}
    />
    <Card
      row
      left={0}
      right={0}
      top={0}
      height={116}
      padding={[10, 16, 16, 14]}
      show={partner}
      looks={{ state: { 'not owned': { src: card('dull') }, carried: { src: card('lit') } } }}
    >
      <loader
        name="loader_icon"
        width={84}
        height={84}
        sample={icon('otter', 84)}
        on={{ state: { 'not owned': { grayed: true } } }}
      />
      <Body
        name="txt_content"
        sample="partner_explore_624501"
        size={23}
        grow={1}
        height={84}
        fit={undefined}
      />
    </Card>
  </>,
)
