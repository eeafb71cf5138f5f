import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ItemHeroList } from '../basic_component/ItemHeroList'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Body, Note } from '../theme/texts'

const matching = ['match', 'match with a day limit', 'spare']

/** A last look at the own team before a match. */
export const ViewSelectMatchNew = component(
  {
    controllers: {
      mode: [...matching, 'live share'],
      type: ['live share', 'spare', 'spare', 'league', 'spare', 'spare', 'spare', 'spare', 'win streak'],
      activity_id: ['every other activity'],
      show_times: ['hidden', 'shown'],
      tips: ['hidden', 'shown'],
    },
    sample: [{ pages: { show_times: 'shown', tips: 'shown' } }, { pages: { mode: 'live share' } }],
  },
  <Panel title={['出战阵容', 'Your team']} width={616} padding={4} gap={8} align="center">
    <ItemHeroList name="item_hero_list" />
    <column live height={100} justify="center" align="center" gap={4}>
      <Note
        name="txt_tip"
        sample="match_view_totalwin_tips"
        align="center"
        width={540}
        height={60}
        show={{ tips: 'shown' }}
      />
      <row
        live
        justify="center"
        align="center"
        gap={8}
        width={540}
        height={36}
        show={{ show_times: 'shown' }}
      >
        <Body text={['今日已战', 'Played today']} />
        <Body name="txt_times" sample="(3/5)" />
      </row>
    </column>
    <Foot margin={[0, 0, 16, 0]}>
      <stack>
        <ButtonMain
          name="btn_match"
          title={['开始匹配', 'Find a match']}
          width={300}
          show={{ mode: matching }}
        />
        <ButtonMain
          name="btn_share_live"
          title={['邀请观众', 'Invite viewers']}
          width={300}
          show={{ mode: 'live share' }}
        />
      </stack>
    </Foot>
  </Panel>,
)
