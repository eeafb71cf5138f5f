import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'

/** One paragraph of an event's rules. Code makes it as high as its text. */
export const ItemActivityCommonInfo = component(
  { width: 500, height: 104, controllers: { bottom: ['more follows', 'last paragraph'] } },
  <>
    <loader name="loader_icon" left={4} top={14} width={64} height={64} sample={icon('crossed-swords', 64)} />
    <loader name="loader_title" left={88} top={14} width={300} height={36} />
    <richtext
      name="txt_info"
      left={88}
      right={0}
      top={14}
      size={24}
      color={theme.colours.ink}
      lineGap={8}
      fit="height"
      sample="event_market_rule_earn"
    />
    <graph
      left={0}
      right={0}
      bottom={0}
      height={2}
      color={theme.colours.line}
      show={{ bottom: 'more follows' }}
    />
  </>,
)
