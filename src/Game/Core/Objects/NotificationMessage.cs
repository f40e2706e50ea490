namespace Game.Core;

/// <summary>
/// One piece of news. Messages are used again and again: a handler must not keep one beyond its call.
/// </summary>
public sealed class NotificationMessage : IDisposable
{
    private static readonly Queue<NotificationMessage> messagePools = new();

    private NotificationMessage() { }

    /// <summary>The name under which the news was posted.</summary>
    public string Message { get; private set; } = "";

    /// <summary>Who posted it.</summary>
    public object? Source { get; private set; }

    public object? UserInfo { get; private set; }

    public static NotificationMessage CreateMessage(string message, object? source, object? userInfo)
    {
        if (!messagePools.TryDequeue(out var news))
            news = new NotificationMessage();
        news.SetMessage(message, source, userInfo);
        return news;
    }

    /// <summary>Lets go of the idle messages, and of what they still refer to.</summary>
    public static void Clear() => messagePools.Clear();

    /// <summary>Gives the message back for the next post.</summary>
    public void Dispose() => messagePools.Enqueue(this);

    private void SetMessage(string message, object? source, object? userInfo)
    {
        Message = message;
        Source = source;
        UserInfo = userInfo;
    }
}
