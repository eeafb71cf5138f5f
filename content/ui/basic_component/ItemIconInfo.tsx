import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Heading, Note } from '../theme/texts'

/** One explained thing: picture, name and description. */
export const ItemIconInfo = component(
  {
    width: 500,
    height: 112,
    controllers: { line: ['last row', 'separator below'] },
    sample: { pages: { line: 'separator below' } },
  },
  <>
    <row gap={14} padding={[8, 6, 8, 6]}>
      <loader name="loader_icon" width={80} height={80} sample={icon('fire', 80)} />
      <column grow={1} gap={2}>
        <Heading name="txt_name" sample={['火焰伤害', 'Fire damage']} size={24} height={32} />
        <Note
          name="txt_info"
          sample={[
            '火焰英雄的伤害提高 20%，持续整场战斗',
            'Fire heroes deal 20% more damage for the whole battle',
          ]}
          size={20}
          height={56}
        />
      </column>
    </row>
    <graph
      left={6}
      right={6}
      bottom={0}
      height={2}
      color={theme.colours.line}
      show={{ line: 'separator below' }}
    />
  </>,
)
