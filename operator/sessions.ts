import { json, type Routes } from "./http/router";
import type { PreparedPerson } from "./world/users";

/** Lets tests and developers sign in and out without the sign-in services. */
export const sessionRoutes: Routes = {
  async "POST /operator/sessions"({ request, world }) {
    const { role }: Pick<PreparedPerson, "role"> = await request.json();
    const person = world.preparedPeople.find((prepared) => prepared.role === role);
    if (!person) return json({ message: "There is no prepared user with this role." }, { status: 404 });
    return json({ id: person.userId, accessToken: world.sessions.createToken(person.userId) });
  },

  /**
   * Ends every session. Each app sees it in the answer to its next request. `?how=revoked` revokes the tokens instead
   * of letting them expire.
   */
  "DELETE /operator/sessions"({ url, world }) {
    world.sessions.endAll(url.searchParams.get("how") === "revoked" ? "revoked" : "expired");
    return new Response(null, { status: 204 });
  },
};
