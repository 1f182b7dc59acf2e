/** A browser keeps the permissions of a page behind the icon beside its address, where no page can lead. */
export async function openAppSettings() {}
