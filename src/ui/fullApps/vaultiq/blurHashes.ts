// Made by tools/make.mjs: what fills a picture's box until it has come.
export const blurHashes: Readonly<Record<string, string>> = {
  'vaultiq/backdrop.webp': 'L4B2vL4,0w0Ov%IRKl?05I=pxu}Q',
  'vaultiq/keyboard.webp': 'LfMGln-:aQxb~ntPWBax-qW-ous:',
  'vaultiq/slider1.webp': 'LOE-obN9RD?D^nNMaOxmNEjKW?oZ',
  'vaultiq/slider2.webp': 'LZF5CxRJRq-z%QV_oHoyILo?t1RX',
  'vaultiq/slider3.webp': 'LaGa1AEYNf^H-sV{oaog9*$ds+I^',
  'vaultiq/slider4.webp': 'LUFN?MN9V|-,-tR.oakDE9t1t2N3',
  'vaultiq/slider5.webp': 'LQFgx:I$wJx=^TI_$^WZM.W+t2RX',
  'vaultiq/watch.webp': 'LbNl{G?ZIyxv~nx?ayWBS8k9xTaf',
}
