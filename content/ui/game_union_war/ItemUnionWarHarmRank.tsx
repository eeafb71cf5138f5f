import { component } from '#views'
import { card } from '../../art/frames'
import { PlayerLine, RankPlace, rankPages } from '../theme/lists'
import { Card } from '../theme/Panel'
import { Tag } from '../theme/people'
import { Body, Note } from '../theme/texts'

/** A player with what they have done in the war. */
export const ItemUnionWarHarmRank = component(
  {
    width: 540,
    height: 146,
    controllers: { rank: rankPages, is_me: ['other', 'own'], isForbid: ['free', 'barred'] },
  },
  <Card fill gap={0} padding={[10, 18, 14, 10]} looks={{ is_me: { own: { src: card('lit') } } }}>
    <row gap={8}>
      <RankPlace />
      <PlayerLine />
      <row live width={120} gap={4} justify="end">
        <loader name="loader_level" width={40} height={40} />
        <Body name="txt_score" sample="12,860" size={22} />
      </row>
    </row>
    <row gap={8} padding={[0, 0, 0, 84]}>
      <Body name="txt_cumulative_damage" sample="Total damage: 999,999" size={22} grow={1} height={32} />
      <Note name="txt_challenge_value" sample="Battles: 9" align="right" width={140} height={32} />
    </row>
    <Tag tint="red" text={['禁赛', 'Barred']} right={14} top={64} width={96} show={{ isForbid: 'barred' }} />
  </Card>,
)
