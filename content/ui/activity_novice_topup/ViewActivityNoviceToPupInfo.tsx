import { component } from '#views'
import { star } from '../../art/marks'
import { Message, Panel } from '../theme/Panel'
import { Note } from '../theme/texts'

const stars = ['no star', '1 star', '2 stars', '3 stars', '4 stars', '5 stars']

/** How the deck in a pack plays. */
export const ViewActivityNoviceToPupInfo = component(
  { width: 560, height: 400, controllers: { star: stars }, sample: { pages: { star: '3 stars' } } },
  <Panel fill titleName="txt_title" sample="event_deck_quick">
    <row live justify="center" height={48} gap={6}>
      <Note text={['难度', 'Difficulty']} size={26} margin={[0, 10, 0, 0]} />
      {stars.slice(1).map((page, at) => (
        <stack key={page}>
          <image src={star('grey', 44)} />
          <image src={star('gold', 44)} show={{ star: stars.slice(at + 1) }} />
        </stack>
      ))}
    </row>
    <Message name="txt_info" sample="event_deck_quick_info" most={170} />
  </Panel>,
)
