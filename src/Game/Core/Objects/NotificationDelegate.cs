namespace Game.Core;

/// <summary>Hears news of the <see cref="NotificationCenter"/>.</summary>
public delegate void NotificationDelegate(NotificationMessage message);
