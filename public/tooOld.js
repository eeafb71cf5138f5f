// Says on the page why the game doesn't begin in a browser that can't run its scripts. It runs before them, and uses only
// what any browser reads.

function tellThatTooOld() {
  // Once the stage is there, the game speaks for itself.
  if (window.stage) return
  document.getElementById('trouble').textContent =
    '浏览器版本太旧，请更新后再玩。 This browser is too old for the game. Please update it: ' +
    'Safari 15, Chrome 90, Firefox 100 or later.'
}

function hearError(event) {
  if (/SyntaxError/.test(event.message)) tellThatTooOld()
}

if (!('noModule' in document.createElement('script')) || !window.createImageBitmap) tellThatTooOld()
window.addEventListener('error', hearError)
