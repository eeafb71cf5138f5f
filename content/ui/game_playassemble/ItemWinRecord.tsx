import { component } from '#views'
import { banner } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Count, Title } from '../theme/texts'
import { ItemLife } from './ItemLife'

/** How a run stands: its wins and its lives. */
export const ItemWinRecord = component(
  { width: 608, height: 124 },
  <row fill padding={[0, 28, 8, 20]} gap={12}>
    <image fill src={banner('navy')} />
    <loader name="loader_win" width={88} height={88} src={icon('trophy', 88)} />
    <column grow={1}>
      <Count text={['胜场', 'Wins']} align={undefined} color={theme.tints.gold[0]} height={28} />
      <Title name="txt_win" sample="10/12" size={52} align={undefined} height={62} />
    </column>
    <list
      name="list_life"
      of={ItemLife}
      layout="row"
      align="end"
      gap={8}
      scroll={false}
      selection="none"
      width={270}
      height={60}
      sample={3}
    />
  </row>,
)
