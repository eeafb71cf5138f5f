import { word } from '@/globals/word'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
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
    else AlertControl.getInstance().alertOnlyText(word('panel_unsaved'), AlertButtons.both, leave)
  })
}
