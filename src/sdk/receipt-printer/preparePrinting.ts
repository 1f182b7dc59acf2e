/** Whether this device can print, and may look for printers. iPhones ask by themselves. */
export const preparePrinting = async () => true;
