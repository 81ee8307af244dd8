import { type Signal, useSignal } from '@preact/signals'
import { type ComponentChildren, Fragment } from 'preact'
import { useEffect, useRef } from 'preact/hooks'
import { BackButton } from '@/toolkit/controls/BackButton'
import { Field } from '@/toolkit/controls/Field'
import { IconButton } from '@/toolkit/controls/IconButton'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { AppBar, Screen } from '@/toolkit/controls/Screen'
import { TabStrip } from '@/toolkit/controls/TabStrip'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { ignoreDoubleTap } from '@/toolkit/touch/doubleTapGuard'
import CloseIcon from '~icons/ic/baseline-close'
import SearchIcon from '~icons/ic/baseline-search'
import {
  CURRENCYSYMBOL,
  displayDateTimeyearText,
  setFirstLetterUppercase,
  setStatuswithSplit,
  statusColor,
  USCURRENCYSYMBOL,
} from '../shared/texts'
import { type Transaction, transactions } from '../shared/transactions'
import { TradeDetail } from './TradeDetail'
import { TransactionDetail } from './TransactionDetail'

interface HistoryActivityProps {
  tab?: 'transactions' | 'trades'
  /** Whether this is shown as a tab of the main page, without a back button. */
  isTab?: boolean
}

/** Lists all transactions and all trades. Neither the search nor the selected period filters them. */
export function HistoryActivity({ tab = 'transactions', isTab = false }: HistoryActivityProps) {
  useStatusBar('dark', '--background')
  const pager = usePager(2, { first: tab === 'trades' ? 1 : 0 })
  // The selected period of each tab, which is kept while the other tab is shown.
  const periods = [useSignal<Period>('all'), useSignal<Period>('all')] as const
  return (
    <Screen
      class="safe-sides bg-white"
      appBar={
        <div class="edge-to-edge safe-sides bg-background">
          <SearchableBar isTab={isTab} />
          <TabStrip
            chosen={pager.chosen}
            position={pager.position}
            tabs={['Transactions', 'Trades']}
            class="font-bold tracking-[0.5px]"
            tabClass="h-48 grow basis-0 px-16 text-[#6c7b8a] first:text-end aria-selected:text-primary-container"
            lineClass="hidden"
          />
        </div>
      }
    >
      <Pager pager={pager} class="size-full overflow-hidden">
        {(page) =>
          page === 0 ? <TransactionContent period={periods[0]} /> : <TradeContent period={periods[1]} />
        }
      </Pager>
    </Screen>
  )
}

function SearchableBar({ isTab }: { isTab: boolean }) {
  const searching = useSignal(false)
  return (
    <AppBar
      title={searching.value ? <SearchField /> : 'History'}
      centered={!searching.value}
      class="text-black"
      leading={!isTab && <BackButton />}
      actions={
        <IconButton
          label={searching.value ? 'Close search' : 'Search'}
          onTap={() => {
            searching.value = !searching.value
            ignoreDoubleTap()
          }}
        >
          {searching.value ? <CloseIcon /> : <SearchIcon />}
        </IconButton>
      }
    />
  )
}

function SearchField() {
  const text = useSignal('')
  const field = useRef<HTMLDivElement>(null)
  useEffect(() => field.current?.querySelector('input')?.focus(), [])
  return (
    <div ref={field}>
      <Field
        value={text}
        hint="Search..."
        type="search"
        class="flex h-48 items-center gap-12"
        inputClass="text-16 font-normal text-black placeholder:text-deep-grey"
        leading={<SearchIcon class="text-24" />}
      />
    </div>
  )
}

const periodNames = { today: "Today's", week: 'Week', month: 'Month', year: 'Year', all: 'All' }
type Period = keyof typeof periodNames

const PeriodChips = ({ period }: { period: Signal<Period> }) => (
  <div class="flex flex-wrap justify-center px-10">
    {Object.entries(periodNames).map(([name, text]) => (
      <button
        key={name}
        type="button"
        aria-pressed={name === period.value}
        class="ink h-44 rounded-8 px-12 font-bold text-deep-grey transition-colors aria-pressed:text-primary-container"
        onClick={() => {
          period.value = name as Period
        }}
      >
        {text}
      </button>
    ))}
  </div>
)

function TransactionContent({ period }: { period: Signal<Period> }) {
  const navigation = useNavigation()
  return (
    <div class="scroll-y size-full">
      <PeriodChips period={period} />
      <List
        onTap={(transaction) => navigation.push(() => <TransactionDetail transaction={transaction} />)}
        row={(transaction) => (
          <>
            <Cell class="grow">
              {setStatuswithSplit(transaction.type)}
              <Status>{transaction.status}</Status>
            </Cell>
            <Cell class="text-end">
              {CURRENCYSYMBOL}
              {transaction.amount}
              <Day>{transaction.created_on}</Day>
            </Cell>
          </>
        )}
      />
    </div>
  )
}

function TradeContent({ period }: { period: Signal<Period> }) {
  const navigation = useNavigation()
  return (
    <div class="flex size-full flex-col">
      <PeriodChips period={period} />
      <div class="scroll-y min-h-0 grow">
        <List
          onTap={(trade) => navigation.push(() => <TradeDetail trade={trade} />)}
          row={(trade) => (
            <>
              <Cell class="grow-2 basis-0">
                {setFirstLetterUppercase(trade.crypto_currency_type)}
                <Status>{trade.status}</Status>
              </Cell>
              <Cell class="grow basis-0 text-end">
                {USCURRENCYSYMBOL}
                {trade.dollar_amount}
              </Cell>
              <Cell class="ms-15 grow basis-0 text-end whitespace-nowrap">
                {CURRENCYSYMBOL}
                {trade.naira_amount}
                <Day>{trade.created_on}</Day>
              </Cell>
            </>
          )}
        />
      </div>
    </div>
  )
}

interface ListProps {
  onTap: (record: Transaction) => void
  row: (record: Transaction) => ComponentChildren
}

const List = ({ onTap, row }: ListProps) => (
  <ul class="px-8 pb-[max(10px,var(--bottom-inset))]">
    {transactions.map((record, index) => (
      <Fragment key={record.id}>
        {index > 0 && <li role="presentation" class="mx-12 h-1 bg-background" />}
        <li>
          <button
            type="button"
            class="ink flex w-full items-start rounded-8 px-12 py-12"
            onClick={() => onTap(record)}
          >
            {row(record)}
          </button>
        </li>
      </Fragment>
    ))}
  </ul>
)

const Cell = ({ class: className, children }: { class: string; children: ComponentChildren }) => (
  <span class={`title-small font-bold text-primary-container ${className}`}>{children}</span>
)

const Status = ({ children }: { children: string }) => (
  <span class="body-small block" style={`color:${statusColor(children)}`}>
    {setFirstLetterUppercase(children)}
  </span>
)

const Day = ({ children }: { children: string }) => (
  <span class="body-small block text-[#6c7b8a]">{displayDateTimeyearText(children)}</span>
)
