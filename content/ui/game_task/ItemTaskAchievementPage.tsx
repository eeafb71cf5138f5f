import { component } from '#views'
import { TabList } from '../theme/lists'
import { ItemTaskAchievement } from './ItemTaskAchievement'
import { ItemTaskPoints } from './ItemTaskPoints'

/** Achievements of four kinds, and the points that they bring. */
export const ItemTaskAchievementPage = component(
  { width: 542, height: 770 },
  <column fill gap={10}>
    <ItemTaskPoints name="item_Points" alignSelf="center" />
    <list
      name="list_achievement"
      of={ItemTaskAchievement}
      gap={8}
      align="center"
      selection="none"
      grow={1}
      sample={4}
    />
    <TabList
      name="list_kind"
      titles={['Task_Button_fight', 'Task_Button_cooperation', 'hero_page_tab_heroes', 'Task_Button_other']}
    />
  </column>,
)
