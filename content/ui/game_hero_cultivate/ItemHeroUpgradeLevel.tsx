import { component } from '#views'
import { card } from '../../art/frames'
import { theme } from '../../theme'
import { Card } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'
import { ItemHeroGain } from './ItemHeroGain'

/** One level of a hero or of a skill, or one step of an awakening; as high as what it brings. */
export const ItemHeroUpgradeLevel = component(
  { width: 532, height: 72, controllers: { current: ['reached', 'own level', 'not reached'] } },
  <Card
    row
    fill
    gap={8}
    padding={[8, 14, 12, 16]}
    looks={{ current: { 'own level': { src: card('lit') }, 'not reached': { src: card('dull') } } }}
  >
    <Heading name="txt_level" sample="Lv.12" size={26} width={92} height={40} />
    <column live grow={1} justify="center" gap={0}>
      <Body
        name="txt_title"
        sample="Super awakening II"
        size={20}
        color={theme.tints.purple[1]}
        height={28}
      />
      <Body name="txt_info" sample="hero_team_idea_2" size={22} fit="height" most={170} />
      <list
        name="list_gain"
        of={ItemHeroGain}
        layout="grid"
        align="start"
        gap={0}
        scroll={false}
        selection="none"
        height={36}
        sample={3}
      />
    </column>
  </Card>,
)
