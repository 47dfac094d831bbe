/** The sign-ins worth showing at start: user name, password, role. */
export function demoSignIns(): string {
  return [
    ['ada', 'ada', 'super administrator'],
    ['tomasz', 'tomasz', 'app administrator'],
    ['marisol', 'marisol', 'team administrator'],
    ['jun', 'jun', 'member'],
  ]
    .map(
      ([username = '', password = '', role]) =>
        `  ${username.padEnd(12)}${password.padEnd(12)}${role}`,
    )
    .join('\n');
}
