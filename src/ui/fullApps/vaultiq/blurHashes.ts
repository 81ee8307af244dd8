// Made by tools/make.mjs: what fills a picture's box until it has come.
export const blurHashes: Readonly<Record<string, string>> = {
  'vaultiq/backdrop.webp': 'L4B2vL4,0w0Ov%IRKl?05I=pxu}Q',
  'vaultiq/keyboard.webp': 'L5E33e0000004X^*8^k=00^h?]L4',
  'vaultiq/profile.webp': 'LbMhn{9}}-^i^IxCNHV@=_t6I[X9',
  'vaultiq/slider1.webp': 'LVKKc,_4*0oJ_3flWVf5o~RjaKjF',
  'vaultiq/slider2.webp': 'LWMGk^wHIAxC%$%2NGt8u6xuX9kW',
  'vaultiq/slider3.webp': 'LLJREn.8_4-p%N9F%MaJOFDioftR',
  'vaultiq/slider4.webp': 'LbL4HU_4bbt68_R*ozjZM_M_t7V[',
  'vaultiq/slider5.webp': 'LKNmc:%h-=?a~p%hM_Rh%goeWXRk',
}
