import { component } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { PlayerLine, RankPlace, rankPages } from '../theme/lists'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

/** A player or a guild of a ranking, with what the place brings. */
export const ItemGodAndDevilPlayer = component(
  {
    width: 608,
    height: 116,
    controllers: { rank: rankPages, self: ['other', 'me'], is_union: ['player', 'guild'] },
  },
  <Card row fill gap={8} padding={[10, 18, 16, 10]} looks={{ self: { me: { src: card('lit') } } }}>
    <RankPlace />
    <PlayerLine />
    <loader name="loader_flag" left={92} top={12} width={84} height={84} show={{ is_union: 'guild' }} />
    <loader name="loader_prize" width={68} height={68} sample={icon('wrapped-gift', 68)} />
    <column live width={112} height={72} justify="center">
      <row live gap={6} justify="end" height={40}>
        <image src={icon('glowing-star', 32)} />
        <Heading name="txt_score" sample="2860" size={26} />
      </row>
      <Note name="txt_battleTimes" sample={['已战12场', '12 battles']} size={18} align="right" height={26} />
    </column>
  </Card>,
)
