/*
 * Runs hook templates through the real compiler and handler, with a fake network and fake
 * utilities. `run` compiles a template and calls it; the fake fetch notes the request in
 * `requests` and gives back `answer`, and the wrapped utilities note their calls in `calls`. A
 * test sets `answer` or `graphql` before it runs a template, then checks those lists and the
 * hook's result. All four variables are set anew before each test.
 */
import type { FetchRequestOptions, GraphqlConfig } from '@/framework/commerce/types';
import type { CompiledHooks, ExecStep, HookInput, HookTemplate } from '@/framework/documents';

import { createCompiler } from './createCompiler';
import { handler } from './handler';

const account = { domain: 'https://account.test', 'X-VTEX-API-AppKey': 'key' };

let requests: FetchRequestOptions[];
/** What the steps called, in order: "Group.function" and the arguments. */
let calls: unknown[][];
let answer: unknown;
let graphql: GraphqlConfig;

const recorded = (group: string, functions: Record<string, (...args: any[]) => unknown>) =>
  Object.fromEntries(
    Object.entries(functions).map(([name, run]) => [
      name,
      (...args: unknown[]) => {
        // Noted before the function runs, so that a step that throws, such as Commons.Fail, still
        // shows in `calls`.
        calls.push([`${group}.${name}`, ...args]);
        return run(...args);
      },
    ]),
  );

const utils: any = {
  StateMachine: recorded('StateMachine', {
    send: () => true,
    getData: () => ({ value: 'loading', context: { user: { email: 'ana@x.co' } } }),
  }),
  Navigation: recorded('Navigation', { linkTo: () => undefined }),
  Commons: recorded('Commons', {
    Same: (value) => value,
    Later: async (value) => value,
    // The error carries a list of `errors` besides its message; when a step throws it, that list
    // takes the place of the answer under `useThing`.
    Fail: () => {
      throw Object.assign(new Error('refused'), { errors: [{ message: 'refused' }] });
    },
  }),
};

/**
 * One compiler serves all tests. Its cache goes by the template object, and `run` builds a new
 * template each time, so no compiled hook passes from one `run` to the next.
 */
const compiler = createCompiler({
  utils,
  // `graphql` and `answer` are read during the call, so a test can still replace them although the
  // compiler already exists.
  fetch: ({ input, template } = {}) =>
    handler.fetcher({
      input,
      template: template!,
      options: handler.fetchOptions,
      utils,
      variables: account,
      graphql,
      fetch: async (request) => {
        requests.push(request);
        return answer;
      },
    }),
});

/**
 * The given template is spread last and can replace the default request step, even by `exec:
 * undefined`.
 */
const run = (template: Partial<HookTemplate>, input?: HookInput) =>
  compiler({ name: 'useThing', exec: [{ name: 'useThing' }], ...template })(input);

/**
 * Splits "Group.function" at the dot: "Missing.fn" gives a step named "Missing" with the function
 * "fn", a group that `utils` doesn't have.
 */
const step = (target: string, params?: unknown[], rest?: Partial<ExecStep>): ExecStep => {
  const [name, fn] = target.split('.');
  return { name: name!, function: fn, params, ...rest };
};

beforeEach(() => {
  requests = [];
  calls = [];
  answer = { authStatus: 'Success' };
  graphql = { defaultQueries: { a: 'default a', b: 'default b' } };
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
});

describe('the request', () => {
  it('fills the URL with escaped values of the caller and tells the log only the template', async () => {
    // Left as it is, the & in this address would begin a second query parameter, and the slash and
    // the second = would also go out raw.
    const input = { env: { email: 'a+b&x=1/2@x.co' }, page: 1 };
    await run({ fetchOptions: { url: '{domain}/search?email={email}', method: 'GET' } }, input);
    expect(requests).toEqual([
      expect.objectContaining({
        url: 'https://account.test/search?email=a%2Bb%26x%3D1%2F2%40x.co',
        loggedUrl: '{domain}/search?email={email}',
        method: 'GET',
        query: '',
        variables: { page: 1 },
        env: account,
      }),
    ]);
    // `env` is gone from the caller's own record, not just from a copy.
    expect(input).toEqual({ page: 1 });
  });

  it.each(['.', '..', '../a'])(
    'stays on its path whatever a caller names, such as "%s"',
    async (id) => {
      await run({ fetchOptions: { url: '{domain}/orders/{id}/status' } }, { env: { id } });
      // Parsing a URL resolves dot segments: with a bare ".." as the id, "/orders/../status" would
      // turn into "/status". The pattern wants exactly one segment between the two names.
      expect(new URL(requests[0]!.url!).pathname).toMatch(/^\/orders\/[^/]+\/status$/);
    },
  );

  it('fills headers for each call, leaves out those without a value, and keeps the template', async () => {
    const headerOptions = {
      Accept: 'application/json',
      Authorization: 'Bearer {token}',
      'X-VTEX-API-AppKey': '{X-VTEX-API-AppKey}',
      'X-VTEX-API-AppToken': '{X-VTEX-API-AppToken}',
    };
    // A copy from before the runs; comparing with it at the end shows that filling the headers
    // didn't write into the template.
    const given = { ...headerOptions };
    await run({ headerOptions }, { env: { token: 'a/b' } });
    await run({ headerOptions });
    // `account` has no X-VTEX-API-AppToken, so that header is missing from both requests.
    // Authorization is missing from the second, which names no token: the whole header goes,
    // "Bearer" included.
    const configured = { Accept: 'application/json', 'X-VTEX-API-AppKey': 'key' };
    expect(requests.map((request) => request.headerOptions)).toEqual([
      { ...configured, Authorization: 'Bearer a/b' },
      configured,
    ]);
    expect(headerOptions).toEqual(given);
  });

  it('takes its document from the custom ones before the default ones', async () => {
    graphql = { ...graphql, customQueries: { b: 'custom b' } };
    // "a" is only among the default queries, "b" is in both sets, and "c" is in neither, which
    // gives undefined and no error.
    for (const query of ['a', 'b', 'c']) await run({ fetchOptions: { query } });
    expect(requests.map((request) => request.query)).toEqual(['default a', 'custom b', undefined]);
  });

  // Each row holds the request step's fields, the input and the variables sent. Mapped parameters
  // are laid over the input and don't replace it: { id: 'offer' } over { id: 1, offer: 2 } changes
  // id to 2 and leaves offer in place.
  it.each<[string, Partial<ExecStep>, HookInput, object]>([
    ['no parameters', {}, { id: 1 }, { id: 1 }],
    [
      'a mapping over the input',
      { params: [{ id: 'offer' }] },
      { id: 1, offer: 2 },
      { id: 2, offer: 2 },
    ],
    [
      'a record of the input',
      { params: ['{input}'] },
      { input: { a: 1 } },
      { a: 1, input: { a: 1 } },
    ],
    ['later parameters win', { params: [{ a: 1, b: 1 }, { b: 2 }] }, {}, { a: 1, b: 2 }],
    ['a text, a number or a list adds nothing', { params: ['{input}', 7, [1]] }, {}, {}],
    [
      'an earlier result',
      { params: [{ login: '{context.user.email}' }], dependsOn: 'StateMachine' },
      { code: '1' },
      { code: '1', login: 'ana@x.co' },
    ],
  ])('sends as variables: %s', async (_, request, input, variables) => {
    // getData runs first in each row, but only the row whose request step depends on
    // "StateMachine" takes a value from its result.
    await run({ exec: [step('StateMachine.getData'), { name: 'useThing', ...request }] }, input);
    expect(requests[0]!.variables).toEqual(variables);
  });
});

describe('the chain', () => {
  // Each row holds the step's parameters, its `dependsOn` and the arguments it must get.
  // Placeholders look into the result that `dependsOn` names, else into the input: "{authStatus}"
  // gives "Success" with "useThing", but its own path text without. A lone "{id}" in a mapping
  // keeps the number 7, while inside a longer text it becomes part of the text, as in "/7?q=x".
  it.each<[string, unknown[], string | undefined, unknown[]]>([
    [
      'texts, numbers and flags',
      ['authentication', 3, false],
      undefined,
      ['authentication', 3, false],
    ],
    ['a text with placeholders', ['/{id}?q={q.a}'], undefined, ['/7?q=x']],
    ['a whole record', ['{q}'], undefined, [{ a: 'x' }]],
    [
      'a mapping',
      [{ url: '/home', user: { id: '{id}' } }],
      undefined,
      [{ url: '/home', user: { id: 7 } }],
    ],
    ['the answer', [{ status: '{authStatus}' }], 'useThing', [{ status: 'Success' }]],
    [
      'the path text of a missing value',
      [{ status: '{authStatus}' }],
      undefined,
      [{ status: 'authStatus' }],
    ],
    ['a result that is a text', ['{Commons}'], 'Commons', ['secret']],
    [
      'a parse leaf',
      [{ at: { pathValue: 'q.a', parseFunction: 'Commons', function: 'Later' } }],
      undefined,
      [{ at: 'x' }],
    ],
  ])('hands to a step: %s', async (_, params, dependsOn, args) => {
    const exec = [
      step('Commons.Same', ['secret']),
      { name: 'useThing' },
      step('StateMachine.send', params, { dependsOn }),
    ];
    await run({ exec }, { id: 7, q: { a: 'x' } });
    // Only the last call counts: Commons.Same runs earlier in each row, and the parse leaf calls
    // Commons.Later before the step itself.
    expect(calls.at(-1)).toEqual(['StateMachine.send', ...args]);
  });

  it('stores the mapped answer and each step’s result under its name, the last one winning', async () => {
    // The answer has no authenticationToken, so `token` holds the text of its path. Two steps
    // write to `Commons`, and "second", from the success step, replaces "first".
    const result = await run({
      parseResponse: { to: { status: 'authStatus', token: 'authenticationToken' } },
      exec: [
        step('Commons.Later', ['first']),
        { name: 'useThing', onSuccess: [step('Commons.Later', ['second'])] },
        step('StateMachine.send', [], { sync: true }),
      ],
    });
    expect(result).toEqual({
      useThing: { status: 'Success', token: 'authenticationToken' },
      Commons: 'second',
      StateMachine: true,
    });
  });

  const opened = step('Navigation.linkTo', ['/home']);
  const told = step('StateMachine.send', [{ message: '{authStatus}' }], { dependsOn: 'useThing' });
  // Placed behind a failing step, it shows that the chain has stopped, because its call is then
  // missing from `calls`.
  const after = step('Commons.Same', ['after']);

  // The rows separate three kinds of answer. Undefined means that none came, which fails the
  // request step only if the template has `requires`, even an empty list. Null is an answer, so
  // with an empty list the success steps still run. A record with `refused` true fails the step,
  // but its fields stay readable to the error steps.
  it.each<[string, unknown, Partial<HookTemplate>, { calls: unknown[][]; result: object | null }]>([
    [
      'no answer, and nothing required',
      undefined,
      { exec: [{ name: 'useThing', onSuccess: [opened], onError: [told] }] },
      { calls: [['Navigation.linkTo', '/home']], result: { Navigation: undefined } },
    ],
    [
      'no answer, where one is required',
      undefined,
      { requires: [], exec: [{ name: 'useThing', onSuccess: [opened] }, after] },
      { calls: [], result: {} },
    ],
    [
      'a refusal, where an answer is required',
      { authStatus: 'BlockedUser', refused: true },
      { requires: [], exec: [{ name: 'useThing', onSuccess: [opened], onError: [told] }, after] },
      {
        calls: [['StateMachine.send', { message: 'BlockedUser' }]],
        result: { StateMachine: true },
      },
    ],
    [
      'not when the answer is empty and no field is required',
      null,
      { requires: [], exec: [{ name: 'useThing', onSuccess: [opened] }] },
      { calls: [['Navigation.linkTo', '/home']], result: { useThing: null } },
    ],
    [
      'an answer without a required field stays readable to its error steps',
      { authStatus: 'BlockedUser' },
      {
        requires: ['session.token'],
        exec: [{ name: 'useThing', onSuccess: [opened], onError: [told] }, after],
      },
      {
        calls: [['StateMachine.send', { message: 'BlockedUser' }]],
        result: { StateMachine: true },
      },
    ],
    [
      'a later step fails: the answer stays for the error steps and for the caller',
      { authStatus: 'WrongCredentials' },
      { exec: [{ name: 'useThing' }, { ...step('Missing.fn'), onError: [told] }, after] },
      {
        calls: [['StateMachine.send', { message: 'WrongCredentials' }]],
        result: { useThing: { authStatus: 'WrongCredentials' }, StateMachine: true },
      },
    ],
    [
      'a step throws with a list of errors',
      {},
      { exec: [{ name: 'useThing' }, step('Commons.Fail'), after] },
      { calls: [['Commons.Fail']], result: { useThing: [{ message: 'refused' }] } },
    ],
    [
      'a success step fails',
      {},
      { exec: [{ name: 'useThing', onSuccess: [step('Commons.Fail'), opened], onError: [after] }] },
      { calls: [['Commons.Fail'], ['Commons.Same', 'after']], result: { Commons: 'after' } },
    ],
    [
      'an error step fails',
      {},
      { exec: [{ ...step('Commons.Fail'), onError: [step('Missing.fn'), after] }] },
      { calls: [['Commons.Fail']], result: null },
    ],
    ['no list of steps', {}, { exec: undefined }, { calls: [], result: null }],
  ])('ends when it fails: %s', async (_, given, template, expected) => {
    answer = given;
    // The answer is missing from the result when the request step or one of its success steps
    // fails, but stays when a later step does. A failing error step, or a template without steps,
    // gives null and no rejection.
    const result = await run(template);
    expect(calls).toEqual(expected.calls);
    // toEqual takes an undefined field for an absent one, so { Navigation: undefined } says only
    // that no other field has a value.
    expect(result).toEqual(expected.result);
  });

  it('logs no values', async () => {
    answer = { token: 'secret-token' };
    // This run fails because the answer has no `session`; the next one fails in a step that was
    // handed the password.
    await run({ requires: ['session'] }, { password: 'secret-word', env: { id: 'secret-id' } });
    await run({ exec: [step('Commons.Fail', ['{password}'])] }, { password: 'secret-word' });
    const lines = JSON.stringify([jest.mocked(console.log).mock.calls]);
    // Without this check an empty log would pass the next one too.
    expect(lines).toContain('⚠️ Error in Execution Hook');
    expect(lines).not.toContain('secret');
  });
});

describe('middlewares', () => {
  it('run after the chain, with the caller’s hooks first', async () => {
    const useNext = jest.fn(async () => ({ useNext: 'done' }));
    const hooks: CompiledHooks = { useNext };
    const input: HookInput = { id: 7, hooks };
    const result = await run(
      {
        businessLogic: {
          middlewares: [
            step('StateMachine.getData', ['authentication']),
            {
              name: 'useNext',
              dependsOn: 'StateMachine',
              params: [{ email: '{context.user.email}' }, { id: '{id}' }, 'text'],
            },
            step('Commons.Same', ['{useNext}'], { dependsOn: 'useNext' }),
          ],
        },
      },
      input,
    );
    // The list of parameters becomes one input record: the email comes from the result of
    // StateMachine, the plain text adds nothing, and the caller's hooks are passed on to the next
    // hook.
    expect(useNext).toHaveBeenCalledWith({ email: 'ana@x.co', id: 7, hooks });
    expect(calls.at(-1)).toEqual(['Commons.Same', 'done']);
    // What the middlewares gave is not part of the hook's result.
    expect(result).toEqual({ useThing: answer });
    expect(input).toEqual({ id: 7 });
  });

  const middlewares = [step('Commons.Same', ['{authStatus}'], { dependsOn: 'useThing' })];

  it('run after a failed chain too', async () => {
    const exec = [{ name: 'useThing' }, step('Missing.fn')];
    // The chain fails at Missing.fn, after the answer was stored, so the middleware can still read
    // "Success" from it.
    await run({ exec, businessLogic: { middlewares } });
    expect(calls).toEqual([['Commons.Same', 'Success']]);
  });

  it('stay away when they were to go on with an answer that never came', async () => {
    answer = undefined;
    const after = step('Commons.Same', ['after']);
    // Only the middleware that depends on `useThing` is left out; `after` depends on nothing and
    // runs.
    await run({ requires: [], businessLogic: { middlewares: [...middlewares, after] } });
    expect(calls).toEqual([['Commons.Same', 'after']]);
  });

  it('all stay away when one of them exists nowhere', async () => {
    const missing = [...middlewares, { name: 'useMissing' }];
    await expect(
      run({ businessLogic: { middlewares: missing } }, { hooks: {} }),
    ).resolves.toBeNull();
    // The request has already gone out when the unknown name is noticed, yet the first middleware,
    // which could have run, isn't called.
    expect(requests).toHaveLength(1);
    expect(calls).toEqual([]);
  });
});

it('compiles a template once', () => {
  const template: HookTemplate = { name: 'useThing', exec: [] };
  expect(compiler(template)).toBe(compiler(template));
  // The cache goes by the object and not by its name or content, so an equal copy is compiled
  // anew.
  expect(compiler({ ...template })).not.toBe(compiler(template));
});
