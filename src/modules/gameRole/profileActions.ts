import { escapeMarkup } from '@/engine/escapeMarkup'
import { word } from '@/globals/word'
import type { UI_ButtonRoleAction } from '@/guicode/viewuicode/game_role'
import { ask } from '@/modules/alert/ask'
import { decideOnce } from '@/modules/panels/decideOnce'
import { SendMyFriend } from '@/modules/protocol/myfriend'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import type { ProfileAction } from './ProfileAction'

export const removeFriend = (showID: string, name: string): ProfileAction => ({
  title: word('role_btn_del_friend'),
  isSevere: true,
  run: () =>
    ask(word('friend_del_confirm', escapeMarkup(name)), 'remove', () =>
      SendMyFriend.__cs__p_friend_delfriend({ showID }),
    ),
})

export function showActions(list: UIList<UI_ButtonRoleAction>, actions: readonly ProfileAction[]): void {
  list.fill(actions, (button, { title, isMain, isSevere, isBarred, run }) => {
    button.title = title
    button.c_weight.page = isSevere ? 'severe' : isMain ? 'main' : 'usual'
    button.grayed = !!isBarred
    decideOnce(button, button, () => run(button))
  })
}
