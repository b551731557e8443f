/** Prints how long it takes to decode a search response of 48 items, and to parse only its JSON. */
import { GatewayBatchResult } from "@/api/protocol/gateway";
import { median } from "./median.mjs";

const WARM_UP = 300;
const RUNS = 1000;

async function searchReply(operator: string): Promise<string> {
  const request = { requests: [{ discoverySearchItems: { params: { limit: { value: 48 } } } }] };
  const answer = await fetch(`${operator}/gateway/GatewayBatch`, { method: "POST", body: JSON.stringify(request) });
  return answer.text();
}

function time(action: () => unknown): number {
  const started = performance.now();
  action();
  return performance.now() - started;
}

const reply = await searchReply(process.argv[2] ?? "");
const parse = () => JSON.parse(reply);
const read = () => GatewayBatchResult.fromJSON(JSON.parse(reply));

const count = read().results[0]?.discoverySearchItems?.result?.items.length;
if (count !== 48) throw new Error(`The operator sent ${count} items`);

const samples = Array.from({ length: WARM_UP + RUNS }, () => ({ parsing: time(parse), whole: time(read) })).slice(
  WARM_UP,
);
const result = {
  parsing: median(samples.map(({ parsing }) => parsing)),
  whole: median(samples.map(({ whole }) => whole)),
};
console.log(JSON.stringify(result));
