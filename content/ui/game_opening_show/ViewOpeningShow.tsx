import { component } from '#views'
import { fadeIn } from '../theme/motion'
import { Backdrop } from '../theme/Page'
import { Caption } from '../theme/texts'
import { panelNames } from './art'
import { ItemOpeningPage } from './ItemOpeningPage'

const pages = ['first page', 'second page', 'third page']

/** The opening story: three pages of pictures. A tap anywhere goes on. */
export const ViewOpeningShow = component(
  {
    width: 640,
    height: 1136,
    controllers: { state_page: pages },
    transitions: {
      show_skip: [
        { child: 'txt_skip', property: 'visible', ms: 0, to: [1] },
        ...fadeIn({ child: 'txt_skip', ms: 400 }),
      ],
    },
  },
  <>
    <Backdrop name="deep" />
    {pages.map((page, at) => (
      <column center width={600} height={1040} padding={[0, 0, 40, 0]} gap={18} justify="center">
        {panelNames
          .filter(name => name.startsWith(`${at + 1}`))
          .map(name => (
            <ItemOpeningPage name={`page${name}`} pages={{ panel: name }} show={{ state_page: page }} />
          ))}
      </column>
    ))}
    <graph name="mask" fill color="#000000" opacity={0} />
    <Caption
      name="txt_skip"
      text="openingShow_txt_skip"
      right={12}
      bottom={12}
      width={170}
      height={64}
      size={30}
    />
  </>,
)
