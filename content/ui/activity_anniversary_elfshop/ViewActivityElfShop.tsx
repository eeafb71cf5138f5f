import { component } from '#views'
import { theme } from '../../theme'
import { ButtonClose } from '../basic_component/ButtonClose'
import { homeBars } from '../theme/home'
import { TimeLeft } from '../theme/lists'
import { Backdrop } from '../theme/Page'
import { Caption, Title } from '../theme/texts'
import { keeper } from './face'
import { ItemElfShelves } from './ItemElfShelves'

/** The elf shop between home's bars. */
export const ViewActivityElfShop = component(
  theme.stage,
  <column fill padding={[homeBars.top + 8, 16, homeBars.bottom + 24, 16]} gap={4}>
    <Backdrop name="castle" foot={homeBars.bottom} />
    <row gap={12} height={150}>
      <image src={keeper} width={130} height={130} />
      <column grow={1} align="start">
        <Title text="event_10712" align={undefined} width={300} height={60} />
        <Caption text={['欢迎光临！', 'Welcome to my shop!']} align={undefined} width={300} height={36} />
        <TimeLeft />
      </column>
      <ButtonClose name="btn_close" alignSelf="start" />
    </row>
    <ItemElfShelves name="shelves" grow={1} />
  </column>,
)
