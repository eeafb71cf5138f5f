import { component } from '#views'
import { plate } from '../../art/frames'
import { icon } from '../../art/icons'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { ItemSlot } from '../theme/cells'
import { Card } from '../theme/Panel'
import { Count, Heading, Note } from '../theme/texts'

const running = { state: 'running' }

/**
 * The player's championship in short. A tap opens its ranking. Once it is over, one quiet line is left, and code makes it
 * lower.
 */
export const PanelChampionShip = component(
  {
    width: 576,
    height: 120,
    controllers: { state: ['running', 'over'] },
    sample: [{}, { pages: { state: 'over' } }],
  },
  <>
    <Card row fill look="lit" padding={[10, 12, 14, 16]} show={running}>
      <image src={icon('trophy', 60)} />
      <column grow={1} gap={2}>
        <Heading
          name="txt_condition"
          sample={['合作达到第15波即可参加', 'Reach round 15 in co-op to join']}
          size={24}
          height={52}
        />
        <Note name="txt_time" sample={['距离结束：3天4小时', 'Ends in: 3d 4h']} size={20} height={30} />
      </column>
      <stack>
        <ItemSlot />
        <stack center="x" top={-10} width={96} height={30}>
          <image fill src={plate('gold')} />
          <Count text={['第一名', '1st place']} size={18} align="center" width={90} height={24} />
        </stack>
      </stack>
      <graph width={52} height={52} />
    </Card>
    <Note
      name="txt_over"
      sample="championship_over"
      align="center"
      left={20}
      right={20}
      top={0}
      bottom={0}
      show={{ state: 'over' }}
    />
    <graph name="mask_award" fill />
    <ButtonHelp name="btn_info1" right={8} center="y" show={running} />
  </>,
)
