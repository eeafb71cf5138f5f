import { component } from '#views'
import { gradeBadge } from '../../art/badges'
import { banner, emptyCell } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Amount } from '../theme/Amount'
import { HeroRow } from '../theme/HeroRow'
import { pageLooks } from '../theme/pages'
import { Caption } from '../theme/texts'

const known = { known: 'known' }
const tints = { own: 'blue', opponent: 'red', partner: 'green' } as const
const sides = Object.keys(tints) as (keyof typeof tints)[]

export const PLAYER_CARD = { width: 608, height: 276 }

/** A player before the battle: name, grade, trophies and deck. The head lies over its upper left corner. */
export const ItemMatchPlayer = component(
  { ...PLAYER_CARD, passThrough: true, controllers: { side: sides, known: ['known', 'anonymous'] } },
  <>
    <image
      fill
      src={banner('blue')}
      on={pageLooks('side', sides, (_, at) => ({ src: banner(tints[sides[at]]) }))}
    />
    <row left={132} right={22} top={14} height={100} gap={8} show={known}>
      <column grow={1} gap={2}>
        <Caption
          name="txt_name"
          sample={['勇敢的小火龙骑士', 'ThunderPhoenix']}
          size={34}
          height={46}
          align={undefined}
        />
        <row live gap={14} height={44}>
          <Amount
            text="txt_score"
            picture={icon('trophy', 40)}
            sample="1286"
            color={theme.tints.gold[0]}
            width={150}
            held
          />
          <Caption name="txt_level" sample="Lv.12" width={110} height={40} align={undefined} />
        </row>
      </column>
      <loader name="loader_grade" width={96} height={96} sample={gradeBadge('#ffb62e', 'trophy', 2)} />
    </row>
    <Caption text="goldLeague_other_txt_name" size={34} left={132} top={40} show={{ known: 'anonymous' }} />
    {/* These stay empty where the heroes are only chosen after the match is found. */}
    <row left={0} right={0} bottom={28} justify="center" gap={9}>
      {[0, 1, 2, 3, 4].map(() => (
        <image src={emptyCell()} width={104} height={122} alpha={0.5} />
      ))}
    </row>
    <HeroRow
      name="list_hero"
      gap={9}
      left={0}
      right={0}
      bottom={28}
      show={known}
      sample={['man-mage', 'fox', 'ninja', 'woman-elf', 'panda'].map(name => ({
        loader_hero: icon(name, 96),
      }))}
    />
  </>,
)
