// Made by tools/make.mjs: what fills a picture's box until it has come.
export const blurHashes: Readonly<Record<string, string>> = {
  'toyStoreAnimation/angel.webp': 'LURVqps?TOt9RQR+S*azgPaei]oy',
  'toyStoreAnimation/bear.webp': 'LaSEv,$i?]xtv~jFo2jtyCayMyoe',
  'toyStoreAnimation/bird.webp': 'LMLPB$xv~oT3XpN1r;xV?XWEIWxo',
  'toyStoreAnimation/chick.webp': 'LVS}%5$%yZ%1%2i_Vuj]tUjGV=g3',
  'toyStoreAnimation/dino.webp': 'LXM9T=ox_4xug2RkWAof-;j@ITfj',
  'toyStoreAnimation/fox.webp': 'LQS;wQ#Ry??H+]i_WCXSl8jtidbb',
  'toyStoreAnimation/jigsaw.webp': 'LWMlY8NY~W.7O=R+n#sn^*oeE2jH',
  'toyStoreAnimation/monster-green.webp': 'LiP@HxxY}]%1={jGM{e:^7jZI.j[',
  'toyStoreAnimation/monster.webp': 'LVO:9}s?~lxd?GWEIXWB?XWEIWt2',
  'toyStoreAnimation/party.webp': 'LTR{JBnV_A^u+tj@R-Vu?QxnD?Iw',
  'toyStoreAnimation/rabbit.webp': 'LDT88?]Ry?^+[XemVYjbyXf+Mda#',
  'toyStoreAnimation/rings.webp': 'LURxl^#n~q-q]WjFI-axkZbIaHjr',
  'toyStoreAnimation/robot-red.webp': 'LbNxNwbE*Jx]W-V[X7o0yXkBQ-ae',
  'toyStoreAnimation/robot.webp': 'LSOW~kai~q-;E,Rjr?az^*of9aWU',
  'toyStoreAnimation/unicorn.webp': 'LCS};7^9.l^m{.aKN4i|xtaeM|o{',
}
