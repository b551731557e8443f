import { Markup } from "./markup";

export const startScript = new Markup(`
const showResult = (form, text) => { form.querySelector("output").textContent = text; };

const bodies = {
  "/operator/push": ({ title, body, deeplink, data, arrival }) => ({
    message: { notification: { title, body }, data: { ...(deeplink && { deeplink }), ...JSON.parse(data || "{}") } },
    arrival: arrival || undefined,
  }),
  "/operator/attribution-link": ({ data, isDeferred }) => ({ data: JSON.parse(data), isDeferred: isDeferred === "yes" }),
  "/operator/network": ({ delay, fail, times, path }) => ({
    delay: Number(delay), path, ...(fail && { fail: Number(fail) }), ...(times && { times: Number(times) }),
  }),
};

for (const form of document.querySelectorAll("[data-send]")) {
  form.addEventListener("submit", async (event) => {
    event.preventDefault();
    const [method, address] = form.dataset.send.split(" ");
    try {
      const fields = Object.fromEntries(new FormData(form));
      const content = bodies[address] ? bodies[address](fields) : fields;
      const response = await fetch(address, method === "DELETE" ? { method } : { method, body: JSON.stringify(content) });
      const answer = response.headers.get("content-type")?.includes("json") ? await response.json() : {};
      if (!response.ok) throw new Error(answer.message ?? response.status);
      showResult(form, "reached" in answer ? "열려 있는 앱 " + answer.reached + "개에 전달했습니다." : "했습니다.");
      if (address === "/operator/reset") showDocument();
    } catch (error) {
      showResult(form, "안 되었습니다: " + error.message);
    }
  });
}

const documentForm = document.querySelector("[data-document]");
const { path, fields } = documentForm.elements;
const documentAddress = () => "/outside/documents/" + path.value;

async function showDocument() {
  const response = await fetch(documentAddress());
  fields.value = response.ok ? JSON.stringify(await response.json(), null, 2) : "";
  showResult(documentForm, response.ok ? "" : "없는 문서입니다.");
}

path.addEventListener("change", showDocument);
documentForm.addEventListener("submit", async (event) => {
  event.preventDefault();
  try {
    await fetch(documentAddress(), { method: "PUT", body: JSON.stringify(JSON.parse(fields.value)) });
    showResult(documentForm, "저장했습니다.");
  } catch (error) {
    showResult(documentForm, "안 되었습니다: " + error.message);
  }
});
documentForm.querySelector("[data-delete]").addEventListener("click", async () => {
  await fetch(documentAddress(), { method: "DELETE" });
  await showDocument();
});
showDocument();

const sink = document.getElementById("sink");
const list = document.getElementById("reports");
let shown = "";

function reportRow({ sink, device, at, ...content }) {
  const row = document.createElement("details");
  row.className = "report";
  const summary = document.createElement("summary");
  const text = JSON.stringify(content);
  summary.textContent = new Date(at).toLocaleTimeString("ko-KR", { timeZone: "Asia/Seoul" }) + " · " + sink + " · " + text.slice(0, 140);
  const whole = document.createElement("pre");
  whole.textContent = JSON.stringify(content, null, 2);
  row.append(summary, whole);
  return row;
}

async function showReports() {
  const response = await fetch("/operator/reports?" + new URLSearchParams({ sink: sink.value }));
  const newest = (await response.json()).slice(-60).reverse();
  const state = sink.value + newest.length + JSON.stringify(newest[0] ?? "");
  if (state === shown) return;
  shown = state;
  list.replaceChildren(...newest.map(reportRow));
  if (newest.length === 0) list.textContent = "아직 없습니다.";
}

sink.addEventListener("change", showReports);
setInterval(() => { if (!document.hidden && !list.querySelector("[open]")) showReports(); }, 2000);
showReports();
`);
