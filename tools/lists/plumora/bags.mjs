// Two bags that people carry in their photographs, cut out along outlines drawn by hand.
const outlined = (from, [x, y, w, h], [width, height], outline) => ({
  layers: [
    { from, finer: true, crop: [x / width, y / height, w / width, h / height] },
    {
      svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${x} ${y} ${w} ${h}"><path fill-rule="evenodd" d="${outline}"/></svg>`,
      blend: 'dest-in',
    },
  ],
})

export const backpack = outlined(
  'material-examples/cynthia-del-rio.jpg',
  [218, 20, 597, 560],
  [1014, 848],
  `M485 104 518 103 546 112 560 121 574 90 601 63 630 50 654 53 664 62 664 76 675 87 672 97 645 144
   656 149 667 157 668 166 678 176 686 206 686 260 683 330 680 400 676 450 674 482 675 504 671 524 659 534
   640 544 615 550 590 551 565 546 540 535 510 520 494 511 483 508 481 514 457 512 460 497 445 496 430 488
   411 473 396 460 389 450 375 444 356 424 349 405 352 386 364 367 381 352 405 336 407 326 412 290 420 250
   433 223 437 214 440 200 447 170 462 135 474 112Z
   M577 122 592 94 611 70 635 66 651 73 655 86 639 118 627 140 600 131 586 127Z`,
)

export const satchel = outlined(
  'material-examples/studio-4.jpg',
  [504, 176, 460, 431],
  [1020, 680],
  `M521 292 560 281 600 270 640 259 680 254 720 251 742 243 752 231 768 219 785 218 805 232 844 231 850 250
   870 259 890 276 906 293 925 319 942 348 918 362 896 345 879 318 865 294 858 303 870 370 880 430 887 484
   884 499 870 506 790 521 700 538 600 558 585 560 571 553 564 544 553 490 541 420 534 371Z`,
)
