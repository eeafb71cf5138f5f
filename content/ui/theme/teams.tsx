import type { Children, Label } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ItemBtnTeam } from '../basic_component/ItemBtnTeam'
import { ItemTeamPicker } from '../game_common_choose_hero/ItemTeamPicker'
import { Foot, Page } from './Page'

export const TeamTabs = ({ name }: { name: string }) => (
  <list name={name} of={ItemBtnTeam} layout="row" gap={8} align="center" height={76} sample={3} />
)

/** A picker under the tabs of several teams. */
export const TeamsPage = ({
  button,
  label,
  tabs = <TeamTabs name="list_team" />,
}: {
  button: string
  label: Label
  tabs?: Children
}) => (
  <Page title={['编辑队伍', 'Your teams']} gap={8}>
    {tabs}
    <ItemTeamPicker name="item_picker" grow={1} />
    <Foot>
      <ButtonMain name={button} title={label} width={300} />
    </Foot>
  </Page>
)
