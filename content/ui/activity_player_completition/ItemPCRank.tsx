import { component } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { PlayerLine, RankPlace, rankPages } from '../theme/lists'
import { Card } from '../theme/Panel'
import { Heading } from '../theme/texts'
import { Team } from '../theme/timedModes'

/** A player of the room, with their measure and heroes. */
export const ItemPCRank = component(
  {
    width: 608,
    height: 196,
    controllers: { rank: rankPages, self: ['other', 'me'] },
    sample: [{ pages: { rank: 'first' } }, { pages: { self: 'me' } }],
  },
  <Card fill padding={[8, 18, 0, 10]} looks={{ self: { me: { src: card('lit') } } }}>
    <row height={90} gap={8}>
      <RankPlace />
      <PlayerLine />
      <row live width={150} gap={6} justify="end">
        <image src={icon('glowing-star', 36)} />
        <Heading name="txt_score" sample="12,860" size={26} />
      </row>
    </row>
    <Team gap={10} width={570} left={-4} top={78} scale={0.62} />
  </Card>,
)
