import { component } from '#views'
import { card } from '../../art/frames'
import { ItemRoleFigure } from '../basic_component/ItemRoleFigure'
import { PlayerLine, RankPlace, rankPages } from '../theme/lists'
import { Card } from '../theme/Panel'
import { Body } from '../theme/texts'

/** A player as they are dressed, with their charm. */
export const ItemClosetRank = component(
  { width: 540, height: 150, controllers: { rank: rankPages, self: ['other', 'me'] } },
  <>
    <Card fill gap={0} padding={[10, 18, 14, 10]} looks={{ self: { me: { src: card('lit') } } }}>
      <row gap={8} margin={[0, 96, 0, 0]}>
        <RankPlace />
        <PlayerLine />
      </row>
      <Body name="txt_score" sample="Charm 1200" size={22} margin={[0, 0, 0, 84]} width={260} height={32} />
    </Card>
    <ItemRoleFigure name="item_figure" left={400} top={-23} scale={0.66} touchable={false} />
  </>,
)
