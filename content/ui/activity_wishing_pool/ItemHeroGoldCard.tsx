import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { cell } from '../../art/frames'
import { icon } from '../../art/icons'
import { done } from '../../art/marks'
import { fadeOut, wiggle } from '../theme/motion'
import { Caption, Count } from '../theme/texts'

const chosen = { show: { lock: 'chosen' } }
const empty = { show: { lock: 'empty' } }

/** A final prize, or the place for one. */
export const ItemHeroGoldCard = component(
  {
    width: 160,
    height: 190,
    controllers: { lock: ['empty', 'chosen'], mark: ['plain', 'marked'] },
    transitions: {
      start: { auto: -1, page: ['lock', 'empty'], steps: wiggle({ child: 'img_ask', at: 800 }) },
      won: [
        { property: 'scale', ms: 900, from: [1.6, 1.6], to: [1, 1], ease: 'backOut' },
        ...fadeOut({ child: 'img_glow', at: 400, ms: 600 }),
      ],
    },
    sample: [{}, { pages: { lock: 'chosen', mark: 'marked' } }],
  },
  <>
    <image name="img_glow" center src={glow()} width={480} height={480} alpha={0} />
    <image fill src={cell('orange')} />
    <image name="img_ask" center="x" top={22} src={icon('glowing-star', 96)} {...empty} />
    <Caption
      text={['选择心愿', 'Choose your wish']}
      size={22}
      left={8}
      right={8}
      bottom={14}
      height={56}
      {...empty}
    />
    <loader
      name="loader_icon"
      center="x"
      top={20}
      width={120}
      height={120}
      sample={icon('man-mage', 120)}
      {...chosen}
    />
    <Count
      name="txt_lock"
      sample={['未拥有', 'Not owned']}
      size={18}
      align={undefined}
      left={10}
      right={10}
      top={6}
      height={26}
      {...chosen}
    />
    <Count name="txt_num" sample="x100" size={24} left={10} right={12} top={108} height={32} {...chosen} />
    <Caption
      name="txt_name"
      sample={['进化石', 'Evolution Stone']}
      size={22}
      left={8}
      right={8}
      bottom={14}
      height={34}
      {...chosen}
    />
    <image right={2} top={2} src={done(48)} show={{ mark: 'marked' }} />
  </>,
)
