// The children's pictures. Outlines are drawn in the pixels of their photographs.
const over = ([x, y, w, h], shapes) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${x} ${y} ${w} ${h}">${shapes}</svg>`
const cut = ([x, y, w, h], [width, height]) => [x / width, y / height, w / width, h / height]

/** Calm enough for the white icons above. */
const shade = {
  svg: '<linearGradient id="s" x2="0" y2="1"><stop stop-color="#2b2018" stop-opacity=".7"/><stop offset=".4" stop-color="#2b2018" stop-opacity="0"/></linearGradient><rect width="480" height="692" fill="url(#s)"/>',
}

/** A boy on a sofa, his pale trousers dyed to denim. */
const sofa = [1100, 400, 620, 893]
export const jeans = {
  layers: [
    { from: 'placeholders/family-play-01.jpg', crop: cut(sofa, [2000, 1334]) },
    {
      svg: over(
        sofa,
        `<filter id="f"><feGaussianBlur stdDeviation="1.2"/></filter>
        <path filter="url(#f)" fill="#6c8cb4" d="M1140 1000 1180 992 1215 980 1250 957 1270 945 1300 943 1310 950 1340 950 1378 956
        1390 952 1402 963 1420 948 1440 940 1470 936 1510 936 1560 942 1590 955 1610 975 1620 995 1622 1010 1619 1047 1560 1048
        1480 1051 1455 1050 1430 1065 1405 1074 1406 1055 1402 1040 1390 1026 1370 1021 1345 1025 1318 1037 1300 1035 1285 1025
        1268 1020 1252 1028 1250 1052 1215 1053 1182 1055 1178 1035 1168 1018 1150 1005z"/>`,
      ),
      blend: 'multiply',
    },
    shade,
  ],
}

/** A boy in worn jeans; where his father carries him stands the garden from behind his back. */
const garden = [1040, 366, 694, 1000]
export const wornJeans = {
  layers: [
    { from: 'placeholders/family.jpg', crop: cut(garden, [2048, 1366]) },
    {
      layers: [
        {
          from: 'placeholders/family.jpg',
          crop: cut([1512, 331, 222, 1000], [2048, 1366]),
          mirror: true,
          blur: 1.2,
          at: [0, 0, 154, 692],
        },
        {
          svg: over(
            garden,
            `<filter id="f"><feGaussianBlur stdDeviation="1.4"/></filter>
            <filter id="w"><feGaussianBlur stdDeviation="5"/></filter>
            <path filter="url(#w)" d="M980 300H1140L1180 420 1208 478 1204 506 1182 534 1166 566 1160 600H980z"/>
            <path d="M1040 366h28v616h-28zM1040 1064l28 18v284h-28zM1040 1340h152l18 26h-170z"/>
            <path filter="url(#f)" d="M980 580 1171 580 1167 620 1167 655 1171 668 1163 691 1163 714
            1173 745 1181 768 1188 791 1204 806 1232 816 1262 830 1246 841 1242 876 1232 907 1219 953 1204 984 1198 1031 1196 1071
            1158 1066 1132 1045 1108 1007 1076 984 980 978zM980 1030 1069 1090 1115 1117 1186 1152 1178 1216 1161 1270 1152 1286
            1173 1320 1212 1366 1230 1420H980z"/>`,
          ),
          blend: 'dest-in',
        },
      ],
    },
    shade,
  ],
}

/** A little one in a knitted track suit. */
export const trackSuit = {
  layers: [
    { from: 'placeholders/working-from-home.jpg', crop: cut([1160, 440, 620, 893], [2000, 1334]) },
    shade,
  ],
}
