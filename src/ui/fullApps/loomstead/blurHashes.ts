// Made by tools/make.mjs: what fills a picture's box until it has come.
export const blurHashes: Readonly<Record<string, string>> = {
  'loomstead/intro_1.webp': 'L4DIj.0004Ac00?a^hxF07yD}k,n',
  'loomstead/intro_2.webp': 'LBB:y+?b-pt7~qRQoft7WB%MWBof',
  'loomstead/intro_3.webp': 'LeHLVgM}oIad_NWBofoL=^R*R.t7',
  'loomstead/map.webp': 'LHR3J}~Bog?wPAs.ngWAObawoJn+',
  'loomstead/profile.webp': 'LAGH@,%20O0f9YNGs:?H02xu}TD*',
  'loomstead/welcome.webp': 'LFNAh,PV5j}^zFE|J$v%H@o|SKni',
}
