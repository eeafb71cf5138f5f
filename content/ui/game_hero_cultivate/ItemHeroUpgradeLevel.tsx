import { component } from '#views'
import { card } from '../../art/frames'
import { theme } from '../../theme'
import { Card } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'

/** One level of a hero or of a skill, or one step of an awakening. */
export const ItemHeroUpgradeLevel = component(
  { width: 532, height: 164, controllers: { current: ['reached', 'own level', 'not reached'] } },
  <Card
    fill
    gap={2}
    padding={[10, 18, 14, 18]}
    looks={{ current: { 'own level': { src: card('gold') }, 'not reached': { src: card('dull') } } }}
  >
    <row gap={12} height={38}>
      <Heading name="txt_level" sample="Lv.12" width={110} height={38} />
      <Body
        name="txt_title"
        sample="Super awakening II"
        size={22}
        color={theme.tints.purple[1]}
        align="right"
        grow={1}
        height={34}
      />
    </row>
    <Body name="txt_info" sample="hero_team_idea_2" size={22} fit="height" most={96} height={96} />
  </Card>,
)
