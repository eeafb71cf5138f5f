import { component, type Label } from '#views'
import { Card, Panel } from '../theme/Panel'
import { Heading } from '../theme/texts'
import { ItemForeverPrize } from './ItemForeverPrize'

const Loot = ({ name, title, look }: { name: string; title: Label; look?: 'warm' }) => (
  <Card look={look} gap={6}>
    <Heading text={title} align="center" height={40} />
    <list
      name={name}
      of={ItemForeverPrize}
      layout="row"
      gap={8}
      align="center"
      selection="none"
      height={124}
      sample={3}
    />
  </Card>
)

/** What a match of the league brings. */
export const ViewRewardPrize = component(
  { width: 580 },
  <Panel title={['对战奖励', 'Match rewards']}>
    <Loot name="list_win" title={['胜利', 'For a win']} look="warm" />
    <Loot name="list_loser" title={['失败', 'For a defeat']} />
  </Panel>,
)
