/** Such as "1,250,000", in any locale of the machine. */
export const formatAmount = (amount: number) => amount.toLocaleString("ko-KR");
