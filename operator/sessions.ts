import { json, type Routes } from "./http/router";
import type { PreparedPerson } from "./world/users";

/** For tests and curious people: into the shop and out of it without the sign-in services. */
export const sessionRoutes: Routes = {
  async "POST /operator/sessions"({ request, world }) {
    const { role }: Pick<PreparedPerson, "role"> = await request.json();
    const person = world.preparedPeople.find((prepared) => prepared.role === role);
    if (!person) return json({ message: "Nobody was prepared for this role." }, { status: 404 });
    return json({ id: person.userId, accessToken: world.sessions.open(person.userId) });
  },

  /** Ends every session; each app learns of it from the answer to its next question. `?how=revoked` takes them back. */
  "DELETE /operator/sessions"({ url, world }) {
    world.sessions.endAll(url.searchParams.get("how") === "revoked" ? "revoked" : "expired");
    return new Response(null, { status: 204 });
  },
};
