import { component } from '#views'
import { glow, rays } from '../../art/backgrounds'
import { theme } from '../../theme'
import { ItemAttr } from '../basic_component/ItemAttr'
import { ItemLiveHero } from '../basic_component/ItemLiveHero'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { popIn } from '../theme/motion'
import { Backdrop } from '../theme/Page'
import { Sheet } from '../theme/Panel'
import { Caption, Quiet, Title } from '../theme/texts'

/** A hero has gained a level: what has changed. A tap anywhere closes it. */
export const ViewHeroUpgrade = component(
  {
    width: 640,
    height: 1136,
    transitions: { animation_1: popIn({ child: 'item_hero', at: 100, ms: 400 }) },
  },
  <column live fill justify="center" align="center" gap={14}>
    <Backdrop name="deep" />
    <image left={-130} top={-20} src={glow(theme.tints.blue[1])} width={900} height={900} alpha={0.6} />
    <image left={-200} top={-90} src={rays(theme.tints.blue[0], 260)} width={1040} height={1040} />
    <Title text="hero_level_up_done" size={56} color={theme.tints.gold[0]} />
    <stack width={270} height={270}>
      <image center src={rays(theme.tints.gold[0])} />
      <ItemLiveHero name="item_hero" />
    </stack>
    <Title name="txt__hero_lv" sample="Lv.12" width={500} height={54} />
    <ProgressCommon name="bar" width={320} sample={{ title: '0/20' }} />
    <Sheet width={540}>
      <list name="list_attr" of={ItemAttr} stretch scroll={false} height={132} sample={3} />
    </Sheet>
    <Caption
      name="txt_awaken"
      sample="Awakening 2: Crit rate +10%"
      color={theme.tints.gold[0]}
      fit="height"
      most={150}
      width={540}
      margin={[16, 0, 0, 0]}
    />
    <Quiet
      name="txt_close"
      text="UI_describe_38"
      size={24}
      align="center"
      width={540}
      margin={[36, 0, 0, 0]}
    />
  </column>,
)
