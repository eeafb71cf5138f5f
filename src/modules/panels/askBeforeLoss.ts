import { word } from '@/globals/word'
import { ask } from '@/modules/alert/ask'
import type { UIObject } from '@/uikit/UIObject'

interface Form {
  readonly view: { readonly m_btn_close: UIObject }
  hideScene(): void
}

/** Who would close a panel with a choice or a text that was not sent is asked first. */
export function askBeforeLoss(form: Form, isUnsent: () => boolean): void {
  const leave = () => form.hideScene()
  form.view.m_btn_close.onClick(form, () => {
    if (!isUnsent()) leave()
    else ask(word('panel_unsaved'), 'leave', leave)
  })
}
