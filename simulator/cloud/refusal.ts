/** A request that the cloud turns down: the app gets the status and `{"errors": …}`. */
export class Refusal extends Error {
  readonly status: number;
  readonly errors: unknown;

  constructor(status: number, errors: unknown) {
    super(`refused with ${status}`);
    this.status = status;
    this.errors = errors;
  }
}

export const notAuthorized = (status: 401 | 403) => new Refusal(status, { message: 'not authorized' });
export const notFound = () => new Refusal(404, { message: 'not found' });

/** One field of a form was not right. */
export const badField = (attribute: string, ...messages: readonly string[]) =>
  new Refusal(422, [{ attribute, messages }]);
