import { component } from '#views'
import { done } from '../../art/marks'
import { fadeOut, popIn } from '../theme/motion'
import { Card } from '../theme/Panel'
import { Heading } from '../theme/texts'
import { ItemBoneBase } from './ItemBoneBase'
import { ProgressCommon } from './ProgressCommon'

/** Floats over everything for a moment: how far the open task of the hero road is. */
export const ViewHeroRoadTaskPopup = component(
  {
    width: 520,
    height: 140,
    controllers: { state: ['under way', 'done'] },
    transitions: { Popup: [...popIn(), ...fadeOut({ at: 1800 })] },
  },
  <Card row fill padding={[12, 24, 22, 12]} look="warm">
    <stack width={110} height={100}>
      <ItemBoneBase name="item_bone" margin={[60, 0, 0, 0]} />
    </stack>
    <column grow={1} gap={8}>
      <Heading name="txt_info" sample={['赢得5场对战', 'Win 5 versus battles']} size={26} height={44} />
      <ProgressCommon name="progress_task" sample={{ title: '2/5' }} />
    </column>
    <image right={-8} top={-14} src={done(56)} show={{ state: 'done' }} />
  </Card>,
)
