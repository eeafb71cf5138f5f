import { component } from '#views'
import { pill } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Caption } from '../theme/texts'
import { ItemHead } from './ItemHead'
import { ItemLv } from './ItemLv'

/** World notice in the chat panel: the player's head, level badge, name and the news. */
export const ViewHintWorldChatContainer = component(
  {
    width: 560,
    height: 112,
    passThrough: true,
    transitions: {
      play: [
        { property: 'move', ms: 320, from: [600, 0], to: [0, 0], ease: 'cubicOut', endLabel: 'duration' },
        { property: 'move', at: 1700, ms: 300, from: [0, 0], to: [-640, 0], ease: 'circIn' },
      ],
    },
  },
  <>
    <image fill src={pill()} />
    <row padding={[8, 20, 8, 14]} gap={12}>
      <ItemHead name="itemHead" />
      <column grow={1} gap={4}>
        <row gap={8} height={40}>
          <loader name="loader_level" width={40} height={40} sample={icon('trophy', 40)} />
          <ItemLv name="itemLv" />
          <Caption
            name="txt_name"
            sample="小火龙勇士"
            size={22}
            color={theme.tints.gold[0]}
            align={undefined}
            grow={1}
          />
        </row>
        <Caption
          name="txt_content"
          sample={['开出了传奇英雄「冰霜女巫」！', 'found the legend hero "Frost Witch"!']}
          size={22}
          stroke={false}
          color={theme.colours.white}
          align={undefined}
          height={44}
        />
      </column>
    </row>
  </>,
)
