using System.Net.Sockets;

namespace Game.Tests.Net;

public sealed class WebRequestTests : GameTest
{
    /// <summary>Or the server could forget an order or a reward that the player's disk does not hold yet.</summary>
    [Fact]
    public void The_server_hears_nothing_before_the_save_is_on_disk()
    {
        using var server = new TcpListener(System.Net.IPAddress.Loopback, 0);
        server.Start();
        var disk = new ManualResetEventSlim();
        KeyValueStore.Player.Set("reward", _ => disk.Wait());

        WebRequest.SaveBeforeCalls();
        WebRequest.Get($"http://{server.LocalEndpoint}/", 1, static _ => { });
        Thread.Sleep(100);
        Assert.False(server.Pending());

        disk.Set();
        Assert.True(SpinWait.SpinUntil(server.Pending, TimeSpan.FromSeconds(20)));
        server.AcceptTcpClient().Dispose();
    }
}
