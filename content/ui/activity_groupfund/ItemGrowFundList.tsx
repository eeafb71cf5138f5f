import { component } from '#views'
import { plate } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Card } from '../theme/Panel'
import { Caption } from '../theme/texts'
import { freeAlone, trackPages } from '../theme/tracks'
import { ItemFundPrize } from './ItemFundPrize'

const Prizes = ({ name, sample }: { name: string; sample: number }) => (
  <list
    name={name}
    of={ItemFundPrize}
    layout="row"
    align="center"
    gap={8}
    scroll={false}
    selection="none"
    grow={1}
    height={theme.cell.size}
    sample={sample}
  />
)

const alone = freeAlone(132)

/** A tier: its goal between the free prizes and the paid ones. */
export const ItemGrowFundList = component(
  {
    width: 608,
    height: 126,
    controllers: {
      type_condition: ['not reached', 'reached'],
      unlock: ['locked', 'open'],
      tracks: trackPages,
    },
  },
  <row fill gap={8}>
    <Card row width={160} height={126} padding={[10, 8, 18, 8]} on={alone}>
      <Prizes name="free_list" sample={1} />
    </Card>
    <stack width={176} height={56} on={alone}>
      <image fill src={plate('navy')} on={{ type_condition: { reached: { src: plate('gold') } } }} />
      <Caption
        name="txt_lev"
        sample={['合作80回合', 'Co-op round 80']}
        size={21}
        width={164}
        height={40}
        margin={[0, 0, 4, 0]}
      />
    </stack>
    <Card row look="warm" grow={1} height={126} padding={[10, 8, 18, 8]} show={{ tracks: 'both' }}>
      <Prizes name="vip_list" sample={2} />
      <image src={icon('locked', 40)} right={2} top={2} show={{ unlock: 'locked' }} />
    </Card>
  </row>,
)
