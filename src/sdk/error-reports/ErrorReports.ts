import type { ComponentType } from 'react';

export type ErrorReport = {
  error: unknown;
  fingerprint: string[];
  extra?: Record<string, unknown>;
  tags?: Record<string, string>;
};

export type ErrorReports = {
  start(options: {
    dsn: string;
    debug: boolean;
    browserReportsUrl?: string;
    /** Cleans what the service notes by itself, such as the addresses of the latest requests. */
    maskText: (text: string) => string;
  }): void;
  capture(report: ErrorReport): void;
  /** Watches the root component for errors while it draws. */
  wrap<Props extends Record<string, unknown>>(root: ComponentType<Props>): ComponentType<Props>;
};
