import { button } from '#views'
import { icon } from '../../art/icons'
import { done, mark } from '../../art/marks'
import { theme } from '../../theme'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

/** One thing that the new season brings. A tap leads there. */
export const ItemSeasonInfo = button(
  {
    width: 530,
    height: 124,
    press: 0.98,
    controllers: { state: ['leads on', 'finished'], reset: ['same', 'reset'] },
  },
  <Card row fill padding={[6, 16, 12, 16]}>
    <loader name="loader_icon" width={76} height={76} sample={icon('trophy', 84)} />
    <column grow={1} gap={2}>
      <Heading name="txt_title" sample="UI_describe_119" size={24} height={38} />
      <Note name="txt_info" sample="season_info_txt_open_vip" height={54} />
    </column>
    <stack width={44}>
      <image src={mark('right', 36, theme.tints.blue[1])} show={{ state: 'leads on' }} />
      <image src={done()} show={{ state: 'finished' }} />
    </stack>
    <image left={62} top={62} src={icon('counterclockwise-arrows-button', 36)} show={{ reset: 'reset' }} />
  </Card>,
)
