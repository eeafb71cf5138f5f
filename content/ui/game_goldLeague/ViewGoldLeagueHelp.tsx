import { component } from '#views'
import { HeroRow } from '../theme/HeroRow'
import { Panel } from '../theme/Panel'
import { Body, Heading, Sentences } from '../theme/texts'

export const ViewGoldLeagueHelp = component(
  { width: 580, height: 620, controllers: { forbidden: ['none', 'some'] } },
  <Panel fill title="goldLeague_name" tint="gold" padding={[22, 20, 34, 20]}>
    <column live grow={1} justify="center" gap={16}>
      <Body name="txt_hours" sample="Matches daily from 0:00 to 24:00" height={40} />
      <Sentences
        name="txt_rules"
        sample="goldLeague_rules"
        size={24}
        align={undefined}
        width={530}
        most={240}
      />
      <Heading text={['本届禁用英雄', 'Banned in this league']} height={40} />
      <HeroRow name="list_hero" alignSelf="stretch" show={{ forbidden: 'some' }} />
      <Body text={['无', 'None']} align="center" height={40} show={{ forbidden: 'none' }} />
    </column>
  </Panel>,
)
