/** The name of a row that goes on behind its title; capitals don't count. */
export const row = (title: string) => new RegExp(`^${RegExp.escape(title)}`, 'i');
