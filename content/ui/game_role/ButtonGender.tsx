import { button } from '#views'
import { icon } from '../../art/icons'
import { gender } from '../../art/marks'

/** The player's gender; a tap opens the choice. */
export const ButtonGender = button(
  { width: 58, height: 58, controllers: { gender: ['male', 'female', 'secret'] } },
  <>
    <image center src={gender('male')} width={40} height={40} show={{ gender: 'male' }} />
    <image center src={gender('female')} width={40} height={40} show={{ gender: 'female' }} />
    <image center src={icon('red-question-mark', 40)} show={{ gender: 'secret' }} />
  </>,
)
