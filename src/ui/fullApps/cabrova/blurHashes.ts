// Made by tools/make.mjs: what fills a picture's box until it has come.
export const blurHashes: Readonly<Record<string, string>> = {
  'cabrova/background.webp': 'LzQ9=k%MfQ%L~poKfQofIAayayax',
  'cabrova/car.webp': 'LvOpoQt3-=xv?bRioft7.At8jXj[',
  'cabrova/card_master.webp': 'L48ga4.S~A-UTy^MXRSyIW9wNLM|',
  'cabrova/card_visa.webp': 'LK72kbx{xtohp3s:oIj]R;RpWYWD',
  'cabrova/deluxe.webp': 'LyL#2+of?bxu?bM{ofxu~qt7Rjj[',
  'cabrova/driver.webp': 'LSIhgH$w_NxtMv%MoIRj%g-=nit7',
  'cabrova/economy.webp': 'LwLqtsfl?bxu?bM{ofxu~WxaR*j[',
  'cabrova/intro_enjoy.webp': 'LCBguau*4n|C01%K,mAwE9BqK5R4',
  'cabrova/intro_location.webp': 'LaI5iD_NI:V@IAD%Iox[IBM{sAVs',
  'cabrova/intro_ride.webp': 'LBDlAqM|oy%0~oWBfRof06t6V[W=',
  'cabrova/logo_cash.webp': 'LOHNfhtQInb@yBj[WUbF~Ej[?It7',
  'cabrova/logo_master.webp': 'LrSWSrm?p{%d$%f7f+j[p{oyoMkC',
  'cabrova/logo_visa.webp': 'LrP%VL%L%KxuxvWWj[j[~mWCM|WC',
  'cabrova/rider.webp': 'LAGH@,%20O0f9YNGs:?H02xu}TD*',
  'cabrova/standart.webp': 'LZOp*|xu_3%M~qM{ofxu_3xuj[of',
  'cabrova/street_map.webp': 'LRQcn:~AOF^+%1S4oet6s,S5oJWX',
}
