import { component, type Label } from '#views'
import { icon } from '../../art/icons'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

const Figure = ({ name, drawing, label }: { name: string; drawing: string; label: Label }) => (
  <column grow={1} width={100} align="stretch">
    <row live justify="center" gap={4} height={40}>
      <image src={icon(drawing, 34)} />
      <Heading name={name} sample="2400" size={26} />
    </row>
    <Note text={label} size={19} align="center" height={28} />
  </column>
)

/** What a player has done in battles. */
export const ItemRoleRecord = component(
  { width: 560, height: 100 },
  <Card fill row gap={0} padding={[10, 8, 16, 8]}>
    <Figure name="txt_score" drawing="trophy" label={['当前奖杯', 'Trophies']} />
    <Figure name="txt_max_score" drawing="crown" label={['最高奖杯', 'Highest']} />
    <Figure name="txt_win" drawing="crossed-swords" label={['对战胜场', 'Wins']} />
    <Figure name="txt_round" drawing="water-wave" label={['合作波数', 'Best wave']} />
  </Card>,
)
