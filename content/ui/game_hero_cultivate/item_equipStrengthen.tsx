import { button } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { mark } from '../../art/marks'
import { theme } from '../../theme'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { CellPicture, QualityFrame } from '../theme/cells'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

/** How far a hero's relics have come, and how much there is of what the next level takes. */
export const item_equipStrengthen = button(
  {
    width: 608,
    height: 128,
    controllers: { state: ['no hero', 'waits', 'collecting', 'ready', 'complete'] },
  },
  <Card
    row
    fill
    padding={[8, 20, 12, 16]}
    looks={{ state: { 'no hero': { src: card('dull') }, complete: { src: card('lit') } } }}
  >
    <loader
      name="loader_hero"
      width={96}
      height={96}
      sample={icon('ninja', 96)}
      on={{ state: { 'no hero': { grayed: true } } }}
    />
    <column grow={1} gap={8}>
      <row gap={8} height={38} align="stretch">
        <Heading name="txt_name" sample="Fire Wizard" grow={1} />
        <Note name="txt_level" sample="Relics Lv.12" align="right" width={130} />
      </row>
      <stack height={38} align="stretch">
        <row gap={6} show={{ state: ['collecting', 'ready'] }}>
          <loader name="loader_icon" width={36} height={36} sample={icon('relic-shard', 36)} />
          <ProgressCommon name="bar" grow={1} sample={{ title: '7/10' }} />
        </row>
        <Note name="txt_need" sample="" fill />
      </stack>
    </column>
    <stack width={92} height={92}>
      <QualityFrame quality="purple" />
      <CellPicture name="equip_loader" sample={icon('ring', 96)} />
      <image src={mark('up', 34, theme.tints.green[0])} right={2} bottom={4} show={{ state: 'ready' }} />
    </stack>
  </Card>,
)
