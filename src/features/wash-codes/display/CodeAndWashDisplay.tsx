import { CodeDisplay, type CodeDisplayProps } from './CodeDisplay';
import type { WashDescriptionProps } from './WashDescription';
import { WashDisplay } from './WashDisplay';

type CodeAndWashDisplayProps = CodeDisplayProps & WashDescriptionProps & { isVacuumCode?: boolean };

/** The upper half of all screens that show a code. */
export function CodeAndWashDisplay({
  washTypeName,
  addOns,
  services,
  tipAmount,
  isVacuumCode,
  ...code
}: CodeAndWashDisplayProps) {
  return (
    <>
      <CodeDisplay {...code} />
      {!isVacuumCode && (
        <WashDisplay washTypeName={washTypeName} addOns={addOns} services={services} tipAmount={tipAmount} />
      )}
    </>
  );
}

/** The name by which screens outside the wash wizard know it. */
export const CodeDataDisplayControl = CodeAndWashDisplay;
