namespace Game.Core;

/// <summary>
/// A message of the <see cref="NotificationCenter"/>. Messages are pooled, so a handler must not keep one beyond its call.
/// </summary>
public sealed class NotificationMessage : IDisposable
{
    private static readonly Queue<NotificationMessage> messagePools = new();

    private NotificationMessage() { }

    /// <summary>The name under which it was posted.</summary>
    public string Message { get; private set; } = "";

    /// <summary>The object that posted it.</summary>
    public object? Source { get; private set; }

    public object? UserInfo { get; private set; }

    public static NotificationMessage CreateMessage(string message, object? source, object? userInfo)
    {
        if (!messagePools.TryDequeue(out var news))
            news = new NotificationMessage();
        news.SetMessage(message, source, userInfo);
        return news;
    }

    /// <summary>Drops the unused messages, and whatever they still refer to.</summary>
    public static void Clear() => messagePools.Clear();

    /// <summary>Returns the message to the pool.</summary>
    public void Dispose() => messagePools.Enqueue(this);

    private void SetMessage(string message, object? source, object? userInfo)
    {
        Message = message;
        Source = source;
        UserInfo = userInfo;
    }
}
