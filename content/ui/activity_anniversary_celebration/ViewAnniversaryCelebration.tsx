import { icon } from '../../art/icons'
import { whole } from '../../skeletons/portrait'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { eventPage } from '../theme/events'
import { Foot } from '../theme/Page'
import { Quiet } from '../theme/texts'
import { ItemAnnEntry } from './ItemAnnEntry'

/** The last one hides where no money is taken. */
const ENTRIES = [
  ['annSkinShop', 'performing-arts'],
  ['annBlindBox', 'teddy-bear'],
  ['annDailyGift', 'shopping-bags'],
  ['annPass', 'snowman'],
  ['annSignIn', 'tear-off-calendar'],
  ['annRecharge', 'trophy'],
] as const

/** The anniversary's hub. */
export const ViewAnniversaryCelebration = eventPage(
  {
    face: {
      colour: '#e8486f',
      host: 'bigShot',
      picture: 'birthday-cake',
      motif: ['balloon', 'party-popper'],
    },
    title: 'entrance_anniversary',
    line: ['派对开始，一起来庆祝吧！', 'The party is on.\nCome and celebrate!'],
    alone: true,
  },
  <>
    <row wrap gap={12} margin={[-14, 0, 0, 0]}>
      {ENTRIES.map(([name, drawing]) => (
        <ItemAnnEntry
          key={name}
          name={`entry_${name}`}
          title={`entrance_${name}`}
          icon={icon(drawing, 104)}
        />
      ))}
    </row>
    <Foot grow={1}>
      <ButtonSecond name="btn_elf_shop" title="event_10712" icon={whole('woman-elf-light', 42)} width={320} />
    </Foot>
    <Quiet
      name="txt_period"
      sample="2026-12-21 00:00 - 2026-12-28 00:00"
      size={18}
      align="center"
      height={24}
    />
  </>,
)
