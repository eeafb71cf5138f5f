import { component } from '#views'
import { HeroRow } from '../theme/leagues'
import { Panel, Section } from '../theme/Panel'
import { Body, Sentences } from '../theme/texts'

export const ViewGoldLeagueHelp = component(
  { controllers: { forbidden: ['none', 'some'] } },
  <Panel title="goldLeague_name" tint="gold">
    <Body name="txt_hours" sample="Matches daily from 0:00 to 24:00" height={40} />
    <stack height={240} justify="start">
      <Sentences
        name="txt_rules"
        sample="goldLeague_rules"
        size={24}
        align={undefined}
        width={530}
        most={240}
      />
    </stack>
    <Section title={['本届禁用英雄', 'Banned in this league']}>
      <stack align="stretch">
        <HeroRow name="list_hero" show={{ forbidden: 'some' }} />
        <Body text={['无', 'Nobody']} align="center" show={{ forbidden: 'none' }} />
      </stack>
    </Section>
  </Panel>,
)
