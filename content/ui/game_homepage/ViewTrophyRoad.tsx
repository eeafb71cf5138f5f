import { component } from '#views'
import { Panel } from '../theme/Panel'
import { Note } from '../theme/texts'
import { ItemHomeAchievement } from './ItemHomeAchievement'

/** The trophy road; it scrolls sideways. */
export const ViewTrophyRoad = component(
  { width: 610, height: 530 },
  <Panel fill title="trophy_road" gap={8} padding={14}>
    <list
      name="list_achievement"
      of={ItemHomeAchievement}
      layout="row"
      gap={0}
      selection="none"
      height={340}
      margin={[0, -14, 0, -14]}
      padding={[0, 70, 0, 14]}
      sample={4}
    />
    <Note
      name="txt_pass"
      text={['下排奖励需要赛季通行证', 'The lower row needs the season pass']}
      align="center"
      height={32}
    />
  </Panel>,
)
