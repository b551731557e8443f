/** "1,250,000", whatever the machine's own language. */
export const grouped = (amount: number) => amount.toLocaleString("ko-KR");
