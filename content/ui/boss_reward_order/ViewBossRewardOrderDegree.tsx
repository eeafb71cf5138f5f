import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { TabCommon } from '../basic_component/TabCommon'
import { DropList } from '../theme/lists'
import { Page } from '../theme/Page'
import { Card, TabBar } from '../theme/Panel'
import { Note } from '../theme/texts'
import { ItemBossRewardOrderRanks } from './ItemBossRewardOrderRanks'

const degrees = [
  ['easy', ['简单', 'Easy']],
  ['normal', ['普通', 'Normal']],
  ['hard', ['困难', 'Hard']],
] as const

const rewards = [
  ['list_reward', ['击杀奖励', 'For the kill']],
  ['list_reward_help', ['协助奖励', 'For helping']],
] as const

/** How hard the boss is to be, what it pays, and which army goes. */
export const ViewBossRewardOrderDegree = component(
  { ...theme.stage, controllers: { degreeType: degrees.map(([page]) => page) } },
  <Page
    title="event_10103"
    backdrop="castle"
    gap={10}
    head={<loader name="loader_boss_icon" width={84} height={84} sample={icon('ogre', 84)} />}
  >
    <TabBar>
      {degrees.map(([page, title]) => (
        <TabCommon name={`tab_${page}`} title={title} tab={['degreeType', page]} width={192} />
      ))}
    </TabBar>
    <Card row padding={[10, 12, 18, 16]}>
      {rewards.map(([name, text]) => (
        <column width={284} gap={4}>
          <Note text={text} height={32} />
          <DropList name={name} gap={4} />
        </column>
      ))}
    </Card>
    <list name="list_army" of={ItemBossRewardOrderRanks} gap={10} selection="none" grow={1} sample={3} />
  </Page>,
)
