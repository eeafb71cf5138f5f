import { component } from '#views'
import { glow, rays } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ItemLegendStar } from '../basic_component/ItemLegendStar'
import { allQualities, byQuality } from '../theme/pages'
import { Title } from '../theme/texts'

/** A legend gem at large, in the light of its quality. */
export const ItemLegendFace = component(
  {
    width: 420,
    height: 250,
    passThrough: true,
    controllers: { quality: allQualities, ground: ['dark', 'paper'] },
  },
  <>
    <image center="x" top={-50} src={rays(theme.tints.gold[0])} width={280} height={280} />
    <image
      center="x"
      top={-40}
      src={glow(theme.quality.none)}
      width={260}
      height={260}
      on={byQuality(allQualities, 'quality', quality => glow(theme.quality[quality]))}
    />
    <loader name="loader_icon" center="x" top={15} width={150} height={150} sample={icon('rose-gem', 128)} />
    <list
      name="list_star"
      of={ItemLegendStar}
      layout="row"
      align="center"
      gap={4}
      scroll={false}
      left={0}
      right={0}
      top={176}
      height={24}
      sample={3}
    />
    <Title
      name="txt_name"
      sample="Lv.20 Full Moon Gem"
      size={34}
      stroke={false}
      left={0}
      right={0}
      bottom={0}
      height={48}
      on={{ ground: { paper: { color: theme.colours.ink } } }}
    />
  </>,
)
