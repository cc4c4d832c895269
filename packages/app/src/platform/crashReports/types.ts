export interface CrashReportsBuild {
  /** The address that the reports go to. */
  dsn: string;
  release: string;
  tags: Record<string, string>;
}

export interface CrashReports {
  /** Loads the reporting library and starts it. Resolves to the function that stops it. */
  start(build: CrashReportsBuild): Promise<() => void>;
}
