export type StepName = 'received' | 'processed' | 'shipped' | 'delivered' | 'cancelled' | 'returned'

export interface Order {
  id: string
  date_added: string
  final_total: string
  product_name: string
  delivery_date: string
  delivery_time: string
  /** The steps so far in chronological order, with their times as displayed. */
  status: readonly (readonly [StepName, time: string])[]
  active_status: 'awaiting' | 'received'
}

export const address = '12 Orchard Lane, Millbrook, Maplewood, Oregon, 97124'

const [MORNING, LATER] = ['Morning 9 AM to 1 PM', 'Morning 2 PM to 8 PM']
const BOOK = 'Norvane Slate 14 Thin and Light Laptop (16 GB, 512 GB SSD, Silver)'
const NOTEBOOK = 'Tarnow Breeze 15 Laptop (8 GB, 1 TB HDD, Black)'
const SHIRT = 'Men Slim Fit Solid Denim Shirt'
const PACER = 'Veltra Pacer Running Shoes For Men'
const GLIDE = 'Kinoa Glide Running Shoes For Men'
const TEE = 'Printed Men Crew Neck Blue T-Shirt'
const SLIPPER = 'Fjella Laceless Sneakers For Men & Women'

// biome-ignore format: two lines per order
export const orderList: readonly Order[] = [
  { id: '931', date_added: '2021-03-04 10:52:55', final_total: '230979', product_name: BOOK, delivery_date: '2021-03-08', delivery_time: MORNING, active_status: 'awaiting',
    status: [['received', '03-03-2021 06:54:32pm'], ['processed', '16-03-2021 12:48:09pm'], ['shipped', '16-03-2021 12:48:09pm']] },
  { id: '900', date_added: '2021-03-04 10:52:55', final_total: '418.95', product_name: SHIRT, delivery_date: '2021-03-08', delivery_time: MORNING, active_status: 'received',
    status: [['received', '04-03-2021 10:52:55am']] },
  { id: '899', date_added: '2021-03-04 10:43:50', final_total: '115489.5', product_name: BOOK, delivery_date: '2021-03-09', delivery_time: LATER, active_status: 'received',
    status: [['received', '03-03-2021 06:51:33pm'], ['processed', '16-03-2021 12:50:40pm'], ['shipped', '16-03-2021 12:50:40pm'], ['delivered', '16-03-2021 12:50:40pm'], ['returned', '16-03-2021 12:50:50pm']] },
  { id: '898', date_added: '2021-03-04 10:43:08', final_total: '3150', product_name: PACER, delivery_date: '2021-03-09', delivery_time: LATER, active_status: 'received',
    status: [['received', '04-03-2021 10:43:08am']] },
  { id: '896', date_added: '2021-03-04 10:38:25', final_total: '6828.95', product_name: GLIDE, delivery_date: '2021-03-09', delivery_time: LATER, active_status: 'received',
    status: [['received', '04-03-2021 10:38:25am']] },
  { id: '892', date_added: '2021-03-04 10:38:25', final_total: '33589.5', product_name: NOTEBOOK, delivery_date: '2021-03-08', delivery_time: MORNING, active_status: 'received',
    status: [['received', '03-03-2021 06:54:32pm'], ['processed', '16-03-2021 12:48:09pm'], ['shipped', '16-03-2021 12:48:09pm']] },
  { id: '889', date_added: '2021-03-04 10:38:25', final_total: '115489.5', product_name: BOOK, delivery_date: '2021-03-08', delivery_time: MORNING, active_status: 'received',
    status: [['received', '04-03-2021 09:57:43am']] },
  { id: '888', date_added: '2021-03-04 09:57:42', final_total: '115489.5', product_name: BOOK, delivery_date: '2021-03-08', delivery_time: MORNING, active_status: 'received',
    status: [['received', '04-03-2021 09:57:42am']] },
  { id: '887', date_added: '2021-03-04 09:47:49', final_total: '210', product_name: TEE, delivery_date: '2021-03-08', delivery_time: MORNING, active_status: 'received',
    status: [['received', '03-03-2021 06:51:33pm'], ['cancelled', '16-03-2021 12:48:52pm']] },
  { id: '886', date_added: '2021-03-04 09:47:45', final_total: '210', product_name: TEE, delivery_date: '2021-03-08', delivery_time: MORNING, active_status: 'received',
    status: [['received', '04-03-2021 09:47:45am']] },
  { id: '870', date_added: '2021-03-03 19:09:56', final_total: '15999', product_name: SLIPPER, delivery_date: '2021-03-07', delivery_time: MORNING, active_status: 'received',
    status: [['received', '03-03-2021 07:09:56pm']] },
  { id: '869', date_added: '2021-03-03 19:09:55', final_total: '15999', product_name: SLIPPER, delivery_date: '2021-03-07', delivery_time: MORNING, active_status: 'received',
    status: [['received', '03-03-2021 07:09:55pm']] },
  { id: '857', date_added: '2021-03-03 18:54:32', final_total: '4828.95', product_name: GLIDE, delivery_date: '2021-03-07', delivery_time: MORNING, active_status: 'received',
    status: [['received', '03-03-2021 06:54:32pm']] },
  { id: '856', date_added: '2021-03-03 18:54:31', final_total: '4828.95', product_name: GLIDE, delivery_date: '2021-03-07', delivery_time: MORNING, active_status: 'received',
    status: [['received', '05-03-2021 06:12:30pm'], ['processed', '16-03-2021 12:43:15pm'], ['shipped', '16-03-2021 12:43:15pm'], ['delivered', '16-03-2021 12:43:15pm']] },
]
