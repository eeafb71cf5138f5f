import { component } from '#views'
import { DropList } from '../theme/lists'
import { Panel } from '../theme/Panel'
import { Sentences } from '../theme/texts'

/** The league's rules, or the prize of a place. */
export const ViewKingLeagueNote = component(
  { controllers: { kind: ['rules', 'prize'] } },
  <Panel title="kings_league_name" tint="purple">
    <column live height={400} justify="center" align="center" gap={24}>
      <Sentences
        name="txt_rules"
        sample="kings_league_rules"
        size={26}
        align={undefined}
        width={520}
        most={400}
        show={{ kind: 'rules' }}
      />
      <Sentences name="txt_note" sample="World rank: 12" width={520} show={{ kind: 'prize' }} />
      <DropList width={520} align="center" show={{ kind: 'prize' }} />
    </column>
  </Panel>,
)
