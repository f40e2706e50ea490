using System.IO.Pipes;
using System.Security.Cryptography;
using System.Text;

namespace Game.Sdk;

/// <summary>Passes a link from a second start of the program to the running one of the same profile. Only the same user can open the pipe.</summary>
public sealed class LinkPipe : IDisposable
{
    private const PipeOptions Private = PipeOptions.CurrentUserOnly | PipeOptions.Asynchronous;

    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(3);

    private readonly CancellationTokenSource closing = new();

    /// <param name="received">Runs on another thread.</param>
    public LinkPipe(string profile, Action<string> received) => _ = Task.Run(() => Listen(NameOf(profile), received));

    /// <returns>Whether a running game has taken it.</returns>
    public static bool HandOver(string profile, string link)
    {
        try
        {
            using var pipe = new NamedPipeClientStream(".", NameOf(profile), PipeDirection.Out, Private);
            pipe.Connect(Patience);
            var bytes = Encoding.UTF8.GetBytes(link);
            pipe.Write(bytes, 0, Math.Min(bytes.Length, GameLink.Longest + 1)); // one more, so that too long stays too long
            return true;
        }
        catch (Exception silence) when (silence is TimeoutException or IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    public void Dispose() => closing.Cancel();

    private static string NameOf(string profile) =>
        "tallowmere-" + Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(profile)), 0, 8);

    private async Task Listen(string name, Action<string> received)
    {
        try
        {
            await using var pipe = new NamedPipeServerStream(name, PipeDirection.In, 1, PipeTransmissionMode.Byte, Private);
            var bytes = new byte[GameLink.Longest + 1];
            while (true)
            {
                await pipe.WaitForConnectionAsync(closing.Token);
                var count = await pipe.ReadAtLeastAsync(bytes, bytes.Length, throwOnEndOfStream: false, closing.Token);
                pipe.Disconnect();
                received(Encoding.UTF8.GetString(bytes, 0, count));
            }
        }
        catch (OperationCanceledException)
        {
            // The program ends.
        }
        catch (Exception trouble) when (trouble is IOException or UnauthorizedAccessException or System.Net.Sockets.SocketException)
        {
            Log.Warning($"links can't be handed to this game: {trouble.Message}");
        }
    }
}
