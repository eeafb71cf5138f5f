import { component } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'
import { PanelDan } from './PanelDan'

/** One season, and the level that the player has come to in it. */
export const ItemKingLeagueHistory = component(
  {
    width: 532,
    height: 150,
    controllers: { current: ['past', 'current'], joined: ['not joined', 'joined'] },
  },
  <Card row fill padding={[8, 12, 14, 16]} looks={{ current: { current: { src: card('lit') } } }}>
    <loader name="loader_title" width={64} height={64} sample={icon('crown')} />
    <column grow={1}>
      <Heading name="txt_season" sample="Season 12" height={40} />
      <Note name="txt_time" sample="2026/1/5-2026/2/1" height={32} />
    </column>
    <stack width={140} height={128}>
      <PanelDan name="item_dan" center scale={0.37} show={{ joined: 'joined' }} />
      <Note text={['未参加', 'Not played']} align="center" show={{ joined: 'not joined' }} />
    </stack>
  </Card>,
)
