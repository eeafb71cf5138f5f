import { component } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { PlayerLine, RankPlace, rankPages } from '../theme/lists'
import { Card } from '../theme/Panel'
import { Heading } from '../theme/texts'

/** One player of a ranking: place, who it is, and the score. */
export const ItemPlayerRank = component(
  {
    width: 540,
    height: 116,
    controllers: { rank: rankPages, self: ['other', 'me'] },
    sample: [{ pages: { rank: 'first' } }, { pages: { self: 'me' } }],
  },
  <Card row fill gap={8} padding={[10, 18, 16, 10]} looks={{ self: { me: { src: card('lit') } } }}>
    <RankPlace />
    <PlayerLine />
    <row live width={130} gap={6} justify="end">
      <loader name="icon" width={36} height={36} src={icon('trophy', 36)} />
      <Heading name="txt_score" sample="12,860" size={26} />
    </row>
  </Card>,
)
