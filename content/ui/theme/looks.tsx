import { button } from '#views'
import { cellHighlight } from '../../art/frames'
import { icon } from '../../art/icons'
import { done } from '../../art/marks'
import { theme } from '../../theme'
import { Amount } from './Amount'
import { QualityFrame } from './cells'
import { allQualities } from './pages'
import { Count, Quiet } from './texts'

const worn = { state: 'worn' }
/** Of its frame to its sides, and of its name or price below. */
const AROUND = 10
const BELOW = 40

/** Something to wear in the frame of its quality, over its name or price; with its picture so far inside the frame. */
export const lookCell = (width: number, height: number, inset: number) =>
  button(
    {
      width,
      height,
      controllers: { state: ['owned', 'worn', 'locked', 'for sale'], quality: allQualities },
      sample: [{ pages: worn }, { pages: { state: 'for sale' } }],
    },
    <>
      <stack left={AROUND} right={AROUND} top={6} bottom={BELOW}>
        <QualityFrame pages={allQualities} />
        <loader
          name="icon"
          left={inset}
          right={inset}
          top={inset - 3}
          bottom={inset + 3}
          sample={icon('fox', 102)}
          on={{ state: { locked: { grayed: true, alpha: 0.75 } } }}
        />
        <image left={-6} right={-6} top={-6} bottom={-6} src={cellHighlight()} show={worn} />
        <loader name="loader_tag" right={0} top={0} width={48} height={48} />
        <Count
          name="txt_time"
          sample="6d 23h"
          size={18}
          align={undefined}
          left={8}
          right={8}
          top={5}
          height={24}
        />
        <Count
          name="txt_add"
          sample="+2%"
          color={theme.tints.gold[0]}
          stroke={[5, theme.colours.night]}
          align={undefined}
          left={8}
          width={70}
          bottom={12}
          height={26}
        />
        <image src={done(40)} right={-8} bottom={-2} show={worn} />
        <image src={icon('locked', 38)} right={-4} bottom={4} show={{ state: 'locked' }} />
      </stack>
      <Quiet
        name="txt_name"
        sample="item_name_624301"
        size={19}
        align="center"
        left={0}
        right={0}
        bottom={2}
        height={34}
        show={{ state: ['owned', 'worn', 'locked'] }}
      />
      <Amount
        text="txt_price"
        icon="loader_price"
        sample="300"
        size={22}
        left={0}
        right={0}
        bottom={2}
        show={{ state: 'for sale' }}
      />
    </>,
  )
