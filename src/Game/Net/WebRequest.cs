namespace Game.Net;

public sealed record WebAnswer(int StatusCode, byte[] Body);

/// <summary>Sends HTTP requests in the background.</summary>
public static partial class WebRequest
{
    internal static readonly HttpClient Client = new(new SocketsHttpHandler
    {
        ConnectTimeout = TimeSpan.FromSeconds(HttpConfig.connectTimeOut),
        Proxy = new DirectLoopback(),
        ActivityHeadersPropagator = null, // while saving is measured, each call would trace itself, and count as slower than it is
    })
    {
        Timeout = Timeout.InfiniteTimeSpan,
    };

    /// <summary>Whether the saved game has reached the disk.</summary>
    private static Task<bool> saved = Task.FromResult(true);

    /// <summary>
    /// Writes the saved game on another thread. Calls wait until that has ended, so they may tell the server to forget a reward or an order.
    /// </summary>
    public static void SaveBeforeCalls() => saved = KeyValueStore.Player.FlushInBackground();

    /// <param name="done">Called once, in a later frame; with null if there was no answer.</param>
    /// <param name="needsSave">Whether it only goes out if the game could be saved. Otherwise it gets no answer.</param>
    public static void Send(HttpRequestMessage message, int seconds, Action<WebAnswer?> done, bool needsSave = false)
    {
        if (needsSave && saved is { IsCompletedSuccessfully: true, Result: false })
            SaveBeforeCalls(); // the disk may have room again
        var pending = MainThread.Await(Send(message, TimeSpan.FromSeconds(seconds), needsSave));
        pending.WhenDone(() => done(pending.Result));
    }

    /// <summary>For a call that the server only answers when it has news. Neither frames nor the program's end wait for it.</summary>
    /// <param name="done">Not called after <paramref name="cancel"/>.</param>
    public static void LongPoll(HttpRequestMessage message, int seconds, Action<WebAnswer?> done, CancellationToken cancel) =>
        _ = Send(message, TimeSpan.FromSeconds(seconds), cancel: cancel).ContinueWith(
            call => MainThread.Post(() =>
            {
                if (!cancel.IsCancellationRequested)
                    done(call.IsCompletedSuccessfully ? call.Result : null);
            }),
            TaskScheduler.Default);

    private static async Task<WebAnswer?> Send(
        HttpRequestMessage message, TimeSpan patience, bool needsSave = false, CancellationToken cancel = default)
    {
        using var timeout = new CancellationTokenSource(patience, Time.Clock);
        using var end = CancellationTokenSource.CreateLinkedTokenSource(timeout.Token, cancel);
        try
        {
            using (message)
            {
                if (message.RequestUri is not { IsAbsoluteUri: true })
                    return null; // there is no server

                if (!await saved.ConfigureAwait(false) && needsSave)
                    return null;

                using var answer = await Client.SendAsync(message, end.Token).ConfigureAwait(false);
                return new WebAnswer((int)answer.StatusCode, await answer.Content.ReadAsByteArrayAsync(end.Token).ConfigureAwait(false));
            }
        }
        catch (Exception silence) when (silence is HttpRequestException or OperationCanceledException or IOException)
        {
            return null;
        }
    }
}
