import { randomUUID } from 'node:crypto';
import { SAMPLE_CODE, type SandboxPerson } from '@sandbox/data/people';
import {
  ECognitoCustomAuthClientMetadataKey as EClientMetadataKey,
  ECognitoCustomAuthType,
  PASSWORD_VALIDATORS,
} from '@/common';
import { createRateLimit } from './createRateLimit';
import { startPasswordExchange } from './passwordExchange';
import { CognitoRefusal, refuse } from './refuse';
import { readToken, signToken } from './tokens';

/** What the app's metadata must name for its sign-ins to arrive here. */
export const SANDBOX_USER_POOL = { userPoolId: 'us-east-1_Sandbox', clientId: 'sandbox-app' };

/**
 * The sign-in service in miniature: it answers the requests of Amazon's own client for the people given, with the same
 * challenges, tokens and refusals. Sign-ups are added to `people`. `clock` gives milliseconds since the epoch.
 */
export function createCognito(people: SandboxPerson[], clock: () => number = Date.now) {
  const challenges = new Map<string, Challenge>();
  const resetCodes = new Set<SandboxPerson>();
  const revokedSignIns = new Set<string>();
  const countCodeSent = createRateLimit(5, clock);
  const countCodeTried = createRateLimit(10, clock);
  const now = () => Math.floor(clock() / 1000);

  const operations: Record<string, (body: Body) => object> = {
    InitiateAuth: body => FLOWS[text(body, 'AuthFlow')]?.(body) ?? refuseParameter('AuthFlow'),

    RespondToAuthChallenge(body) {
      const session = text(body, 'Session');
      const challenge = challenges.get(session);
      challenges.delete(session);
      if (!challenge || challenge.name !== body.ChallengeName) refuse(NOT_AUTHORIZED, 'Invalid session for the user.');
      return challenge.answer(record(body, 'ChallengeResponses'), body);
    },

    RevokeToken(body) {
      const signIn = readToken(text(body, 'Token'))?.origin_jti;
      if (signIn) revokedSignIns.add(signIn);
      return {};
    },

    GlobalSignOut(body) {
      revokedSignIns.add(readAccessToken(text(body, 'AccessToken')).claims.origin_jti);
      return {};
    },

    GetUser(body) {
      const { person } = readAccessToken(text(body, 'AccessToken'));
      return { Username: person.userId, UserAttributes: Object.entries(attributesOf(person)).map(toAttribute) };
    },

    ChangePassword(body) {
      const { person } = readAccessToken(text(body, 'AccessToken'));
      if (text(body, 'PreviousPassword') !== person.password) refuse(NOT_AUTHORIZED, WRONG_PASSWORD);
      person.password = newPassword(body, 'ProposedPassword');
      return {};
    },

    SignUp(body) {
      const email = text(body, 'Username');
      if (find(email)) refuse('UsernameExistsException', 'User already exists');
      const password = newPassword(body, 'Password');
      const person = { userId: randomUUID(), email, password, name: '', groups: [], confirmed: false };
      people.push(person);
      countCodeSent(person.userId);
      return { UserConfirmed: false, UserSub: person.userId, CodeDeliveryDetails: sentTo(person) };
    },

    ConfirmSignUp(body) {
      const person = get(body);
      if (person.confirmed) refuse(NOT_AUTHORIZED, 'User cannot be confirmed. Current status is CONFIRMED');
      checkCode(body, person);
      person.confirmed = true;
      return {};
    },

    ResendConfirmationCode(body) {
      const person = get(body);
      if (person.confirmed) refuse('InvalidParameterException', 'User is already confirmed.');
      countCodeSent(person.userId);
      return { CodeDeliveryDetails: sentTo(person) };
    },

    ForgotPassword(body) {
      const person = get(body);
      if (person.mustChangePassword) refuse(NOT_AUTHORIZED, 'User password cannot be reset in the current state.');
      if (!person.confirmed) {
        const message = 'Cannot reset password for the user as there is no registered/verified email or phone_number';
        refuse('InvalidParameterException', message);
      }
      countCodeSent(person.userId);
      resetCodes.add(person);
      return { CodeDeliveryDetails: sentTo(person) };
    },

    ConfirmForgotPassword(body) {
      const person = get(body);
      if (!resetCodes.has(person))
        refuse('ExpiredCodeException', 'Invalid code provided, please request a code again.');
      checkCode(body, person);
      person.password = newPassword(body, 'Password');
      resetCodes.delete(person);
      return {};
    },
  };

  const FLOWS: Record<string, (body: Body) => object> = {
    USER_SRP_AUTH(body) {
      const parameters = record(body, 'AuthParameters');
      const person = find(text(parameters, 'USERNAME')) ?? refuse(NOT_AUTHORIZED, WRONG_PASSWORD);
      const poolName = SANDBOX_USER_POOL.userPoolId.split('_')[1] ?? '';
      const exchange = startPasswordExchange(poolName, person.userId, person.password, text(parameters, 'SRP_A'));

      return challenge('PASSWORD_VERIFIER', exchange.challenge, answers => {
        const proven = exchange.isProof(text(answers, 'PASSWORD_CLAIM_SIGNATURE'), text(answers, 'TIMESTAMP'));
        if (!proven) refuse(NOT_AUTHORIZED, WRONG_PASSWORD);
        return admit(person);
      });
    },

    CUSTOM_AUTH(body) {
      const person = find(text(record(body, 'AuthParameters'), 'USERNAME'));
      return challenge('CUSTOM_CHALLENGE', {}, (answers, { ClientMetadata }) => {
        const isPinSignIn = [body.ClientMetadata, ClientMetadata].every(
          metadata =>
            isRecord(metadata) &&
            metadata[EClientMetadataKey.AppId] === '1' &&
            metadata[EClientMetadataKey.AuthType] === ECognitoCustomAuthType.AttendantPin,
        );
        if (!isPinSignIn || !person?.pin || text(answers, 'ANSWER') !== person.pin)
          refuse(NOT_AUTHORIZED, WRONG_PASSWORD);
        return admit(person);
      });
    },

    REFRESH_TOKEN_AUTH(body) {
      const claims = readToken(text(record(body, 'AuthParameters'), 'REFRESH_TOKEN'));
      const person = people.find(({ userId }) => userId === claims?.sub);
      if (!person || claims?.token_use !== 'refresh') refuse(NOT_AUTHORIZED, 'Invalid Refresh Token');
      if (revokedSignIns.has(claims.origin_jti)) refuse(NOT_AUTHORIZED, 'Refresh Token has been revoked');
      if (claims.exp <= now()) refuse(NOT_AUTHORIZED, 'Refresh Token has expired');
      const { RefreshToken: _, ...renewed } = issueTokens(person, claims.origin_jti);
      return { AuthenticationResult: renewed };
    },
  };

  /** The tokens of a new sign-in. */
  function issueTokens(person: SandboxPerson, signIn: string = randomUUID()) {
    const common = { sub: person.userId, origin_jti: signIn, iat: now(), exp: now() + ACCESS_SECONDS };
    const groups = person.groups.length ? { 'cognito:groups': person.groups } : {};
    return {
      IdToken: signToken({ ...common, ...groups, token_use: 'id', email: person.email }),
      AccessToken: signToken({ ...common, ...groups, token_use: 'access', username: person.userId }),
      RefreshToken: signToken({ ...common, token_use: 'refresh', exp: now() + REFRESH_SECONDS }),
      ExpiresIn: ACCESS_SECONDS,
      TokenType: 'Bearer',
    };
  }

  function admit(person: SandboxPerson): object {
    if (!person.confirmed) refuse('UserNotConfirmedException', 'User is not confirmed.');
    if (!person.mustChangePassword) return { AuthenticationResult: issueTokens(person) };

    const parameters = { userAttributes: JSON.stringify(attributesOf(person)), requiredAttributes: '[]' };
    return challenge('NEW_PASSWORD_REQUIRED', parameters, answers => {
      person.password = newPassword(answers, 'NEW_PASSWORD');
      person.mustChangePassword = false;
      return admit(person);
    });
  }

  function challenge(name: string, parameters: object, answer: Challenge['answer']) {
    const session = randomUUID();
    challenges.set(session, { name, answer });
    return { ChallengeName: name, ChallengeParameters: parameters, Session: session };
  }

  function readAccessToken(token: string) {
    const claims = readToken(token);
    const person = people.find(({ userId }) => userId === claims?.sub);
    if (!person || claims?.token_use !== 'access') refuse(NOT_AUTHORIZED, 'Invalid Access Token');
    if (revokedSignIns.has(claims.origin_jti)) refuse(NOT_AUTHORIZED, 'Access Token has been revoked');
    if (claims.exp <= now()) refuse(NOT_AUTHORIZED, 'Access Token has expired');
    return { person, claims };
  }

  function checkCode(body: Body, person: SandboxPerson) {
    countCodeTried(person.userId);
    if (text(body, 'ConfirmationCode') !== SAMPLE_CODE) {
      refuse('CodeMismatchException', 'Invalid verification code provided, please try again.');
    }
  }

  function get(body: Body) {
    return find(text(body, 'Username')) ?? refuse('UserNotFoundException', 'Username/client id combination not found.');
  }

  function find(username: string) {
    return people.find(({ email, userId }) => email.toLowerCase() === username.toLowerCase() || userId === username);
  }

  return {
    async handle(request: Request): Promise<Response> {
      const operation = operations[request.headers.get('x-amz-target')?.split('.')[1] ?? ''];
      try {
        if (!operation) refuse('UnknownOperationException', 'The sandbox has no such operation.');
        const body: unknown = await request.json();
        return Response.json(operation(isRecord(body) ? body : {}));
      } catch (error) {
        if (!(error instanceof CognitoRefusal)) throw error;
        return Response.json({ __type: error.code, message: error.message }, { status: 400 });
      }
    },

    /** Whose valid access token an "Authorization" header carries. */
    personOfToken(bearer: string): SandboxPerson | undefined {
      try {
        return readAccessToken(bearer.replace(/^Bearer /, '')).person;
      } catch (error) {
        if (error instanceof CognitoRefusal) return undefined;
        throw error;
      }
    },

    issueTokens,
  };
}

type Body = Record<string, unknown>;

interface Challenge {
  name: string;
  answer: (answers: Body, body: Body) => object;
}

const ACCESS_SECONDS = 60 * 60;
const REFRESH_SECONDS = 30 * 24 * 60 * 60;
const NOT_AUTHORIZED = 'NotAuthorizedException';
const WRONG_PASSWORD = 'Incorrect username or password.';

function attributesOf({ userId, email, confirmed }: SandboxPerson) {
  return { sub: userId, email, email_verified: String(confirmed) };
}

function toAttribute([Name, Value]: [string, string]) {
  return { Name, Value };
}

function sentTo({ email }: SandboxPerson) {
  return { AttributeName: 'email', DeliveryMedium: 'EMAIL', Destination: email.replace(/^(.).*@(.).*/, '$1***@$2***') };
}

function newPassword(body: Body, name: string) {
  const password = text(body, name);
  const broken = PASSWORD_VALIDATORS.find(({ regex }) => !regex.test(password));
  if (broken) refuse('InvalidPasswordException', `Password did not conform with policy: ${broken.description}`);
  return password;
}

function text(body: Body, name: string) {
  const value = body[name];
  return typeof value === 'string' && value ? value : refuseParameter(name);
}

function record(body: Body, name: string) {
  const value = body[name];
  return isRecord(value) ? value : refuseParameter(name);
}

function refuseParameter(name: string): never {
  refuse('InvalidParameterException', `Missing or unknown parameter ${name}`);
}

function isRecord(value: unknown): value is Body {
  return typeof value === 'object' && value !== null;
}
