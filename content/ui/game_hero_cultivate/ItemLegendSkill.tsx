import { component } from '#views'
import { card } from '../../art/frames'
import { star } from '../../art/marks'
import { theme } from '../../theme'
import { Card } from '../theme/Panel'
import { Caption } from '../theme/texts'

/** What a gem does from one of its stars on. */
export const ItemLegendSkill = component(
  {
    width: 608,
    height: 104,
    controllers: { state: ['not reached', 'active'], awaken: ['plain', 'awakened'] },
  },
  <Card row fill padding={[4, 16, 10, 14]} looks={{ state: { 'not reached': { src: card('dull') } } }}>
    <stack>
      <image
        src={star('gold', 60)}
        on={{ awaken: { awakened: { src: star('red', 60) } }, state: { 'not reached': { alpha: 0.5 } } }}
      />
      <Caption name="txt_star" sample="2" size={22} width={40} height={32} margin={[6, 0, 0, 0]} />
    </stack>
    <richtext
      name="txt_info"
      sample="All heroes' crit damage +4%"
      size={22}
      color={theme.colours.ink}
      valign="middle"
      grow={1}
      height={88}
    />
  </Card>,
)
