import { component } from '#views'
import { bubble } from '../../art/frames'
import { pointer } from '../../art/marks'
import { Body, Heading } from '../theme/texts'

const rows = { uplevel: ['英雄', '+9800'], gem: ['传奇宝石', '+1200'], rune: ['符石', '+1680'] } as const

/** Pop-over that splits the fight value into heroes, legend gems and rune stones. */
export const ItemFightValueTip = component(
  {
    width: 344,
    height: 226,
    controllers: { arrow: ['above the target', 'below the target'] },
    sample: [{}, { pages: { arrow: 'below the target' } }],
  },
  <>
    <image left={12} right={12} top={14} bottom={14} src={bubble('light')} />
    <image
      name="points_down"
      center="x"
      bottom={0}
      src={pointer('down')}
      show={{ arrow: 'above the target' }}
    />
    <image name="points_up" center="x" top={0} src={pointer('up')} show={{ arrow: 'below the target' }} />
    <column padding={[28, 36, 30, 36]} gap={6}>
      <Heading name="txt_tip" sample={['战力组成', 'Power by source']} size={24} align="center" height={34} />
      {Object.entries(rows).map(([name, [title, value]]) => (
        <row gap={8} height={38}>
          <Body name={`txt_${name}`} sample={title} size={22} grow={1} height={32} />
          <Body name={`txt_${name}_num`} sample={value} size={22} align="right" width={110} height={32} />
        </row>
      ))}
    </column>
  </>,
)
