import { useEffect } from 'react';
import { environment } from '@/core/environment/environment';
import { ErrorUtility } from '@/core/errors/ErrorUtility';
import { compareBuilds, parseBuild } from './compareBuilds';

let reported = false;

/** Whether the server no longer works with this build. Only builds for the stores are held to it. */
export function useBuildCheck(minimum = '') {
  const build = environment.version.buildVersion;
  const result = environment.production ? compareBuilds(build, minimum) : 'current';

  useEffect(() => {
    if (result === 'outdated') reportOnce(build, minimum);
  }, [result, build, minimum]);

  return result !== 'current';
}

function reportOnce(build: string, minimum: string) {
  if (reported) return;
  reported = true;

  const [own, lowest] = [parseBuild(build), parseBuild(minimum)];
  ErrorUtility.captureError('Mobile app build is not in sync with API build.', {
    extra: {
      appBuild: build,
      appBuildMajor: own?.major,
      appBuildMinor: own?.minor,
      appBuildBug: own?.bug,
      minimumBuild: minimum,
      minimumBuildMajor: lowest?.major,
      minimumBuildMinor: lowest?.minor,
      minimumBuildBug: lowest?.bug,
    },
  });
}
