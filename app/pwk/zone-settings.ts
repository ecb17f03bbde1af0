/** No view waits for handlers assigned to properties such as `onclick`; watching for them makes the start slower. */
Object.assign(window, { __Zone_disable_on_property: true });
