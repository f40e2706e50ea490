namespace Game.Core;

/// <summary>A handler of the <see cref="NotificationCenter"/>.</summary>
public delegate void NotificationDelegate(NotificationMessage message);
