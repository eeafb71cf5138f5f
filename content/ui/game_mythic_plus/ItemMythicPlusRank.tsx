import { component } from '#views'
import { card } from '../../art/frames'
import { ItemHead } from '../basic_component/ItemHead'
import { RankPlace, rankPages } from '../theme/lists'
import { Card } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'
import { ItemMythicPlusTeam } from './ItemMythicPlusTeam'

const Runner = ({ at }: { at: 0 | 1 }) => (
  <row name={`group_runner${at}`} gap={2} height={94} show={at ? { beside: 'a player' } : undefined}>
    <ItemHead name={`item_head${at}`} scale={0.8} />
    <column grow={1} gap={2} justify="center" align="start">
      <Body name={`txt_name${at}`} sample={at ? '守城人' : '小火龙勇士'} size={20} width={336} height={28} />
      <ItemMythicPlusTeam name={`item_team${at}`} />
    </column>
  </row>
)

/** The best run of two partners, each with their team; who ran beside a robot stands alone. */
export const ItemMythicPlusRank = component(
  {
    width: 560,
    height: 212,
    controllers: { rank: rankPages, self: ['other', 'me'], beside: ['a player', 'a robot'] },
    sample: [{}, { pages: { beside: 'a robot' } }],
  },
  <Card row fill gap={4} padding={[8, 14, 14, 8]} looks={{ self: { me: { src: card('lit') } } }}>
    <column width={108} gap={6} align="center">
      <RankPlace width={100} />
      <Heading name="txt_score" sample={'12级\n04:30'} size={24} align="center" width={108} height={68} />
    </column>
    <column live grow={1} justify="center">
      <Runner at={0} />
      <Runner at={1} />
    </column>
  </Card>,
)
