import { type PropsWithChildren, use, useState } from 'react';
import { ERequestSourceId } from '@/common';
import { AuthContext } from '@/core/auth/AuthContext';
import { mayRestart } from '@/core/configuration/delayRestart';
import { DevLogger } from '@/core/errors/DevLogger';
import { ErrorUtility } from '@/core/errors/ErrorUtility';
import { EOperationId, EOperationType } from '@/core/errors/operations';
import { waitForever } from '@/core/errors/wait';
import { useUserImpersonation } from '@/core/tenant/UserImpersonationContext';
import { updates } from '@/sdk/updates';
import { ApiContext, type ApiContextValue } from './ApiContext';
import { ApiUtility } from './ApiUtility';
import { createMaintenanceCheck } from './createMaintenanceCheck';
import { EHttpMethod } from './EHttpMethod';

export function ApiProvider({ children }: PropsWithChildren) {
  const { getToken, logOut, rememberSignIn } = use(AuthContext);
  const { impersonatingUserId, userKey } = useUserImpersonation();
  const [accountIdHeader, setAccountIdHeader] = useState<string>();
  const [isInMaintenance] = useState(createMaintenanceCheck);

  const send: ApiContextValue['send'] = async (method, endpointType, path, body, options = {}) => {
    const startedAt = Date.now();
    const isSameSignIn = rememberSignIn();
    const token = await ErrorUtility.watchError(getToken);

    return ApiUtility.send(method, endpointType, path, {
      body,
      headers: {
        'Zud-Account-Id': options.overrideAccountIdHeader ?? accountIdHeader ?? '',
        'Zud-Request-Source-Id': String(ERequestSourceId.App),
        ...getImpersonationHeader(impersonatingUserId, options.overrideImpersonateUserId),
        ...(token && { Authorization: `Bearer ${token}` }),
      },
      handleError: async (status, responseText, raise) => {
        if (status === 503 && (await isInMaintenance()) && mayRestart()) await reloadForMaintenance();

        const early = Date.now() - startedAt < EARLY_REFUSAL_MS;
        if (status === 401 && token && early && isSameSignIn()) await ErrorUtility.watchError(logOut);

        const message = getMessage(responseText);
        if (message) DevLogger.warn(message);
        return options.handleError ? options.handleError(status, responseText, raise) : raise();
      },
    });
  };

  const get: ApiContextValue['get'] = (endpointType, path, options) =>
    send(EHttpMethod.Get, endpointType, path, undefined, options);

  const post: ApiContextValue['post'] = (endpointType, path, body, options) =>
    send(EHttpMethod.Post, endpointType, path, body, options);

  return <ApiContext value={{ userKey, accountIdHeader, setAccountIdHeader, send, get, post }}>{children}</ApiContext>;
}

/** A refusal this soon after the request began is no matter of a token that ran out on the way. */
const EARLY_REFUSAL_MS = 60_000;

function getImpersonationHeader(impersonatingUserId?: string, override?: string | null) {
  if (override === null || !(override || impersonatingUserId)) return undefined;
  return { 'Zud-User-Id-Impersonate': override ?? impersonatingUserId ?? '' };
}

/** The server is in maintenance. The reloaded app shows that until it is over, so the request is left waiting. */
function reloadForMaintenance() {
  return ErrorUtility.watchError(
    async () => {
      await updates.reload();
      await waitForever();
    },
    {
      disableLongRunningPromiseTracking: false,
      operation: { type: EOperationType.Custom, id: EOperationId.MaintenanceModeReloadApp },
    },
  );
}

function getMessage(responseText: string): unknown {
  try {
    return JSON.parse(responseText)?.message ?? responseText;
  } catch {
    return responseText;
  }
}
